namespace LadleLane.Game;

public sealed partial class KitchenIslandSkinInfoPopup
{
    private readonly LookCard card = new("", 840, "descAbility");
    private readonly TextButton goEquipBtn = new("goEquipBtn", "Equip") { Size = new Vector2(520, 150) };

    protected override void Build()
    {
        AddSheet(card).CloseButton.Clicked += OnClickBack;
        card.Page.Add(goEquipBtn).Clicked += OnClickEquip;
    }

    private void Refresh(ShapeInfo look)
    {
        card.Title = look.ShapeTitleText;
        card.Show(building, look);
        goEquipBtn.Text = _isEquipped ? "Equipped" : "Equip";
        goEquipBtn.Colour = _isEquipped ? ButtonColour.Grey : ButtonColour.Green;
    }
}
