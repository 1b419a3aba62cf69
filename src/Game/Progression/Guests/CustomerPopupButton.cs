namespace LadleLane.Game;

public sealed class CustomerPopupButton : DotPopupButton
{
    protected override bool HasSomething => CatUtil.HasAnyCanPurchaseCustomer();

    protected override Task Open() => CustomerPopup.Show();
}
