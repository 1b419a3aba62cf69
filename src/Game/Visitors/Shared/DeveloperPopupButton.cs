namespace LadleLane.Game;

/// <summary>Opens a popup without any of the street's checks, so only developers get it. It shows a sign of its own.</summary>
public abstract class DeveloperPopupButton(string sign) : PopupOpenButton
{
    protected override void Awake()
    {
        base.Awake();
        if (Object.Find("Sign") is Picture picture) picture.Address = sign;
    }
}
