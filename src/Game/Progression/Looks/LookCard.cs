namespace LadleLane.Game;

/// <summary>A card that shows one look of a station or table in large, with what it is good for.</summary>
public sealed class LookCard : PopupCard
{
    private const float StageHeight = 440;

    private readonly Exhibit icon;
    private readonly Label ability;

    public LookCard(string title, float height, string abilityName) : base(title, 860, height)
    {
        icon = AddStage(StageHeight).Add(new Exhibit("icon", 350) { Offset = new Vector2(0, 34) });
        Page = Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-40, -StageHeight - 40),
            Offset = new Vector2(0, StageHeight / 2),
            Gap = 26,
        });
        ability = Page.Add(new Panel("ability", Looks.Field) { Size = new Vector2(760, 100) })
            .Add(new Label(abilityName) { Anchor = Anchor.Fill, Size = new Vector2(-50, -16), LetterSize = 38 });
    }

    /// <summary>Below the picture.</summary>
    public Column Page { get; }

    public void Show(Building building, ShapeInfo look)
    {
        icon.Address = look.ShapeIconName;
        icon.IsLow = building is TableBuilding;
        ability.SetCatText(KitchenIslandSkinUtil.GetSkinAbilityString(look));
    }
}
