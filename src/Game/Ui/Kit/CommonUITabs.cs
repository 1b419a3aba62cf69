namespace LadleLane.Game;

/// <summary>One tab of a row of them, with the page that is shown while it is chosen.</summary>
public class CommonUITabs(string name) : Toggle(name)
{
    public int Index { get; set; }

    /// <summary>Its page. None where a <see cref="Tabs"/> row turns the pages.</summary>
    public Widget? onArea { get; set; }

    public void Set(bool visible) => IsOn = visible;

    public void SetEnable() => Interactable = true;

    public void SetDisable() => Interactable = false;

    protected override void Show()
    {
        base.Show();
        onArea?.SetActive(IsOn);
    }
}
