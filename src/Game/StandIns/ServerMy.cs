namespace LadleLane.Game;

/// <summary>Stands in for the player's account at the server.</summary>
public static class ServerMy
{
    public static ServerInfo Info { get; } = new();
}

public sealed class ServerInfo
{
    /// <summary>Both kinds of Chinese share their effects.</summary>
    public string GetLanguageCodeForEffect() => AccountUtil.Language.StartsWith("zh", StringComparison.Ordinal) ? "zh" : AccountUtil.Language;
}
