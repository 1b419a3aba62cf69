namespace LadleLane.Game;

public enum DecoSettingType { New, Modify }

/// <summary>Stands under the street for as long as a decoration looks for its place: set it down, put it away, or leave it be.</summary>
[Popup(CustomDecoSettingPopup.popupName)]
public sealed partial class CustomDecoSettingPopup : UIPopupCommon
{
    public const string popupName = "Custom Deco Setting Popup";

    private int decoId;

    /// <summary>Only a decoration that is being moved has one.</summary>
    private int? startingSlot;

    public DecoInfo CustomDecoInfo => DecoUtil.GetDecoData(decoId)!;

    public static async Task Show(int slot, int decoId, DecoSettingType type)
    {
        var (setting, popup) = await UIPopupCommonExtensions.Show<CustomDecoSettingPopup>(popupName);
        setting.Init(slot, decoId, type);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init(int slot, int id, DecoSettingType decoSettingType)
    {
        decoId = id;
        startingSlot = decoSettingType switch
        {
            DecoSettingType.New => null,
            DecoSettingType.Modify => slot,
            _ => throw new ArgumentOutOfRangeException(nameof(decoSettingType)),
        };
        Refresh();
    }

    public void OnClickSetting()
    {
        if (CustomDecoController.IsPlacing)
        {
            var slot = CustomDecoController.Instance!.CurrentSlot;
            if (startingSlot is { } start) UserData.CustomDeco.Move(start, slot, decoId);
            else UserData.CustomDeco.Equip(slot, decoId);
            SoundController.PlaySfx(eSFX.SFX_Build_Table, true);
            MessagePopup.Show("noty_success_install");
        }
        Popup.Hide();
    }

    public void OnCancel() => Popup.Hide();

    /// <summary>The copy stays the player's.</summary>
    public void OnClickDelete()
    {
        CustomDecoController.Instance?.EndMode();
        if (startingSlot is { } start) UserData.CustomDeco.Remove(start);
        ScreenSound.Outfit(on: false);
        Popup.Hide();
    }

    protected override void OnShow()
    {
        base.OnShow();
        GameController.Instance?.ControlAllSceneCanvas(MainCanvasController.eUIFilterType.None);
        GameEtcController.blockCanvasControlByClick = GameEtcController.isDecoCustomizing = true;
    }

    protected override void OnHide()
    {
        base.OnHide();
        CustomDecoController.Instance?.EndMode();
        UIUtil.CanvasAutoSetting(1).Forget();
        GameEtcController.blockCanvasControlByClick = GameEtcController.isDecoCustomizing = false;
        G.Msg.Publish(new OnPauseFollowCamera(false));
    }

    [Shown(popupName)]
    private static Task ShowSample() => Show(0, DecoUtil.FirstDecoration, DecoSettingType.New);
}
