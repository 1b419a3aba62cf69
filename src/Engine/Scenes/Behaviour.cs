namespace LadleLane.Engine;

/// <summary>
/// Something that a scene object does, such as walking or casting a shadow. Override the hooks you need (the others cost nothing),
/// then add it with AddBehaviour or name it in an object's file.
/// </summary>
public abstract class Behaviour
{
    private bool enabled = true;

    public SceneObject Object { get; internal set; } = null!;

    public string Name => Object.Name;

    /// <summary>Ends when the object is destroyed: give it to every loop that the behaviour starts.</summary>
    public CancellationToken Alive => Object.Alive;

    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            Refresh();
        }
    }

    /// <summary>Enabled, and on an object that is active with all above it.</summary>
    public bool IsRunning { get; private set; }

    internal bool HasAwoken { get; private set; }
    internal bool HasStarted { get; private set; }

    /// <summary>Once, before anything else, when the object is active for the first time.</summary>
    protected virtual void Awake() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first update.</summary>
    protected virtual void Start() { }

    protected virtual void Update() { }

    /// <summary>After all updates and tweens: for what follows other things.</summary>
    protected virtual void LateUpdate() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    internal void Refresh()
    {
        if (Object.IsActive && !HasAwoken)
        {
            HasAwoken = true;
            Guard(Awake);
        }
        var run = enabled && Object.IsActive && !Object.IsDestroyed;
        if (run == IsRunning) return;
        IsRunning = run;
        if (run) Behaviours.Add(this);
        Guard(run ? OnEnabled : OnDisabled);
    }

    internal void RunStart()
    {
        if (HasStarted) return;
        HasStarted = true;
        Guard(Start);
    }

    /// <summary>It runs in every frame, and what <see cref="Guard"/> takes would be garbage each time.</summary>
    internal void RunUpdate()
    {
        try
        {
            Update();
        }
        catch (Exception failed)
        {
            Report(nameof(Update), failed);
        }
    }

    internal void RunLateUpdate()
    {
        try
        {
            LateUpdate();
        }
        catch (Exception failed)
        {
            Report(nameof(LateUpdate), failed);
        }
    }

    internal void RunDestroyed()
    {
        if (HasAwoken) Guard(OnDestroyed);
    }

    /// <summary>One faulty behaviour must not take the frame down with it.</summary>
    private void Guard(Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception failed)
        {
            Report(hook.Method.Name, failed);
        }
    }

    private void Report(string hook, Exception failed) =>
        Log.Once(LogLevel.Error, $"{GetType().Name} on {Object.Path} failed in {hook}: {failed}");
}
