namespace LadleLane.Game;

/// <summary>The first thing that the game shows. Stands in for splash and title: it goes straight into the street.</summary>
public static class SplashScene
{
    public static void Open() => EnterStreet().Forget();

    private static async Task EnterStreet()
    {
        await TableDataManager.LoadAllAsync();
        FontUtil.Initialize();
        await TimeUtil.Initialize();
        await ServerEncryptController.SetServerEncrypt();
        UserData.InitAllUserBase();
        await UserData.LoadAll();
        Scenes.Open(Assets.Load<SceneTemplate>("Main")!.Root.Create());
    }
}
