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
        pages.Add(new Page(tab, page));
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
        foreach (var (at, page) in pages.Index()) page.Show(at == index);
    }

    private void Press(int index)
    {
        var isNew = index != Index;
        Choose(index);
        if (isNew) Chosen?.Invoke(index);
    }

    private sealed record Page(Toggle Tab, Widget? View)
    {
        public void Show(bool isOn)
        {
            Tab.IsOn = isOn;
            View?.SetActive(isOn);
        }
    }
}
