namespace LadleLane.Engine;

/// <summary>Buttons of which one is chosen, each with a page that is shown meanwhile.</summary>
public class Tabs(string name = "") : Row(name)
{
    private readonly List<Page> pages = [];

    public event Action<int>? Chosen;

    public int Index { get; private set; } = -1;

    public Toggle Add(Toggle tab, Widget? page)
    {
        var index = pages.Count;
        pages.Add(new Page(index, tab, page));
        base.Add(tab);
        tab.Clicked += () => Press(index);
        if (index == 0) Choose(0);
        else page?.SetActive(false);
        return tab;
    }

    /// <summary>Shows a page without raising an event, since it wasn't the player's choice.</summary>
    public void Choose(int index)
    {
        Index = index;
        foreach (var page in pages) page.UpdateState(index);
    }

    private void Press(int index)
    {
        var isNew = index != Index;
        Choose(index);
        if (isNew) Chosen?.Invoke(index);
    }

    private sealed record Page(int Index, Toggle Tab, Widget? View)
    {
        public void UpdateState(int chosen) => SetOn(Index == chosen);

        public void SetOn(bool isOn)
        {
            Tab.IsOn = isOn;
            View?.SetActive(isOn);
        }
    }
}
