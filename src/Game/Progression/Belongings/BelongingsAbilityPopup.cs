using System.Globalization;

namespace LadleLane.Game;

/// <summary>The cat that knows about fashion counts the wardrobe and adds up what it grants.</summary>
[Popup(BelongingsAbilityPopup.popupName)]
public sealed class BelongingsAbilityPopup : UIPopupCommon
{
    public const string popupName = "Belongings Ability Popup";

    private const float Lowest = 530, Tallest = 1400, LineHeight = 56;

    private readonly PopupCard card = new("hud_belongings", 940, Lowest);
    private readonly TalkBubble tipText = new("tipText", "Photo_Cat_Painter", 840);

    private readonly Label belongingHaveCountText = new("belongingHaveCountText")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-60, -20),
        LetterSize = 42,
    };

    private readonly Label belongingAbilityText = new("belongingAbilityText")
    {
        Size = new Vector2(820, 0),
        LetterSize = 36,
        LineHeight = 1.45f,
    };

    [Shown(popupName)]
    public static async Task Show()
    {
        var (summary, popup) = await UIPopupCommonExtensions.Show<BelongingsAbilityPopup>(popupName);
        summary.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        Refresh();
        tipText.Say("belongings_guide_talk");
    }

    public void Refresh()
    {
        var all = BelongingsUtil.GetAll();
        var wearable = all.Count(row => UserData.Inventory.HasRealItem(row.ItemId));
        var acquirable = all.Count(row => row.Owned() is { upgradeLevel: 0 } record && record.itemCount >= row.UpgradeCount);
        belongingHaveCountText.SetCatText(
            $"{TextUtil.Format("belongings_wearable_count", wearable)}\n{TextUtil.Format("belongings_produce_count", acquirable)}");
        var lines = Abilities().ToList();
        belongingAbilityText.SetCatText(string.Join('\n', lines));
        card.Size = card.Size with { Y = Math.Min(Tallest, Lowest + lines.Count * LineHeight) };
    }

    public void OnClick() => Refresh();

    protected override void Build()
    {
        var page = AddCard(card).Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-40, -110),
            Offset = new Vector2(0, 35),
            Gap = 26,
        });
        page.Add(tipText);
        page.Add(new Panel("counts", Looks.Field) { Size = new Vector2(840, 150) }).Add(belongingHaveCountText);
        page.Add(new ScrollArea("abilities") { Size = new Vector2(840, 1), Grow = 1 }).Content.Add(belongingAbilityText);
    }

    protected override void OnHide()
    {
        base.OnHide();
        BelongingsPopup.SetAnim(true).Forget();
    }

    private static IEnumerable<string> Abilities() => UserData.Equipment.GetAllEquipment()
        .Where(record => record.upgradeLevel > 0)
        .Select(record => BelongingsUtil.GetBelongingsInfoWithItemId(record.itemId)).OfType<BelongingsInfo>()
        .GroupBy(row => row.ExplainText, row => BelongingsUtil.GetBelongingsAbilityPercent(row.ItemId))
        .Select(ability => TextUtil.Format(ability.Key, ability.Sum().ToString(CultureInfo.InvariantCulture).Color("ember")));
}

public sealed class BelongingsAbilityPopupButton : PopupOpenButton
{
    protected override Task Open()
    {
        BelongingsPopup.SetAnim(false).Forget();
        return BelongingsAbilityPopup.Show();
    }
}
