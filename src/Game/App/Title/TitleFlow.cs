using R3;

namespace LadleLane.Game;

/// <summary>The way from the title screen into the street.</summary>
public sealed partial class TitleFlow : Behaviour
{
    private const string Music = "Title";

    /// <summary>Where the owner's face is on the title.</summary>
    private static readonly Vector2 face = new(540, 1380);

    private readonly TitleScreen screen = new();
    private Task titleSeen = Task.CompletedTask;
    private bool streetStands;

    /// <summary>The player's data is there, for as long as the game runs.</summary>
    public static bool Initialize { get; private set; }

    [FreshStart]
    public static void Reset() => Initialize = false;

    public void OnClickTou() => DocumentPopup.OpenTerms();

    public void OnClickPrivacy() => DocumentPopup.OpenPrivacy();

    protected override void Awake()
    {
        Iris.Shut();
        Object.Add(screen);
        screen.TermsButton.Clicked += OnClickTou;
        screen.PrivacyButton.Clicked += OnClickPrivacy;
        ListenToTheOutside();
    }

    protected override void Start()
    {
        SoundController.PlayBGM(Music, multiPlay: false);
        Sounds.SetVolume(Music, SoundController.GetBgmVolume() * 0.01f);
        StartTitleFlow().Forget();
        G.Msg.Receive<OnLoadMainComplete>().Subscribe(_ => Leave().Forget()).RegisterTo(Alive);
    }

    private async Task StartTitleFlow()
    {
        IOSController.RequestATT();
        await Trouble.Surely(LoadTables);
        if (CanPlayAlone && !NetworkManager.IsReachable()) await PlayAlone();
        await Trouble.Surely(_initCloudServicesFlow);
        await Trouble.Surely(CheckMaintenance);
        await Trouble.Surely(StartClock);
        await Trouble.Surely(CheckVersion);
        await Trouble.Surely(_agreementFlow);
        await (ServerAPI.IsSet ? GoOnline() : Trouble.Surely(TellWhereProgressLives));
        await Trouble.Surely(OpenSaves);
        await Trouble.Surely(LoadPlayer);
        await Trouble.Surely(OpenStreet);
        if (_complete) await StayInTouch();
    }

    /// <summary>The first pictures of the street take longest, so the view opens after them.</summary>
    private async Task Leave()
    {
        streetStands = true;
        AssetAddressUtil.UnloadScene("Title").AsTask().Forget();
        await Wait.Frames(3);
        await Iris.Open();
    }
}
