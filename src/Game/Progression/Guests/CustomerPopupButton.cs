namespace LadleLane.Game;

[OnHud(HudPlace.Guests)]
public sealed class CustomerPopupButton : DotPopupButton
{
    protected override bool HasSomething => CatUtil.HasAnyCanPurchaseCustomer();

    protected override Task Open() => CustomerPopup.Show();
}
