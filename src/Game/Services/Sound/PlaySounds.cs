namespace LadleLane.Game;

/// <summary>Plays its sound whenever its object appears.</summary>
public sealed class PlaySounds : Behaviour
{
    public string sfx = "";

    protected override void OnEnabled() => SoundController.PlaySfx(sfx, true);
}
