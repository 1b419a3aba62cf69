namespace LadleLane.Tests;

public sealed class SellerTests : IDisposable
{
    private readonly Lane lane = new(saved: true);

    public void Dispose() => lane.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void She_comes_on_a_quiet_screen_and_only_answers_end_her_dialog(bool hasReminders)
    {
        OptionUtil.NotificationStatus = hasReminders;
        UserData.Info.cottonCandyDialogComplete = false;
        Lane.Open();
        Street.Run(6);
        DealerPopup.Show().Forget();
        Street.Run(1);
        Input.Key("escape");
        Street.Run(4.5);
        Assert.False(AF_CottonCandy.IsActive);
        Assert.True(Street.RunUntil(() => Popups.IsUp(DialogPopup.popupName), 5));
        Lane.Press("goOption1");
        Input.Press(new Vector2(540, 300));
        Lane.Press("goOption1");
        Lane.Press("goOption1");
        Street.Run(1);
        Assert.Equal((!hasReminders, true), (Popups.IsUp(OptionPopup.popupName), UserData.Info.cottonCandyDialogComplete));
        Assert.Equal("3h59m", AnimalFriendUtil.GetRemainCottonCandyRewardTimeText());
        Assert.False(CottonCandySpeechBubble.Instance!.IsShown);
    }

    [Theory]
    [InlineData("claimBtn", 60)]
    [InlineData("adClaimBtn", 180)]
    public void Two_grants_make_one_seller_whose_bubble_pays_once(string button, double servings)
    {
        Lane.Open();
        Street.Give("AF_CottonCandy_Group");
        Street.Give("AF_CottonCandy_Group");
        Street.Run(11);
        Assert.Single(Lane.All<AF_CottonCandy>());
        lane.Restart();
        Assert.Single(Lane.All<AF_CottonCandy>()).Object.Position = SpawnPointController.GetSpawnMainChefPos!.Position;
        Street.Run(0.3);
        Lane.Tap(CottonCandySpeechBubble.Instance!.bubble);
        Lane.Press(button);
        if (button == "adClaimBtn") lane.EndFilm();
        Assert.Equal([servings * Lane.Income], lane.Paid);
        Assert.False(CottonCandySpeechBubble.Instance.IsShown);
    }

    [Fact]
    public void The_shortcut_bar_has_a_dot_while_she_has_gold_and_takes_the_camera_to_her()
    {
        Lane.Open();
        Street.Run(1);
        Lane.Press("goMapBtn");
        Assert.Null(Screens.FindPressable("ShortCutBtn/Cotton", out _, out _));
        Assert.True(Street.RunUntil(() => AF_CottonCandy.IsActive, 10));
        var seller = AF_CottonCandy.Instance!;
        seller.ai!.Enabled = false;
        Street.Run(1);
        seller.Object.Position = LuckyCat.Instance!.Object.Position;
        Lane.Press("ShortCutBtn/Cotton");
        Street.Run(0.6);
        Assert.InRange(Vector2.Distance(OrthoCamera.Main!.WorldToScreen(seller.Object.Position), new Vector2(540, 960)), 0, 20);
        var dot = Screens.FindPressable("ShortCutBtn/Cotton", out _, out _)!.Find("Red Dot")!;
        Assert.True(dot.ActiveSelf);
        AnimalFriendUtil.ResetCottonCandyRewardTime();
        Street.Run(1);
        Assert.False(dot.ActiveSelf);
    }
}
