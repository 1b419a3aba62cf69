namespace LadleLane.Game;

/// <summary>The scenes that the game can switch to, by their names.</summary>
public enum Scene { title, main }

public static class SceneUtil
{
    public static async Task SwitchScene(Scene sceneName, LoadSceneMode loadSceneMode = LoadSceneMode.Single)
    {
        GCController.CollectFull();
        SoundController.LoadPlayerVolume();
        if (!Enum.IsDefined(sceneName)) throw new ArgumentOutOfRangeException(nameof(sceneName), sceneName, null);
        if (sceneName == Scene.title) SoundController.StopBGM();
        else SoundController.PlayBGM(GameEtcController.mainBgm, multiPlay: false);
        await AssetAddressUtil.LoadScene(sceneName.ToString(), loadSceneMode);
    }
}
