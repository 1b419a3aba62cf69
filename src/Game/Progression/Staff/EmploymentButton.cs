namespace LadleLane.Game;

public sealed class EmploymentButton : DotPopupButton
{
    protected override bool HasSomething => CatUtil.HasAnyCanPurchaseChefOrWaiter();

    protected override Task Open() => EmploymentPopup.Show();

    protected override void Start() => ThingPhotos.TakeAhead(Portraits(), Alive).Forget();

    private static IEnumerable<string> Portraits() =>
        from role in new[] { CatCategory.Server, CatCategory.Chef }
        from food in Enumerable.Range((int)FoodType.FRIED, (int)FoodType.Max - 1)
        from offer in StaffOffer.For(role, (FoodType)food).Take(1)
        select offer.IconImage;
}
