namespace LadleLane.Tests;

/// <summary>A player, a data folder and a server.</summary>
public abstract class Online : IDisposable
{
    private readonly List<DirectoryInfo> folders = [];

    protected Online()
    {
        NewFolder();
        Device.Quit = () => HasQuit = true;
    }

    private protected GameServer Server { get; } = new();

    protected string Folder => folders[^1].FullName;

    protected bool HasQuit { get; private set; }

    protected static string? Message =>
        Popups.IsUp("Ok") ? Popups.Get("Ok")!.Below().OfType<Label>().First(label => label.Name == "description").Text : null;

    protected static string? Toast => Popups.IsUp("Message") ? Popups.Get("Message")!.Below().OfType<Label>().First().Text : null;

    public void Dispose()
    {
        TestGame.Start();
        Server.Dispose();
        foreach (var folder in folders) folder.Delete(true);
        GC.SuppressFinalize(this);
    }

    protected static string Text(string id) => TextUtil.GetLocalizingText(id);

    protected void NewFolder() => folders.Add(Directory.CreateTempSubdirectory());

    protected void SetAddress()
    {
        ProjectConfig.Instance.serverUrl = Server.Address;
        ProjectConfig.Instance.serverPassphrase = GameServer.Passphrase;
        ProjectConfig.Instance.deviceId = "dev-1";
    }

    /// <summary>Tables and a player, but no street.</summary>
    protected void Load()
    {
        Street.Load(Folder);
        SetAddress();
    }

    protected void StartAtTitle(bool withServer = true, bool taught = true)
    {
        TestGame.Start(dataFolder: Folder);
        TestGame.OpenAssets();
        if (taught) Taught.UpTo(Taught.All).Forget();
        if (withServer) SetAddress();
        AccountUtil.Settle(ServerAPI.IsSet);
        Crypto.SetInt("Agreement", 1);
        G.Initialize();
        SplashScene.Open("Title");
    }

    protected void Enter(bool withServer = true)
    {
        StartAtTitle(withServer);
        if (!withServer) Press("Ok/okBtn");
        else if (Crypto.GetString(ServerInfo.TokenKey) == "") SignInAsGuest();
        Until(() => GameController.Initialize);
    }

    protected static void SignInAsGuest()
    {
        Press("LoginPannel/GuestLoginBtn");
        Press("YesorNo/yesBtn");
    }

    protected static void Press(string path)
    {
        Until(() => Screens.FindPressable(path, out _, out _) is not null, 20);
        Street.Run(0.3);
        Finger.Press(path);
        Street.Run(0.3);
    }

    protected static void Until(Func<bool> holds, double seconds = 40) =>
        Assert.True(Street.RunUntil(holds, seconds), string.Join('\n', Log.Recent().TakeLast(15)));

    /// <summary>For what other threads do, in their own time.</summary>
    protected static void Patiently(Func<bool> holds)
    {
        for (var tries = 0; tries < 6000 && !holds(); tries++)
        {
            Street.Run(Street.Frame);
            Thread.Sleep(5);
        }
        Assert.True(holds(), string.Join('\n', Log.Recent().TakeLast(15)));
    }

    protected static T Done<T>(Task<T> call)
    {
        Until(() => call.IsCompleted);
        return call.GetAwaiter().GetResult();
    }

    protected static void OpenOptions(string tab)
    {
        Press("HUD/OptionButton");
        Press($"Options Popup/{tab}");
    }
}
