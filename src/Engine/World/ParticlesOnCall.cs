namespace LadleLane.Engine;

/// <summary>Starts the particles of its object whenever a clip calls out a name, such as a step or a cut.</summary>
public sealed class ParticlesOnCall : Behaviour
{
    private Animator? animator;
    private Particles? particles;

    public string Call { get; set; } = "";

    protected override void OnEnabled()
    {
        particles = Object.Get<Particles>();
        animator = Object.GetAbove<Animator>();
        if (animator is not null) animator.OnEvent += Hear;
    }

    protected override void OnDisabled()
    {
        if (animator is not null) animator.OnEvent -= Hear;
    }

    private void Hear(string name)
    {
        if (name == Call) particles?.Play();
    }
}
