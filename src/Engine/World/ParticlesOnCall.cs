namespace LadleLane.Engine;

/// <summary>Lets its particles go when a clip calls for them.</summary>
public sealed class ParticlesOnCall : AnswersCall
{
    protected override void Answer() => Object.Get<Particles>()?.Play();
}
