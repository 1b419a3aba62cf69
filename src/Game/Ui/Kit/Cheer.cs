namespace LadleLane.Game;

/// <summary>How a screen answers when something was bought or made better.</summary>
public static class Cheer
{
    /// <summary>Its picture bounces in a burst of stars.</summary>
    public static void Over(Widget picture)
    {
        G.Msg.Publish(new OnShowAnim("upgrade", picture));
        ButtonAnimationUtil.ButtonAnimation(picture);
    }

    public static void Over(Widget picture, eSFX sound)
    {
        Over(picture);
        SoundController.PlaySfx(sound, true);
    }
}
