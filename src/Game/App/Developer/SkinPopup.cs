namespace LadleLane.Game;

/// <summary>Lets developers see the street with other grounds and trees.</summary>
[Popup(SkinPopup.popupName)]
public sealed class SkinPopup : UIPopupCommon
{
    public const string popupName = "Skin Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<SkinPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public static void ChangeFloorOnClick(int id)
    {
        MapAreaController.Instance?.DevFloorChange(id);
        MessagePopup.ShowString("바닥 변경이 완료되었습니다!");
    }

    public static void ChangeTreeOnClick(int id)
    {
        MapAreaController.Instance?.DevTreeChange(id);
        MessagePopup.ShowString("트리 변경이 완료되었습니다!");
    }

    /// <summary>Small and low, with nothing dark behind it: the street is what is looked at.</summary>
    protected override void Build()
    {
        var sets = MapAreaController.Instance?.devMaterialDatas ?? [];
        var card = AddCard("hud_developer", 860, 150 + 108 * sets.Count);
        card.Anchor = Anchor.Bottom;
        card.Offset = new Vector2(0, -40);
        Popup.Overlay.Find("Dark")!.SetActive(false);
        var keys = sets.SelectMany(set => (Widget[])
        [
            DevWidgets.Key($"Floor {set.id}", () => ChangeFloorOnClick(set.id)),
            DevWidgets.Key($"Trees {set.id}", () => ChangeTreeOnClick(set.id)),
        ]);
        card.Body.Add(DevWidgets.Keys(keys, columns: 2, width: 760)).Offset = new Vector2(0, 30);
    }
}

public static class SkinPopupButton
{
    public static void OnClick() => SkinPopup.Show().Forget();
}
