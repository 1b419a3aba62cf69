namespace LadleLane.Game;

/// <summary>Lets be heard what the clips of its object call out by a sound's name, from where the object is.</summary>
public sealed class SoundsOfClips : Behaviour
{
    private Animator? animator;

    protected override void OnEnabled()
    {
        animator = Object.Get<Animator>();
        animator?.OnEvent += Hear;
    }

    protected override void OnDisabled() => animator?.OnEvent -= Hear;

    /// <summary>Clips call out other things as well, such as each step.</summary>
    private void Hear(string call)
    {
        if (Sounds.Has(call)) SoundController.PlayThere(call, Object);
    }
}
