namespace LadleLane.Game;

/// <summary>The sound of a click, for buttons that are laid out without code.</summary>
public sealed class MainUI : Behaviour
{
    public string sfx = "SFX_Touch";

    public void OnClickSound() => SoundController.PlaySfx(sfx, true);
}
