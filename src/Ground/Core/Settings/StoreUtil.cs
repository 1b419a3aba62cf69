namespace LadleLane.Game;

public static class StoreUtil
{
    /// <summary>Opens the page of the newest version and quits.</summary>
    public static void GotoAppStore()
    {
        if (ProjectConfig.StorePage != "") Device.OpenAddress(ProjectConfig.StorePage);
        Device.Quit();
    }
}
