namespace LadleLane.Game;

public static class OptionUtil
{
    private const string Notifications = "notification_key", Frames = "FPS";

    /// <summary>Whether the player wants to be told things while away.</summary>
    public static bool NotificationStatus
    {
        get => Preferences.File.GetInt(Notifications, 1) == 1;
        set => Preferences.File.SetInt(Notifications, value ? 1 : 0);
    }

    /// <summary>Frames a second, while nothing saves power.</summary>
    public static int FrameRate
    {
        get => Preferences.File.GetInt(Frames, 60);
        set => Preferences.File.SetInt(Frames, value);
    }
}
