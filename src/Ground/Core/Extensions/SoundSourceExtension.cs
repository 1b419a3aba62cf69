/*
 * Sets whether a voice is muted and returns that same value.
 */
namespace LadleLane.Game;

public static class SoundSourceExtension
{
    public static bool Mute(this Voice voice, bool mute) => voice.IsMuted = mute;
}
