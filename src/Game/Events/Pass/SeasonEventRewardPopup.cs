namespace LadleLane.Game;

/// <summary>Shows what a step of the pass has given. It is the player's already, and flies to its counters when the card closes.</summary>
public abstract class SeasonEventRewardPopup(Festival festival) : UIPopupCommon
{
    private readonly FestivalCard card = new(festival.Theme, "", 880, 840);
    private readonly PassRewards listCell = new(230) { Offset = new Vector2(0, 30) };
    private readonly Label txtDesc = new("txtDesc") { Size = new Vector2(760, 130), LetterSize = 38 };
    private readonly Burst joy = new("joy", "icon_candy", 12, 400, 80);
    private UPassData? _data;

    public static async Task Show(Festival festival, UPassData passData)
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<SeasonEventRewardPopup>($"{festival.Ordinal} Event Reward Popup");
        page.Init(passData);
        popup.Show();
    }

    protected override void Build()
    {
        var stage = AddCard(card).AddStage(460);
        stage.Add(joy);
        stage.Add(listCell);
        var foot = card.Body.Add(new Column("foot") { Anchor = Anchor.FillBottom, Size = new Vector2(0, 360), Gap = 16 });
        foot.Add(txtDesc);
        foot.Add(new TextButton("okBtn", "OK") { Size = new Vector2(420, 136) }).Clicked += Popup.Hide;
    }

    protected override void OnShow()
    {
        base.OnShow();
        joy.Play(0.9f);
    }

    protected override void OnHide()
    {
        base.OnHide();
        foreach (var (reward, cell) in (_data?.listRewardData ?? []).Zip(listCell.Children))
            EffectController.ShowEffect(reward.ItemId, reward.ItemCount, cell, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
    }

    private void Init(UPassData passData)
    {
        _data = passData;
        listCell.Show(passData);
        RefreshInfo();
    }

    private void RefreshInfo()
    {
        card.Title = TextUtil.Format("reward_popup_title", _data!.Info!.CompleteValue);
        txtDesc.SetCatText(TextUtil.GetLocalizingText(_data.Info.RewardPopupTextString));
    }
}
