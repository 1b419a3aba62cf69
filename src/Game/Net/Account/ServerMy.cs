namespace LadleLane.Game;

/// <summary>What the server has told about this player. None of it is saved: it comes anew with each sign-in.</summary>
public static class ServerMy
{
    public static ServerInfo Info { get; private set; } = new();
    public static ServerShop Shop { get; private set; } = new();
    public static ServerMail Mail { get; private set; } = new();
    public static ServerNotice Notice { get; private set; } = new();

    /// <summary>Whoever listened to the old ones hears nothing more.</summary>
    [FreshStart]
    public static void Init() => (Info, Shop, Mail, Notice) = (new(), new(), new(), new());

    public static void EnterPlayMode() => Init();
}
