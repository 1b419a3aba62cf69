namespace LadleLane.Game;

public enum TabType { None, Level, Deco }

/// <summary>The tabs at the foot of a station's or a table's screen.</summary>
public sealed class KitchenIslandTabs : FootTabs
{
    private readonly List<TabType> types = [];

    public KitchenIslandTabs(string name) : base(name) => Chosen += index => Pressed?.Invoke(types[index]);

    public event Action<TabType>? Pressed;

    /// <param name="onArea">The page that is shown while the tab is chosen.</param>
    public void Add(TabType tabType, string text, Widget onArea)
    {
        types.Add(tabType);
        Add(new TabButton(tabType.ToString(), text), onArea);
    }

    public void Set(TabType tabType) => Choose(types.IndexOf(tabType));
}
