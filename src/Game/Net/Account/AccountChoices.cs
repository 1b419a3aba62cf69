namespace LadleLane.Game;

/// <summary>
/// The language and the reminder switch are kept both here and in the account, and each sign-in brings the account's.
/// So a choice made here holds until the server has confirmed it, even if that takes until a later start.
/// </summary>
public static class AccountChoices
{
    private const string UnsentLanguage = "unsent_lang", UnsentReminders = "unsent_notification";

    /// <summary>Saves the settings too, as <see cref="RemindersWereSwitched"/> does.</summary>
    public static void LanguageWasChosen() => Note(UnsentLanguage, SendLanguage);

    public static void RemindersWereSwitched() => Note(UnsentReminders, SendReminders);

    /// <summary>After a sign-in.</summary>
    public static async Task SendUnsent()
    {
        if (Preferences.File.HasKey(UnsentLanguage)) await Try(SendLanguage);
        if (Preferences.File.HasKey(UnsentReminders)) await Try(SendReminders);
    }

    public static void FollowLanguage(string language)
    {
        if (Preferences.File.HasKey(UnsentLanguage) || language == AccountUtil.Language) return;
        AccountUtil.Language = language;
        Crypto.Save();
    }

    public static void FollowReminders(bool areOn)
    {
        if (!Preferences.File.HasKey(UnsentReminders)) OptionUtil.NotificationStatus = areOn;
    }

    private static void Note(string key, Func<Task> send)
    {
        Preferences.File.SetInt(key, 1);
        Preferences.File.Save();
        if (ServerAPI.IsSet) Try(send).Forget();
    }

    private static async Task SendLanguage()
    {
        var language = AccountUtil.Language;
        var rsp = await ServerMy.Info.ChangeLanguage(language);
        if (ServerUtil.isRspOK(rsp) && language == AccountUtil.Language) Confirm(UnsentLanguage);
    }

    private static async Task SendReminders()
    {
        var areOn = OptionUtil.NotificationStatus;
        var rsp = await ServerMy.Info.ChangePush(areOn);
        if (ServerUtil.isRspOK(rsp) && areOn == OptionUtil.NotificationStatus) Confirm(UnsentReminders);
    }

    private static void Confirm(string key)
    {
        Preferences.File.DeleteKey(key);
        Preferences.File.Save();
    }

    private static async Task Try(Func<Task> send)
    {
        try
        {
            await send();
        }
        catch (Exception failed)
        {
            Log.Warn($"A setting goes to the server at the next start: {failed.Message}");
        }
    }
}
