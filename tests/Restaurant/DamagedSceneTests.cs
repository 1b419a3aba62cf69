namespace LadleLane.Tests;

/// <summary>A street whose files lack places that its cats need.</summary>
public sealed class DamagedSceneTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose()
    {
        Assets.Open("");
        folder.Delete(true);
    }

    [Fact]
    public void Meals_are_served_though_seats_and_cats_lack_their_places()
    {
        Street.Load();
        CopyAssets();
        Lose("objects/street/Seat.json", "Food", "Server", "B", "Pulled");
        Lose("objects/street/TableSpot.json", "Server");
        Lose("objects/street/Cat.json", "Ring", "Walk");
        UserData.Cooking.Create(1);
        UserData.Table.Create(1, 0);
        var street = Street.Open();
        var sold = 0;
        FoodUtil.OnFoodSellEvent += () => sold++;
        Street.Run(5);
        var log = string.Join('\n', Log.Recent());
        Assert.All(["Food", "Server", "B", "Pulled", "Ring", "Walk"], place => Assert.Contains($"nothing stands at '{place}'", log));
        Assert.True(Street.RunUntil(() => sold >= 3, 300), Street.Describe(street));
    }

    private void CopyAssets()
    {
        // Without the baked models all clay would be meshed anew.
        foreach (var part in (string[])["assets", "out/baked"])
            foreach (var file in Directory.EnumerateFiles(Path.Combine(TestGame.Root, part), "*", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(folder.FullName, Path.GetRelativePath(TestGame.Root, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy);
            }
        Assets.Open(Path.Combine(folder.FullName, "assets"));
    }

    /// <summary>Gives places of an object other names.</summary>
    private void Lose(string file, params string[] places)
    {
        var path = Path.Combine(Assets.Root, file);
        var text = File.ReadAllText(path);
        foreach (var place in places) text = text.Replace($"\"name\": \"{place}\"", "\"name\": \"Lost\"");
        File.WriteAllText(path, text);
    }
}
