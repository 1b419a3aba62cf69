namespace LadleLane.Game;

/// <summary>What the service notes by itself.</summary>
[Flags]
public enum AutomaticEvents { Start = 1, End = 2, Crash = 16, Install = 32 }

/// <summary>Keeps a profile of each player.</summary>
public interface IUserAnalytics
{
    void Start(string appId, string receiver, AutomaticEvents automatic);

    void Login(string account, string appId);

    void Logout();

    void Track(string name);

    void SetProperties(IReadOnlyDictionary<string, object> properties);

    /// <summary>Sends what still waits.</summary>
    void Flush();
}

/// <summary>Nothing leaves the computer: it all stands in the game's log.</summary>
public sealed class AnalyticsLog : IUserAnalytics
{
    /// <summary>The server takes it as proof of who plays, and logs are passed around.</summary>
    private const string Secret = "device_id";

    public void Start(string appId, string receiver, AutomaticEvents automatic) { }

    public void Login(string account, string appId) => CloudServicesController.LogEvent("user_login", "account", account);

    public void Logout() => CloudServicesController.LogEvent("user_logout");

    public void Track(string name) => CloudServicesController.LogEvent(name);

    public void SetProperties(IReadOnlyDictionary<string, object> properties)
    {
        var harmless = properties.Where(one => one.Key != Secret).Select(one => (one.Key, one.Value));
        CloudServicesController.LogEvent("user_profile", [.. harmless]);
    }

    public void Flush() { }
}
