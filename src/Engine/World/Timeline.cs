namespace LadleLane.Engine;

/// <summary>Plays a timeline from its start whenever its object is switched on.</summary>
public sealed class Timeline : Behaviour
{
    private readonly Dictionary<string, SceneObject> bound = [];
    private TimelineScript? script;
    private float time = float.PositiveInfinity;

    /// <summary>The address of the described sequence.</summary>
    public string Script { get; set; } = "";

    public bool Unscaled { get; set; }

    /// <summary>Starts anew at its end.</summary>
    public bool Loop { get; set; }

    public float Duration => Load()?.Length ?? 0;

    public bool IsPlaying => time < Duration;

    /// <summary>Unbound streams belong to the object of that name below.</summary>
    public void Bind(string stream, Animator animator) => bound[stream] = animator.Object;

    public void Bind(string stream, SceneObject thing) => bound[stream] = thing;

    public void Play()
    {
        time = 0;
        Run(-1, 0);
    }

    protected override void OnEnabled() => Play();

    protected override void OnDisabled() => time = float.PositiveInfinity;

    protected override void Update()
    {
        if (!IsPlaying) return;
        var before = time;
        time += Unscaled ? Clocks.UnscaledDelta : Object.Delta;
        Run(before, time);
        if (Loop && time >= Duration) Play();
    }

    private TimelineScript? Load() => script ??= Script == "" ? null : Assets.Load<TimelineScript>(Script);

    private void Run(float after, float until)
    {
        foreach (var output in Load()?.Outputs ?? [])
            foreach (var (at, clip) in output.Cues)
                if (at > after && at <= until) Cue(output.Stream, clip);
    }

    private void Cue(string stream, string clip)
    {
        var thing = bound.GetValueOrDefault(stream) ?? Find(stream);
        if (clip is "show" or "hide") thing?.SetActive(clip == "show");
        else thing?.GetBelow<Animator>()?.Play(clip);
    }

    /// <summary>"Cook/Hat" is the hat of the cook, wherever on it that may be.</summary>
    private SceneObject? Find(string stream)
    {
        var found = Object;
        foreach (var name in stream.Split('/')) found = found?.FindBelow(name);
        return found;
    }
}
