namespace LadleLane.Game;

/// <param name="Name">The popup that is up after <paramref name="Open"/>.</param>
public sealed record ListedScreen(string Name, Action Open);

/// <summary>The game's screens, each with a way to open it on a full street, so that all can be timed and looked at.</summary>
public static class ScreenList
{
    private const double Patience = 10, Glance = 3;

    public static IEnumerable<ListedScreen> All =>
        Tagged<ShownAttribute>.Methods.Select(opener => new ListedScreen(opener.Tag.PopupName, () => (opener.Call() as Task)?.Forget()));

    /// <summary>For those who lead to a screen and know nothing else of it.</summary>
    public static void Open(string name) =>
        (All.FirstOrDefault(screen => screen.Name == name) ?? throw new ArgumentException($"There is no screen '{name}'")).Open();

    /// <summary>Done when the screen is on its way in.</summary>
    public static async Task Show(string name)
    {
        var late = Clocks.Unscaled + Patience;
        Open(name);
        await Wait.Until(() => Popups.IsUp(name) || Clocks.Unscaled > late);
        if (!Popups.IsUp(name)) throw new TimeoutException($"'{name}' did not open");
    }

    /// <summary>For screens that the player has no way to close.</summary>
    public static async Task Briefly(Func<Task> show, Func<Task> hide)
    {
        await show();
        await Wait.Unscaled(Glance);
        await hide();
    }
}

/// <summary>On a static method without parameters that opens the popup of this name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ShownAttribute(string popupName) : Attribute
{
    public string PopupName => popupName;
}
