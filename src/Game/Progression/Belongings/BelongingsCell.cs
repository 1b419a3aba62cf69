namespace LadleLane.Game;

/// <summary>One belonging in the wardrobe. A tap opens it, and holding it tries it on.</summary>
public sealed class BelongingsCell : OutfitTile
{
    private const float LongPress = 0.35f;

    private readonly Label level = new("level")
    {
        Anchor = Anchor.FillBottom,
        Size = new Vector2(-24, 40),
        Offset = new Vector2(0, -50),
        LetterSize = 28,
        Colour = Tone.Of("soil"),
        Wraps = false,
    };

    private readonly Gauge exp = new("exp") { Anchor = Anchor.FillBottom, Size = new Vector2(-48, 22), Offset = new Vector2(0, -26) };
    private readonly RedDot redDot = new() { Offset = new Vector2(-26, 26) };
    private CancellationTokenSource? holding;
    private bool wasLong;

    public BelongingsCell() : base("belonging")
    {
        Add(level);
        Add(exp);
        Add(redDot);
        Held += () => TryOnLater().Forget();
        Released += () => holding?.Cancel();
    }

    public string belongsId { get; private set; } = "";

    private BelongingsInfo Row => BelongingsUtil.GetBelongingsInfo(belongsId)!;

    public void Show(string id)
    {
        belongsId = id;
        Refresh();
    }

    public new void Refresh()
    {
        var record = Row.Owned();
        Describe(Row);
        ShowChosen(record is not null && Row.IsEquipped());
        redDot.SetActive(record is not null && EquipmentUtil.UpgradeOrClaim(Row.ItemId));
        icon.Grey = record is not { upgradeLevel: > 0 };
        exp.Amount = Row.Progress();
        level.SetCatText(record switch
        {
            null => TextUtil.GetLocalizingText("Not_Have"),
            { upgradeLevel: 0 } => TextUtil.GetLocalizingText("Unacquired"),
            _ => $"Lv. {record.upgradeLevel}",
        });
        this.Mark(BelongingsUtil.PlayingFirstTutorial && belongsId == "acc001" ? "belongings_touch" : "");
    }

    protected override void OnClick()
    {
        if (!wasLong) BelongingsDetailPopup.Show(belongsId, true).Forget();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Cat.OnChangedCat -= Refresh;
        UserData.Equipment.OnChangedEquipment -= Refresh;
        if (!IsActive) return;
        UserData.Cat.OnChangedCat += Refresh;
        UserData.Equipment.OnChangedEquipment += Refresh;
    }

    private async Task TryOnLater()
    {
        wasLong = false;
        await Wait.Unscaled(LongPress, Newest.Renew(ref holding));
        // A slow finger must still open what a lesson points at.
        wasLong = !TutorialProcessor.IsPlaying;
        G.Msg.Publish(new BelongPreview(Row.CatShapeId));
    }
}
