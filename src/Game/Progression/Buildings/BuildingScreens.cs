using R3;

namespace LadleLane.Game;

/// <summary>Shows a building's screen when the street asks for it: what it is, or what it would cost.</summary>
public static class BuildingScreens
{
    [StartsWithStreet(StreetStep.OwnerCat)]
    public static void Listen() =>
        G.Msg.Receive<OnBuildingTapped>().Subscribe(tap => Open(tap).Forget()).RegisterTo(GameController.Instance!.Alive);

    private static Task Open(OnBuildingTapped tap) => (tap.Type, tap.IsOwned) switch
    {
        (CraftBuildType.TABLE, true) => TableInfoPopup.Show(tap.Id),
        (CraftBuildType.TABLE, false) => TableCraftingPopup.Show(tap.Place!, tap.Id),
        (CraftBuildType.COOK, true) => CookingInfoPopup.Show(tap.Id, tap.ShowsLooks ? TabType.Deco : TabType.Level),
        (CraftBuildType.COOK, false) => CookingCraftingPopup.Show(tap.Place!, tap.Id),
        (CraftBuildType.DECO, _) => Task.CompletedTask,
        _ => throw new ArgumentOutOfRangeException(nameof(tap), tap.Type, null),
    };
}
