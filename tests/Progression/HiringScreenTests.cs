namespace LadleLane.Tests;

public sealed class HiringScreenTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public HiringScreenTests()
    {
        Street.Load(folder.FullName);
        (TableDataManager.dicChefInfo["101"].EmploymentCost, TableDataManager.dicChefInfo["101"].RequiredStarCount) = (500, 3);
    }

    public void Dispose() => folder.Delete(true);

    [Fact]
    public void A_cook_costs_gold_but_no_reputation_comes_to_work_and_is_still_there_after_a_restart()
    {
        CookingUtil.Purchase(1);
        var street = Street.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize, 30));
        (UserData.Info.Gold, UserData.Info.CatPoint) = (499, 2);
        OpenCooks();
        Finger.Press("Employment Popup/chef 1/employmentBtn");
        Assert.Equal(TextUtil.GetLocalizingText("Insufficient_Gold"), ((Widget)Popups.Get("Message")!.FindBelow("Text")!).Says);

        (UserData.Info.Gold, UserData.Info.CatPoint) = (500, 3);
        Finger.Press("Employment Popup/chef 1/employmentBtn");
        Assert.Equal((0.0, 3, false), (UserData.Info.Gold, UserData.Info.CatPoint, Popups.IsUp(EmploymentPopup.popupName)));
        Assert.True(Street.RunUntil(() => street.chefList.Count == 1, 20));
        UserData.SaveAll().WaitFor();

        Street.Load(folder.FullName);
        street = Street.Open();
        Street.Run(15);
        Assert.Single(street.chefList);
    }

    [Fact]
    public void The_screen_tells_when_nobody_is_left_to_invite()
    {
        (UserData.Info.Gold, UserData.Info.CatPoint) = (1e30, 10000);
        var known = UserData.Cat.GetCatWithType(CatCategory.Customer).Count;
        CustomerPopup.Show().Forget();
        Finger.Press("Customer Popup/goBtn");
        Assert.Null(Screens.FindPressable("Customer Popup/goBtn"));
        Street.Run(1);
        Assert.Equal((known + 1, false), (UserData.Cat.GetCatWithType(CatCategory.Customer).Count, Popups.IsUp(CustomerPopup.popupName)));

        while (CatUtil.HasAnyCanPurchaseCustomer()) CatUtil.CustomerPurchase();
        CustomerPopup.Show().Forget();
        Assert.Null(Screens.FindPressable("Customer Popup/goBtn"));
        Assert.Equal(TextUtil.GetLocalizingText("customer_full_message"), ((Label)Screens.FindByName("content")!).Text);
    }

    private static void OpenCooks()
    {
        EmploymentPopup.Show().Forget();
        Finger.Press("Employment Popup/CHEF");
    }
}
