namespace LadleLane.Game;

/// <summary>The popups that have been made, by name: one of each, kept as long as the game runs.</summary>
public static class Popups
{
    private static readonly Dictionary<string, ObjectTemplate> templates = [];
    private static readonly Dictionary<string, UIPopup> made = [];

    /// <summary>
    /// The screens that the player sees or is about to see. Toasts and the wait indicator don't count: they ask for nothing.
    /// </summary>
    public static IEnumerable<UIPopup> Up => made.Values.Where(popup => popup.IsUp && popup.Rank < PopupLayer.Toast);

    public static bool IsAnyUp => Any(static popup => popup.IsUp);

    public static bool IsAnyShowing => Any(static popup => popup.IsShowing);

    public static bool IsAnyVisible => Any(static popup => popup.IsVisible);

    public static bool IsAnyHiding => Any(static popup => popup.IsHiding);

    /// <summary>What of the main screen is to be seen: all of it, unless the player is at another place than the street.</summary>
    public static MainCanvasController.eUIFilterType View
    {
        get
        {
            var view = MainCanvasController.eUIFilterType.All;
            foreach (var popup in made.Values)
                if (popup.IsUp && popup.View < view) view = popup.View;
            return view;
        }
    }

    public static bool Has(string name) => made.ContainsKey(name);

    /// <summary>Whether the popup of that name is on the screen or on its way there.</summary>
    public static bool IsUp(string name) => made.TryGetValue(name, out var popup) && popup.IsUp;

    public static void Register(string name, ObjectTemplate template) => templates[name] = template;

    /// <summary>None when nobody has loaded it yet and it isn't at hand either.</summary>
    public static UIPopup? Get(string name)
    {
        if (made.TryGetValue(name, out var known)) return known;
        if (!templates.TryGetValue(name, out var template) && PopupList.AtHand.ContainsKey(name))
            template = Assets.Load<ObjectTemplate>(name);
        return template is null ? null : made[name] = (UIPopup)Scenes.Persistent.Add(template.Create());
    }

    public static Task Hide(string name) => made.TryGetValue(name, out var popup) ? popup.HideAsync() : Task.CompletedTask;

    /// <summary>All but the busy indicator, which follows its flags.</summary>
    public static void HideAll()
    {
        foreach (var (name, popup) in made.ToArray())
            if (name != "Indicator") popup.Hide();
    }

    [FreshStart]
    public static void Reset()
    {
        templates.Clear();
        made.Clear();
        Assets.RegisterMaker(TemplateOf);
    }

    /// <summary>Popups are built by code, so that their template is their class.</summary>
    private static ObjectTemplate? TemplateOf(string name)
    {
        if (!PopupList.AtHand.TryGetValue(name, out var type) && !PopupList.Loaded.TryGetValue(name, out type)) return null;
        return new ObjectTemplate(name, () => Create(name, type()));
    }

    private static UIPopup Create(string name, Type type)
    {
        var popup = new UIPopup(name);
        popup.AddBehaviour((UIPopupCommon)Activator.CreateInstance(type)!).Create();
        return popup;
    }

    private static bool Any(Func<UIPopup, bool> holds)
    {
        foreach (var popup in made.Values)
            if (popup.Rank < PopupLayer.Toast && holds(popup)) return true;
        return false;
    }
}
