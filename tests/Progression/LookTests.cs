namespace LadleLane.Tests;

/// <summary>Looks of stations and tables, from the shop window to the street.</summary>
public sealed class LookTests
{
    private const int Gems = 3001, Gold = 3002;

    public LookTests()
    {
        Street.Load();
        UserData.Info.Gold = 1e9;
        TableUtil.Purchase(1);
        TableInfoPopup.Show(1).Forget();
        Street.Run(0.5);
        Finger.Press("Table Info Popup/Deco");
    }

    [Fact]
    public void A_look_is_paid_once_and_not_put_on_by_itself()
    {
        var price = (long)ShapeUtil.GetShapeData(Gems)!.ShapeBuyCost;
        UserData.Info.Gem = price - 1;
        Finger.Press($"Table Info Popup/skin {Gems}/BuyBtn");
        Assert.Null(Screens.FindPressable("KitchenIsland Skin Purchase Confirm/btnBuy"));
        Finger.Press("KitchenIsland Skin Purchase Confirm/btnNo");
        Street.Run(0.5);

        UserData.Info.Gem = price * 3;
        Finger.Press($"Table Info Popup/skin {Gems}/BuyBtn");
        var spot = Finger.Hold("KitchenIsland Skin Purchase Confirm/btnBuy");
        Input.PointerUp(spot);
        Input.Press(spot);
        Street.Run(0.5);

        Assert.Equal(
            (true, price * 2, 3000), (UserData.Skin.HasSkin(Gems), UserData.Info.Gem, UserData.Table.GetTableObjectData(1)!.skinType));
    }

    [Fact]
    public void Every_look_that_is_owned_counts_and_the_worn_one_is_shown()
    {
        UserData.Skin.AddSkin(Gems);
        UserData.Skin.AddSkin(Gold);
        var sum = new Dictionary<string, float>();
        KitchenIslandSkinUtil.GetAbilityValueForBuff(sum, default).WaitFor();
        Assert.Equal([("customer_eat_speed", 5f), ("customer_tip", 5f)], sum.Select(ability => (ability.Key, ability.Value)));

        TableInfoPopup.Show(1).Forget();
        Finger.Press("Table Info Popup/Deco");
        Finger.Press($"Table Info Popup/skin {Gold}/SelectBtn");
        Street.Run(0.5);
        Assert.Equal((Gold, false), (UserData.Table.GetTableObjectData(1)!.skinType, Popups.IsUp(TableInfoPopup.popupName)));
    }
}
