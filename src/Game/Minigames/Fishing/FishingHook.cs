namespace LadleLane.Game;

/// <summary>The hook on its line. It follows the finger from side to side, and drifts back to the middle without it.</summary>
public sealed class FishingHook : Behaviour
{
    private const float Reach = 0.2f, ReturnTime = 0.5f, Quickness = 22, Swing = 5, WidestSwing = 35;

    public float fHookLeftRange = -2.5f, fHookRightRange = 2.5f;
    public FishingController controller = null!;

    /// <summary>A model one unit long that is stretched from the hook up to the rod.</summary>
    public SceneObject line = null!;

    /// <summary>The lure and the catch, which trail behind a quick move.</summary>
    public SceneObject dangling = null!;

    private bool isLed;
    private float lastX, swing;

    public bool canHook { get; private set; }

    public SceneObject? RodTip { get; set; }

    /// <summary>Where the player wants it, while a finger is down.</summary>
    public Func<Vector3?>? Finger { get; set; }

    private float X
    {
        get => Object.LocalPosition.X;
        set => Object.LocalPosition = Object.LocalPosition with { X = Math.Clamp(value, fHookLeftRange, fHookRightRange) };
    }

    public void SetHook(bool on) => canHook = on;

    public void Drop(float depth, float seconds) => Tween.Value(Object, Object.LocalPosition.Y, depth, seconds,
        y => Object.LocalPosition = Object.LocalPosition with { Y = y }).Ease(Ease.Linear);

    protected override void OnEnabled()
    {
        Tween.Kill(this);
        isLed = false;
        X = lastX = swing = 0;
    }

    protected override void LateUpdate()
    {
        Follow(Finger?.Invoke());
        Dangle();
        StretchLine();
        if (!canHook || StagePopup.IsOutOfSight) return;
        var place = controller.FishZone.ToLocal(Object.Position);
        foreach (var fish in controller.SpawnedFishes)
            if (!fish.Catch && fish.Touches(place, Reach)) controller.Catch(fish);
    }

    private void Follow(Vector3? finger)
    {
        if (finger is { } towards)
        {
            Tween.Kill(this);
            X = float.Lerp(X, Object.Parent!.ToLocal(towards).X, 1 - MathF.Exp(-Quickness * Clocks.Delta));
        }
        else if (isLed)
        {
            Tween.Value(this, X, 0, ReturnTime, x => X = x).Ease(Ease.Linear);
        }
        isLed = finger is not null;
    }

    private void Dangle()
    {
        if (Clocks.Delta <= 0) return;
        var pull = Math.Clamp((lastX - X) / Clocks.Delta * Swing, -WidestSwing, WidestSwing);
        swing = float.Lerp(swing, pull, 1 - MathF.Exp(-Quickness / 3 * Clocks.Delta));
        dangling.LocalRotation = Turning.By(swing);
        lastX = X;
    }

    private void StretchLine()
    {
        if (RodTip is null) return;
        var way = Object.ToLocal(RodTip.Position) with { Z = 0 };
        line.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-way.X, way.Y));
        line.LocalScale = new Vector3(1, Math.Max(0.01f, way.Length()), 1);
    }
}
