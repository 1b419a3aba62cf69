namespace LadleLane.Tests;

public class StoreOrderTests
{
    [Fact]
    public void An_order_is_done_when_its_goods_are_saved_and_pays_once_over_all_starts()
    {
        var game = new SavedGame();
        TableDataManager.dicShopRewardInfo["gems"] = new() { AllItemId = "gem", ShopRewardCount = 100 };
        TableDataManager.dicShopPackageInfo["gems"] = new() { Id = "gems", PackageType = "gem", ShopRewardIdList = ["gems"] };
        Assert.True(IsDone("order 7"));
        game.Load();
        Assert.True(IsDone("order 7"));
        var mail = Assert.Single(UserData.Mail.GetMailList());
        var gems = UserData.Info.Gem;
        UserData.Mail.Receive(mail.mail_uuid, 1);
        Assert.True(SavedGame.Save());
        game.Load();
        UserData.Mail.Receive(mail.mail_uuid, 1);
        Assert.Equal(gems + 200, UserData.Info.Gem);

        Assert.True(IsDone("order 8"));
        Assert.Equal([200, 100], UserData.Mail.GetMailList().Select(each => each.itemCount));

        using var offline = GameEtcController.blockSave_Network.Take();
        Assert.False(IsDone("order 9"));
    }

    private static bool IsDone(string order) => UserData.Shop.PurchaseOrder("gems", 1, order).WaitFor();
}
