namespace LadleLane.Game;

public static class OptionUtil
{
    private const string Key = "notification_key";

    /// <summary>Whether the player wants to be told things while away.</summary>
    public static bool NotificationStatus
    {
        get => Preferences.File.GetInt(Key, 1) == 1;
        set => Preferences.File.SetInt(Key, value ? 1 : 0);
    }
}
