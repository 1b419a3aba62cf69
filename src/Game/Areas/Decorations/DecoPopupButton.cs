namespace LadleLane.Game;

[OnHud(HudPlace.Decor)]
public sealed class DecoPopupButton : DotPopupButton
{
    /// <summary>As many as the catalogue shows when it opens.</summary>
    private const int FirstInSight = 8;

    protected override bool HasSomething => DecoUtil.HasAnyPurchaseAbleFirstDeco();

    protected override Task Open() => CustomDecoPopup.Show();

    protected override void Start() => ThingPhotos.TakeAhead(FirstPhotos(), Alive).Forget();

    private static IEnumerable<string> FirstPhotos() => DecoUtil.GetDecoDataWithCategoryId(CustomDecoPopup.FirstTab)
        .Take(FirstInSight).Select(row => DecoUtil.ShapeOf(row).ShapeIconName).Append(CustomDecoPopup.GuidePortrait);
}

/// <summary>Opens the catalogue whatever is going on.</summary>
public sealed class CustomDecoPopupButton : PopupOpenButton
{
    protected override Task Open() => CustomDecoPopup.Show();

    protected override void OnClick() => Open().Forget();
}
