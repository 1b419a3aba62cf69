namespace LadleLane.Engine;

/// <summary>Buttons of which one is chosen, each with a page that is shown meanwhile.</summary>
public class Tabs(string name = "") : Row(name)
{
    private readonly List<(Toggle Tab, Widget? Page)> pages = [];

    public event Action<int>? Chosen;

    public int Index { get; private set; } = -1;

    public int Count => pages.Count;

    public Toggle Add(Toggle tab, Widget? page)
    {
        var index = pages.Count;
        pages.Add((tab, page));
        base.Add(tab);
        tab.Clicked += () => Press(index);
        if (index == 0) Choose(0);
        else page?.SetActive(false);
        return tab;
    }

    /// <summary>Shows a page without telling anybody.</summary>
    public void Choose(int index)
    {
        Index = index;
        for (var i = 0; i < pages.Count; i++)
        {
            pages[i].Tab.IsOn = i == index;
            pages[i].Page?.SetActive(i == index);
        }
    }

    private void Press(int index)
    {
        var isNew = index != Index;
        Choose(index);
        if (isNew) Chosen?.Invoke(index);
    }
}
