namespace LadleLane.Tests;

/// <summary>A street with one dish and no table, so that all gold that comes in is a visitor's.</summary>
internal sealed class Lane : IRewardedVideo, IDisposable
{
    private readonly DirectoryInfo? folder;
    private TaskCompletionSource<bool>? film;

    /// <param name="saved">It can be started again.</param>
    public Lane(bool saved = false)
    {
        folder = saved ? Directory.CreateTempSubdirectory() : null;
        Load();
        UserData.Cooking.Create(1);
    }

    /// <summary>Every sum of gold since the start, in order.</summary>
    public List<double> Paid { get; } = [];

    public static double Income => FoodUtil.GetAllFoodPriceWithUserData_ApplyBuff();

    bool IRewardedVideo.IsReady => true;

    public static void Open()
    {
        Street.Open();
        Assert.True(Street.RunUntil(() => AnimalFriendController.Instance!.HasSummoned, 30));
    }

    public static T[] All<T>() where T : Behaviour => [.. Scenes.All<T>().Where(one => one.IsRunning)];

    /// <summary>Brings it into the middle of the screen, and gives where it is there.</summary>
    public static Vector2 Look(SceneObject thing)
    {
        MainCameraController.Instance!.GlideTo(thing, 0).WaitFor();
        var box = thing.GetBelow<BoxCollider>()!;
        return OrthoCamera.Main!.WorldToScreen(box.Object.ToWorld(box.Center));
    }

    public static void Tap(SceneObject thing)
    {
        Input.Press(Look(thing));
        Street.Run(0.1);
    }

    /// <summary>Once what was opening has come to rest.</summary>
    public static void Press(string path)
    {
        Street.Run(0.4);
        Finger.Press(path);
        Street.Run(0.1);
    }

    public void EndFilm(bool seen = true)
    {
        film!.SetResult(seen);
        Street.Run(0.5);
    }

    /// <summary>With what was last saved, as after a kill.</summary>
    public void Restart(int day = 5)
    {
        Load(day);
        Open();
    }

    public void Dispose()
    {
        TestGame.Start();
        folder?.Delete(recursive: true);
    }

    void IRewardedVideo.Load()
    {
    }

    Task<bool> IRewardedVideo.Show() => (film = new TaskCompletionSource<bool>()).Task;

    private void Load(int day = 5)
    {
        Street.Load(folder?.FullName ?? "", day: day);
        TimeUtil.Initialize().Forget();
        Street.Set("min_offline_time", "99999");
        Crypto.SetInt("UIHide", 0);
        Crypto.SetInt("PowerSave", 0);
        AdsMediator.Video = this;
        Scenes.Persistent.Add(new SceneObject("Back Key")).AddBehaviour<UIBackButton>();
        RewardTransactor.OnCurrencyAdd += (itemId, amount) => Paid.AddRange(itemId == "gold" ? [amount] : []);
    }
}
