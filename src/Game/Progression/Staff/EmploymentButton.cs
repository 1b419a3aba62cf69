namespace LadleLane.Game;

public sealed class EmploymentButton : DotPopupButton
{
    protected override bool HasSomething => CatUtil.HasAnyCanPurchaseChefOrWaiter();

    protected override Task Open() => EmploymentPopup.Show();
}
