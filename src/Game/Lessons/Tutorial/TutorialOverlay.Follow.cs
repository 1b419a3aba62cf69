using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Hole, hand and words keep up with a target that moves, and make way for a screen that the lesson knows nothing of.</summary>
public sealed partial class TutorialOverlay
{
    /// <summary>Shares of the target's width and height, the middle first.</summary>
    private static readonly float[] tries = [0.5f, 0.35f, 0.65f, 0.2f, 0.8f];

    /// <summary>Where a press gets through to the target; none while there is no such place.</summary>
    public Vector2? Spot { get; private set; }

    /// <summary>
    /// The game sleeps or has something to say, or another screen covers the target. The lesson is out of sight until the player
    /// has dealt with that.
    /// </summary>
    public bool GivesWay => !container.ActiveSelf;

    private TutorialTarget? Target => unmask.Target is { Thing.IsActive: true } seen ? seen : null;

    private void Follow()
    {
        var target = Target;
        var area = target?.Area ?? SKRect.Empty;
        Spot = target is not null && unmask.IsPressable ? SpotOn(target, area) : null;
        container.SetActive(!Popups.IsUp(SleepPopup.popupName) && (Spot is not null || !IsCovered(new Vector2(area.MidX, area.MidY))));
        UnLockSystemMessagePopup.SetSeen(!GivesWay);
        unmask.Opening = area;
        pointer.Show(PointerSide is not null && target is not null && (Spot is not null || !unmask.IsPressable));
        if (pointer.ActiveSelf) pointer.Init(PointerSide!.Value, area);
        if (Dialog is null) return;
        dialog.KeepClearOf(pointer.ActiveSelf ? SKRect.Union(area, pointer.Reach) : area, TitleOver(target));
        UnLockSystemMessagePopup.StandUnder(dialog);
    }

    private static SKRect TitleOver(TutorialTarget? target)
    {
        var screen = (target?.Thing as Widget)?.Canvas;
        return screen?.Below().OfType<TitleRibbon>().FirstOrDefault(title => title.IsActive)?.RectInCanvas ?? SKRect.Empty;
    }

    private Vector2? SpotOn(TutorialTarget target, SKRect area)
    {
        foreach (var y in tries)
            foreach (var x in tries)
            {
                var point = new Vector2(area.Left + area.Width * x, area.Top + area.Height * y);
                if (Screens.Window.Contains(point.X, point.Y) && target.IsHit(point, Beneath(point))) return point;
            }
        return null;
    }

    /// <summary>
    /// A press there would meet a screen that isn't the target's. A lesson that only speaks does so over the screens that it has opened.
    /// </summary>
    private bool IsCovered(Vector2 point) =>
        Screens.TopAt(point, this, Popups.Get(UnLockSystemMessagePopup.popupName))?.Canvas is UIPopup { Rank: < PopupLayer.Toast } popup
        && (Target is { } target ? popup != (target.Thing as Widget)?.Canvas : popup.ComesUnasked);

    internal bool IsInSight(TutorialTarget target) => SpotOn(target, target.Area) is not null;

    /// <summary>What a press would meet if there were no tutorial.</summary>
    internal Widget? Beneath(Vector2 point) => Screens.TopAt(point, this);

    /// <summary>While the lesson makes way, only the screen that covers it can be pressed: not what that uncovers as it goes.</summary>
    private sealed class Detour : Hole
    {
        private readonly TutorialOverlay overlay;

        public Detour(TutorialOverlay overlay) : base("detour") => this.overlay = overlay;

        protected override bool Passes(Vector2 point) => !overlay.GivesWay || overlay.IsCovered(point);
    }

    private sealed class Watch(TutorialOverlay overlay) : Behaviour
    {
        protected override void LateUpdate() => overlay.Follow();
    }
}
