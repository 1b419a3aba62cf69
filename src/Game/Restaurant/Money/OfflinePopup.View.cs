namespace LadleLane.Game;

public sealed partial class OfflinePopup
{
    private readonly Label timeText = new("timeText") { LetterSize = 60 };
    private readonly Label rewardCountText = new("rewardCountText") { LetterSize = 92, Colour = Tone.White, Edge = Tone.Of("9C5A1E") };
    private readonly Picture goldTransform = new("goldTransform", "icon_gold") { Size = new Vector2(130) };
    private readonly Row benefitTimeObject = Benefit("benefitTime", "icon_offline_times");
    private readonly Row benefitPriceObject = Benefit("benefitPrice", "icon_offline_earning");
    private readonly TextButton goNormalRewardBtn = new("goNormalRewardBtn", "take", ButtonColour.Sand) { Size = new Vector2(330, 150) };
    private readonly TextButton goAdRewardBtn = new("goAdRewardBtn", "take_with_film", ButtonColour.Orange) { Size = new Vector2(470, 150), LetterSize = 42 };

    private Label benefitTimeText => (Label)benefitTimeObject.Find("text")!;
    private Label benefitPriceText => (Label)benefitPriceObject.Find("text")!;

    protected override void Build()
    {
        var card = AddCard("offline_title", 940, 1080);
        card.CloseButton.SetActive(false);
        Popup.HidesOnOverlay = false;
        var stage = card.AddStage(640);
        stage.Add(new Label("content") { Anchor = Anchor.FillTop, Offset = new Vector2(0, 120), Size = new Vector2(-120, 130), LetterSize = 40 }).Localise("offline_content");
        stage.Add(timeText).Offset = new Vector2(0, -10);
        var reward = stage.Add(new Row("reward") { Offset = new Vector2(0, 130), Gap = 24, Fit = true });
        reward.Add(goldTransform);
        reward.Add(rewardCountText);
        var benefits = card.Body.Add(new Row("benefits") { Anchor = Anchor.Top, Offset = new Vector2(0, 680), Gap = 60, Fit = true });
        benefits.Add(benefitTimeObject);
        benefits.Add(benefitPriceObject);
        var buttons = card.Body.Add(new Row("buttons") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -60), Gap = 30, Fit = true });
        buttons.Add(goNormalRewardBtn).Clicked += ClaimReward;
        buttons.Add(goAdRewardBtn).Clicked += ClaimAdsReward;
    }

    private static Row Benefit(string name, string icon)
    {
        var row = new Row(name) { Gap = 16, Fit = true };
        row.Add(new Picture("image", icon) { Size = new Vector2(90) });
        row.Add(new Label("text") { LetterSize = 50 });
        return row;
    }
}
