namespace LadleLane.Game;

/// <summary>
/// Dishes, buildings, hats and cats are not drawn a second time for the screens: the picture "Photo_Dish_Udon"
/// is a photo of the object Dish_Udon, and "Photo_Coat_Snow" one of a cat in that coat.
/// </summary>
internal static class ThingPhotos
{
    private const string Photo = "Photo_";
    private const string Cat = "Cat_Master";
    private const string Body = "Cat_Edit";
    private const float CatTurn = -26;
    private const float Pause = 0.4f;

    public static void Install() => Assets.RegisterMaker(Take);

    /// <summary>One now and then while the street is open, so that a screen full of them opens at once.</summary>
    public static async Task TakeAhead(IEnumerable<string> addresses, CancellationToken token)
    {
        await Wait.Until(() => GameController.Initialize, token);
        foreach (var address in addresses)
        {
            await Wait.Unscaled(Pause, token);
            await AssetAddressUtil.LoadAsset<Sprite>(address);
        }
    }

    private static Sprite? Take(string address)
    {
        if (!address.StartsWith(Photo, StringComparison.Ordinal)) return null;
        var thing = address[Photo.Length..];
        var coat = Assets.Has<Material>(thing) ? Assets.Load<Material>(thing) : null;
        if (Assets.Load<ObjectTemplate>(coat is null ? thing : Cat) is not { } template) return null;
        return Sprite.Of(PictureBooth.Of(template, coat, Pose), address);
    }

    /// <summary>A cat turns and waves to whoever takes its picture.</summary>
    private static void Pose(SceneObject thing, Material? coat)
    {
        if (thing.Find(Body)?.Get<ModelView>() is not { } body) return;
        body.Material = coat ?? body.Material;
        thing.Turn = CatTurn;
        thing.Get<Animator>()?.Play("Portrait", 0);
    }
}
