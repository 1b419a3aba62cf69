namespace LadleLane.Game;

public enum Permission { NotHere, NotAsked, Denied, Allowed }

/// <summary>What the system lets the game do.</summary>
public interface IPermissions
{
    const string Notifications = "android.permission.POST_NOTIFICATIONS";

    Permission Of(string name);

    /// <summary>The system asks the player, over whatever the game shows.</summary>
    void Request(string name);

    /// <summary>False where the system has no page for the game's notifications.</summary>
    bool OpenSettings();
}

public sealed class NoPermissions : IPermissions
{
    public Permission Of(string name) => Permission.NotHere;

    public void Request(string name) { }

    public bool OpenSettings() => false;
}
