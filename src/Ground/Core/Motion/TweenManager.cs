using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Whether a turn ends at the angles by the shortest way, or goes through all their degrees from where it stands.</summary>
public enum RotateMode { To, By }

/// <summary>Ready-made movements with an easing of their own and something to do at the end.</summary>
public static class TweenManager
{
    /// <summary>Types the text letter by letter, again and again.</summary>
    public static Tween DoText(Label label, string text, float duration, Func<float, float> ease, Action? done = null)
    {
        label.SetCatText(text);
        return label.Type(duration / Math.Max(1, label.Plain.Length)).Loop().End(ease, done);
    }

    public static Tween DoLocalMoveX(SceneObject thing, float x, float duration, Func<float, float> ease, Action? done = null) =>
        thing.TweenLocalPosition(thing.LocalPosition with { X = x }, duration).End(ease, done);

    /// <summary>Moves it from that far above to where it stands now.</summary>
    public static Tween DoLocalMoveY(SceneObject thing, float y, float duration, Func<float, float> ease, Action? done = null)
    {
        var home = thing.LocalPosition;
        thing.LocalPosition += new Vector3(0, y, 0);
        return thing.TweenLocalPosition(home, duration).End(ease, done);
    }

    /// <summary>Fades from that alpha to the one that the widget has now.</summary>
    public static Tween DoFade(
        Widget widget, float alpha, float duration, Func<float, float> ease, bool loop = false, Action? started = null, Action? done = null)
    {
        started?.Invoke();
        var usual = widget.Alpha;
        widget.Alpha = alpha;
        return widget.Fade(usual, duration).Loop(loop ? -1 : 1).End(ease, done);
    }

    public static Tween DoRotate(
        SceneObject thing, Vector3 degrees, float duration, Func<float, float> ease, RotateMode mode = RotateMode.To, bool loop = false)
    {
        var turn = mode == RotateMode.To ? thing.TweenRotation(Angles.ToRotation(degrees), duration) : TurnBy(thing, degrees, duration);
        return turn.Loop(loop ? -1 : 1, thereAndBack: loop).Ease(ease);
    }

    public static Tween DoColor(Picture picture, SKColor colour, float duration, Func<float, float> ease, Action? done = null) =>
        picture.TweenTint(colour, duration).End(ease, done);

    public static void DoColorKill(Picture picture, SKColor colour)
    {
        Tween.Kill(picture);
        picture.Tint = colour;
    }

    /// <summary>One after another; each begins when the one before has ended.</summary>
    public static async Task DoSequence(Action? done, params Func<Tween>[] tweens)
    {
        foreach (var begin in tweens) await begin().Finished();
        done?.Invoke();
    }

    private static Tween TurnBy(SceneObject thing, Vector3 degrees, float duration)
    {
        var from = thing.Rotation;
        return Tween.Run(thing, duration, share => thing.Rotation = from * Angles.ToRotation(degrees * share));
    }

    private static Tween End(this Tween tween, Func<float, float> ease, Action? done) => tween.Ease(ease).Done(() => done?.Invoke());
}
