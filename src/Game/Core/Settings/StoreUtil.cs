namespace LadleLane.Game;

public static class StoreUtil
{
    /// <summary>Shows the player where the newest version is, and makes room for it.</summary>
    public static void GotoAppStore()
    {
        if (ProjectConfig.StorePage != "") Device.OpenAddress(ProjectConfig.StorePage);
        Device.Quit();
    }
}
