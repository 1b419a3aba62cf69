namespace LadleLane.Game;

/// <summary>
/// Makes the button it sits on open a popup:
/// <code>
/// [OnHud(HudPlace.Tea)]
/// public sealed class TeaPopupButton : PopupOpenButton { protected override Task Open() => TeaPopup.Show(); }
/// </code>
/// </summary>
public abstract class PopupOpenButton : Behaviour
{
    /// <summary>Not while a new part of the street opens: the camera is on its way.</summary>
    public static bool CanOpen() => !GameEtcController.isOpeningArea;

    protected abstract Task Open();

    protected override void Awake()
    {
        if (Object is Button button) button.Clicked += OnPressed;
    }

    protected virtual void OnClick()
    {
        if (CanOpen()) Open().Forget();
    }

    protected void ShowDot(bool isOn) => Object.Children.OfType<RedDot>().FirstOrDefault()?.SetActive(isOn);

    private void OnPressed()
    {
        if (Object.Get<TutorialLockMainContents>()?.OnClickCommon() != false) OnClick();
    }
}
