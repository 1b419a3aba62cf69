using System.Runtime.CompilerServices;

namespace LadleLane.Tests;

internal sealed partial class Hand
{
    /// <summary>The main screen's widgets by name, since it is looked at all the time.</summary>
    private static readonly ConditionalWeakTable<Canvas, ILookup<string, SceneObject>> slots = [];

    /// <summary>Opens the drawer first if the button lies in it, and waits for what the button opens.</summary>
    public bool Open(HudPlace place)
    {
        if (Slot(place) is not { } slot) return false;
        if (Above(slot).OfType<HudDrawer>().Any() && !Press("HUD/moreBtn")) return false;
        if (!Press($"HUD/{place}/{slot.Children[0].Name}")) return false;
        game.Run(BetweenPresses);
        return true;
    }

    /// <summary>Whether the main screen has that button by now.</summary>
    public static bool Offers(HudPlace place) => Slot(place) is { } slot
        && slot.Children[0].Get<TutorialLockMainContents>() is var gate && (gate is null || IsOpen(gate.contentsId));

    public static bool ShowsDot(HudPlace place) => Slot(place)?.Below().OfType<RedDot>().Any(dot => dot.IsActive) == true;

    private static bool IsOpen(string contents) => contents == "" || TutorialUtil.IsUnlockedContents(contents);

    private static SceneObject? Slot(HudPlace place) => slots
        .GetValue(
            Screens.Canvases.First(canvas => canvas.Name == "HUD"), hud => hud.Below().ToLookup(widget => widget.Name))[place.ToString()]
        .FirstOrDefault(slot => slot.Children is [{ IsActive: true }, ..]);
}
