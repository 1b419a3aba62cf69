namespace LadleLane.Game;

/// <summary>Stands in until games can be kept in the cloud.</summary>
public static class ServerSaveLoader
{
    public static Task _firstLoadCloudDataFlow() => Task.CompletedTask;
}
