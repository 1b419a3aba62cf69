namespace LadleLane.Engine;

/// <summary>A button that is on or off, and shows one of two things.</summary>
public class Toggle(string name = "") : Button(name)
{
    private bool isOn;
    private Widget? whenOn, whenOff;

    /// <summary>The player switched it.</summary>
    public event Action<bool>? Switched;

    /// <summary>Only the player's presses raise an event, not code that sets it.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            Show();
        }
    }

    /// <summary>Shown while it is on.</summary>
    public Widget? WhenOn { get => whenOn; set => Take(ref whenOn, value); }

    public Widget? WhenOff { get => whenOff; set => Take(ref whenOff, value); }

    protected override void OnClick()
    {
        IsOn = !isOn;
        base.OnClick();
        Switched?.Invoke(isOn);
    }

    private void Take(ref Widget? field, Widget? value)
    {
        field = value;
        if (value is { Parent: null }) Add(value);
        Show();
    }

    protected virtual void Show()
    {
        whenOn?.SetActive(isOn);
        whenOff?.SetActive(!isOn);
    }
}
