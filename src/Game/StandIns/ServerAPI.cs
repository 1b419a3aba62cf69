namespace LadleLane.Game;

/// <summary>Stands in until a server can be set.</summary>
public static class ServerAPI
{
    public static bool IsSet => false;
}
