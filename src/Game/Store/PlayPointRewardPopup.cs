namespace LadleLane.Game;

/// <summary>Lists the promotion presents that have come since it was opened.</summary>
[Popup(PlayPointRewardPopup.popupName)]
public sealed class PlayPointRewardPopup : UIPopupCommon
{
    public const string popupName = "PlayPointReward Popup";

    private readonly ScrollArea shelf = new("shelf", sideways: true) { Size = new Vector2(800, 220), Offset = new Vector2(0, -60) };
    private readonly Row cells = new("cells") { Size = new Vector2(800, 220), Gap = 20 };

    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<PlayPointRewardPopup>(popupName);
        popup.Show();
    }

    public void AddRewardData(RewardData rewardData)
    {
        cells.Add(new PlayPointRewardCell()).Init(rewardData);
        cells.FitWidth = cells.Children.Count * (PlayPointRewardCell.Side + cells.Gap) > shelf.Size.X;
    }

    public void OnClickOk() => Popup.Hide();

    protected override void Build()
    {
        var card = AddCard("promotion_title", 900, 620);
        card.AddStage(380);
        card.Body.Add(shelf).Content.Add(cells);
        card.Body.Add(new TextButton("okBtn", "OK") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -36) }).Clicked += OnClickOk;
    }

    protected override void OnShow()
    {
        foreach (var cell in cells.Children.ToList()) cell.Destroy();
        base.OnShow();
    }

    [Shown(popupName)]
    private static Task ShowSample() => PlayPointUtil.TryShowPopup(new RewardData("gem", 50));
}

public sealed class PlayPointRewardCell() : GoodsTile("reward", Side)
{
    public const float Side = 200;

    public void Init(RewardData rewardData) =>
        Init(NItemUtil.GetItemInfo(rewardData.ItemId)?.ItemIconImage, TextUtil.ToCurrencyString(rewardData.ItemCount));
}
