namespace LadleLane.Game;

public sealed partial class OptionPopup
{
    public void ToggleBgmSound() => SwitchSound("ON_BGM_SOUND");

    public void ToggleEffectSound() => SwitchSound("ON_EFFECT_SOUND");

    public void ToggleUIHide() => Switch("UIHide");

    public void TogglePowerSave() => Switch("PowerSave");

    public void TogglePush()
    {
        OptionUtil.NotificationStatus = !OptionUtil.NotificationStatus;
        if (OptionUtil.NotificationStatus) NotificationController.RegisterAllNotification();
        else NotificationController.CancelAllNotification();
        AccountChoices.RemindersWereSwitched();
        RefreshETCStatus();
    }

    private void RefreshSoundStatus()
    {
        BgmSound.IsOn = IsOn("ON_BGM_SOUND");
        EffectSound.IsOn = IsOn("ON_EFFECT_SOUND");
    }

    private void RefreshETCStatus()
    {
        UIHide.IsOn = IsOn("UIHide");
        PowerSave.IsOn = IsOn("PowerSave");
        Push.IsOn = OptionUtil.NotificationStatus;
    }

    private void SwitchSound(string key)
    {
        Switch(key);
        SoundController.LoadPlayerVolume();
        SoundController.OnSoundSettingChanged?.Invoke();
    }

    private void Switch(string key)
    {
        Crypto.SetInt(key, IsOn(key) ? 0 : 1);
        Crypto.Save();
        RefreshSoundStatus();
        RefreshETCStatus();
    }

    private static bool IsOn(string key) => Crypto.GetBoolByInt(key);
}
