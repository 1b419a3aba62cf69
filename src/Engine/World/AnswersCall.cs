namespace LadleLane.Engine;

/// <summary>Does something when the clip of the animator above calls for it.</summary>
public abstract class AnswersCall : Behaviour
{
    public string Call { get; set; } = "";

    /// <summary>Whose clips it listens to, when that isn't the nearest one above.</summary>
    public Animator? Caller { get; set; }

    protected abstract void Answer();

    protected override void OnEnabled()
    {
        Caller ??= Object.GetAbove<Animator>();
        if (Caller is not null) Caller.OnEvent += Hear;
    }

    protected override void OnDisabled()
    {
        if (Caller is not null) Caller.OnEvent -= Hear;
    }

    private void Hear(string name)
    {
        if (name == Call) Answer();
    }
}
