namespace LadleLane.Game;

public sealed partial class MapAreaOpenEffect
{
    /// <summary>Opens the next part of the street. It goes on after its own marker has gone.</summary>
    public async Task Open()
    {
        GameEtcController.isOpeningArea = true;
        try
        {
            foreach (var shine in fxShineObject) shine.SetActive(true);
            SoundController.PlaySfx(eSFX.SFX_StageChange, true);
            await ShinePopup.Show();
            UserData.Info.AreaLevel++;
            GuideMissionUtil.SetValue_UserArea();
            CloudServicesController.LogEvent("UNLOCKED_AREA", "area_id", UserData.Info.AreaLevel);
            CloudServicesController.LogEvent("level_up", "level", UserData.Info.AreaLevel);
            await ShinePopup.Hidden();
            await NewAreaPopup.Show();
            await NewAreaPopup.Hidden();
        }
        finally
        {
            GameEtcController.isOpeningArea = false;
        }
    }
}
