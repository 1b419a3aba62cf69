namespace LadleLane.Game;

/// <summary>The catch of a play, kind by kind. Opening it books the points and takes the bait.</summary>
[Popup(FishResultPopup.popupName)]
public sealed class FishResultPopup : UIPopupCommon
{
    public const string popupName = "Fish Result Popup";

    private const int Columns = 3;
    private const float CellHeight = 250, Gap = 16, Frame = 480;

    /// <summary>Seconds until the card is there, and in which all that was caught lands on it.</summary>
    private const float ComeTime = 0.2f, CountTime = 0.2f;

    private readonly Column rows = new("rows") { Anchor = Anchor.Top, Offset = new Vector2(0, 270), Fit = true, Gap = Gap };
    private readonly Label points = Letters.Edged("points", 120, "sea");
    private readonly Label nothing = new("nothing") { Size = new Vector2(760, CellHeight), Offset = new Vector2(0, 30), LetterSize = 46 };
    private readonly Burst joy = new("joy", "icon_fish", 10, 420, 84) { Offset = new Vector2(0, 30) };
    private PopupCard card = null!;
    private int worth;

    public static async Task Show(List<Fish> catchFishes)
    {
        List<FishInfo> caught = [.. catchFishes.Select(fish => fish.FishInfo)];
        Book(caught);
        await Present(caught);
    }

    public static Task Hide() => Popups.Hide(popupName);

    /// <summary>Once the card is closed, its points fly to those that the player has.</summary>
    public static async Task PayInto(Widget purse, CancellationToken token)
    {
        if (Popups.Get(popupName)?.Get<FishResultPopup>() is not { } result) return;
        await Wait.Until(() => !result.Popup.IsUp, token);
        if (result.worth == 0) return;
        EffectController.ShowEffect("fish", result.worth, result.points, EffectCameraType.OVERLAY_TO_CANVAS, purse).Forget();
        SoundController.PlaySfx(eSFX.SFX_RewardFX_NotGold, true);
    }

    protected override void Build()
    {
        card = AddCard("fishing_catch", 980, Frame);
        card.CloseButton.SetActive(false);
        card.AddStage(250).AddAll(joy, points);
        points.Offset = joy.Offset;
        card.Body.Add(rows);
        card.Body.Add(nothing).Localise("fishing_nothing");
        var ok = new TextButton("clickButton", "OK") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -36) };
        card.Body.Add(ok).Mark("touch_fish_result_close").Clicked += Popup.Hide;
    }

    protected override void OnShow()
    {
        base.OnShow();
        SoundController.PlaySfx(eSFX.SFX_Fishing_Result, true);
        var kinds = rows.Children.SelectMany(row => row.Children).Cast<Widget>().ToArray();
        for (var i = 0; i < kinds.Length; i++) Stamp.Down(kinds[i], ComeTime + CountTime * i / kinds.Length, height: 0.3f);
        Stamp.Down(points, ComeTime + CountTime, landed: () => { if (worth > 0) joy.Play(0.9f); });
    }

    [Shown(popupName)]
    private static Task ShowSample() => Present(FishingUtil.GetFishList());

    private static void Book(List<FishInfo> caught)
    {
        UserData.Info.FishingPoint += caught.Sum(fish => fish.Score);
        UserData.Info.ConsumeFishingBait(-1);
        UserData.SaveAll().Forget();
    }

    private static async Task Present(List<FishInfo> caught)
    {
        var (result, popup) = await UIPopupCommonExtensions.Show<FishResultPopup>(popupName);
        result.Init(caught);
        popup.Show();
    }

    private void Init(List<FishInfo> caught)
    {
        foreach (var old in rows.Children.ToArray()) old.Destroy();
        var cells = caught.CountBy(fish => fish.FishId).ToArray();
        foreach (var kinds in cells.Chunk(cells.Length == 4 ? 2 : Columns))
        {
            var row = rows.Add(new Row("row") { Fit = true, Gap = Gap });
            foreach (var (id, count) in kinds) row.Add(new FishResultPopupCell { Size = new Vector2(282, CellHeight) }).Init(id, count);
        }
        worth = caught.Sum(fish => fish.Score);
        points.Text = $"<sprite name=icon_fish> +{TextUtil.ToCurrencyString(worth)}";
        nothing.SetActive(caught.Count == 0);
        card.Size = card.Size with { Y = Frame + Math.Max(1, rows.Children.Count) * (CellHeight + Gap) };
    }
}

public sealed class FishResultPopupCell : FishCell
{
    public void Init(int fishIdx, int fishCount)
    {
        ShowPicture(FishingUtil.GetFishInfoData(fishIdx)!);
        Line.Text = TextUtil.ToCurrencyString(fishCount);
    }
}
