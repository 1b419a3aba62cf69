namespace LadleLane.Game;

/// <summary>The catch of a play, kind by kind. Opening it books the points and takes the bait.</summary>
[Popup(FishResultPopup.popupName)]
public sealed class FishResultPopup : UIPopupCommon
{
    public const string popupName = "Fish Result Popup";

    private const int Columns = 3;
    private const float CellHeight = 250, Gap = 16, Frame = 480;

    private readonly Column rows = new("rows") { Anchor = Anchor.Top, Offset = new Vector2(0, 270), Fit = true, Gap = Gap };
    private readonly Label points = Letters.Edged("points", 120, "sea");
    private readonly Label nothing = new("nothing") { Size = new Vector2(760, CellHeight), Offset = new Vector2(0, 30), LetterSize = 46 };
    private readonly Burst joy = new("joy", "icon_fish", 10, 420, 84);
    private PopupCard card = null!;

    public static async Task Show(List<Fish> catchFishes)
    {
        List<FishInfo> caught = [.. catchFishes.Select(fish => fish.FishInfo)];
        Book(caught);
        await Present(caught);
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        card = AddCard("fishing_catch", 980, Frame);
        card.CloseButton.SetActive(false);
        card.AddStage(250).Add(points).Offset = new Vector2(0, 30);
        points.Add(joy);
        card.Body.Add(rows);
        card.Body.Add(nothing).Localise("fishing_nothing");
        var ok = new TextButton("clickButton", "OK") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -36) };
        card.Body.Add(ok).Mark("touch_fish_result_close").Clicked += Popup.Hide;
    }

    protected override void OnShow()
    {
        base.OnShow();
        SoundController.PlaySfx(eSFX.SFX_Fishing_Result, true);
        if (!nothing.ActiveSelf) joy.Play(0.9f);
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
        foreach (var kinds in caught.CountBy(fish => fish.FishId).Chunk(Columns))
        {
            var row = rows.Add(new Row("row") { Fit = true, Gap = Gap });
            foreach (var (id, count) in kinds) row.Add(new FishResultPopupCell { Size = new Vector2(282, CellHeight) }).Init(id, count);
        }
        points.Text = $"<sprite name=icon_fish> +{TextUtil.ToCurrencyString(caught.Sum(fish => fish.Score))}";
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
