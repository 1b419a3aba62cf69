namespace LadleLane.Game;

[OnHud(HudPlace.Staff)]
public sealed class EmploymentButton : DotPopupButton
{
    protected override bool HasSomething => CatUtil.HasAnyCanPurchaseChefOrWaiter();

    protected override Task Open() => EmploymentPopup.Show();

    protected override void Start() => ThingPhotos.TakeAhead(Portraits(), Alive).Forget();

    private static IEnumerable<string> Portraits() =>
        new[] { CatCategory.Server, CatCategory.Chef }.SelectMany(StaffOffer.FirstOfEachKind).Select(offer => offer.IconImage);
}
