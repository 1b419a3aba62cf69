namespace LadleLane.Game;

/// <summary>Anything at the noodle counter that takes part in a play.</summary>
public abstract class RamenPiece : Behaviour
{
    protected RamenMiniGameController Play { get; private set; } = null!;

    /// <summary>Once, before the first play: the place to make its widgets.</summary>
    public virtual void Connect(RamenMiniGameController play) => Play = play;

    /// <summary>As it is before a play.</summary>
    public virtual void Init()
    {
    }

    /// <summary>Lays a widget over a point of the stage. The camera never moves, so once is enough.</summary>
    /// <param name="foot">How far down the widget the point lies, as a share of its height.</param>
    protected T Pin<T>(T widget, Vector3 above, float foot = 0.5f) where T : Widget
    {
        widget.Anchor = Anchor.TopLeft.WithPivot(0.5f, foot);
        widget.Offset = Play.camera.WorldToScreen(Object.ToWorld(above));
        return Play.Hud.Kitchen.Add(widget);
    }
}

/// <summary>A piece that comes only after some plays.</summary>
public abstract class RamenMinigameLockable : RamenPiece
{
    /// <summary>The show with which it arrives, if it has one.</summary>
    public MinigameButtonUnlockEffect? UnLockEffectAni;

    public bool LockFlag => !Object.ActiveSelf;

    public void LockUIEvent() => Object.SetActive(false);

    public void UnLockUIEvent() => Object.SetActive(true);

    public void UnLockJustUIEvent()
    {
        UnLockUIEvent();
        Object.LocalScale = new Vector3(0.1f);
        Object.TweenScale(Vector3.One, 0.9f).Ease(Ease.OutElastic).Unscaled();
        UnLockEffectAni?.StartAnimation();
    }
}
