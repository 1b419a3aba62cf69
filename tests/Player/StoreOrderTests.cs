namespace LadleLane.Tests;

public class StoreOrderTests
{
    [Fact]
    public void An_order_is_done_when_its_goods_are_on_the_disk_and_pays_once_over_all_starts()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Run(() => Start(folder));
        Assert.True(Run(() => UserData.Shop.PurchaseOrder("gems", 1, "order 7")));
        Run(() => Start(folder));
        Assert.True(Run(() => UserData.Shop.PurchaseOrder("gems", 1, "order 7")));
        var mail = Assert.Single(UserData.Mail.GetMailList());
        var gems = UserData.Info.Gem;
        UserData.Mail.Receive(mail.mail_uuid, 1);
        Assert.True(Run(() => UserData.SaveAll()));
        Run(() => Start(folder));
        UserData.Mail.Receive(mail.mail_uuid, 1);
        Assert.Equal(gems + 200, UserData.Info.Gem);

        Assert.True(Run(() => UserData.Shop.PurchaseOrder("gems", 1, "order 8")));
        Assert.Equal([200, 100], UserData.Mail.GetMailList().Select(each => each.itemCount));

        using var offline = GameEtcController.blockSave_Network.Take();
        Assert.False(Run(() => UserData.Shop.PurchaseOrder("gems", 1, "order 9")));
    }

    private static async Task<bool> Start(string folder)
    {
        TestGame.Start(dataFolder: folder);
        TestGame.OpenAssets();
        await TableDataManager.LoadAllAsync();
        TableDataManager.dicShopRewardInfo["gems"] = new() { AllItemId = "gem", ShopRewardCount = 100 };
        TableDataManager.dicShopPackageInfo["gems"] = new() { Id = "gems", PackageType = "gem", ShopRewardIdList = ["gems"] };
        await ServerEncryptController.SetServerEncrypt();
        UserData.InitAllUserBase();
        await UserData.LoadAll();
        return true;
    }

    /// <summary>Lets the game's frames go by until a flow is done.</summary>
    private static T Run<T>(Func<Task<T>> flow)
    {
        var task = flow();
        while (!task.IsCompleted) TestGame.Run(0.01, 0.01);
        return task.GetAwaiter().GetResult();
    }
}
