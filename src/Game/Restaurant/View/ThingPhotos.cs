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

    /// <summary>Photos are taken from above, so what is worn leans back to show its front.</summary>
    private const float Lean = 10;

    private const float Pause = 0.4f;

    [FreshStart]
    public static void Install() => Assets.RegisterMaker(Take);

    /// <summary>The address of what a photo shows. Any other address stays as it is.</summary>
    public static string ThingOf(string picture) => picture.StartsWith(Photo, StringComparison.Ordinal) ? picture[Photo.Length..] : picture;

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
        if (CatSkinUtil.GetShapeInfoWithAssetName(thing.Name) is { } shape) PutOnShow(thing, shape);
        if (thing.Find(Body)?.Get<ModelView>() is not { } body) return;
        body.Material = coat ?? body.Material;
        thing.Turn = CatTurn;
        thing.Get<Animator>()?.Play("Portrait", 0);
    }

    /// <summary>A beret by itself is a blob: what is worn on the head is shown on one.</summary>
    private static void PutOnShow(SceneObject outfit, CatShapeInfo shape)
    {
        if (shape.PartsType is not ((int)CatSkinPartsType.Head or (int)CatSkinPartsType.Accessory)) return;
        outfit.Turn = shape.Position == "Back" ? CatTurn + 180 : CatTurn;
        outfit.LocalRotation *= Angles.ToRotation(new Vector3(shape.Position == "Back" ? Lean : -Lean, 0, 0));
        if (shape.Position is "Back" or "Neck") return;
        var head = Props.Make("Wardrobe_Head", outfit);
        head.LocalPosition = -outfit.ToLocal(head.FindBelow(shape.Position == "Face" ? "Bip002 Face" : "Bip002 Head")!.Position);
    }
}
