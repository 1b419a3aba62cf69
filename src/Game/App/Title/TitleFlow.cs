using R3;

namespace LadleLane.Game;

/// <summary>From the title screen into the street.</summary>
public sealed partial class TitleFlow : Behaviour
{
    /// <summary>The player's data is there, for as long as the game runs.</summary>
    public static bool Initialize { get; private set; }

    public static void Reset() => Initialize = false;

    protected override void Start()
    {
        StartTitleFlow().Forget();
        G.Msg.Receive<OnLoadMainComplete>().Subscribe(_ => AssetAddressUtil.UnloadScene("Title").AsTask().Forget()).RegisterTo(Alive);
    }

    private async Task StartTitleFlow()
    {
        await TableDataManager.LoadAllAsync();
        FontUtil.Initialize();
        await TimeUtil.Initialize();
        await ServerEncryptController.SetServerEncrypt();
        UserData.InitAllUserBase();
        await UserData.LoadAll();
        Initialize = true;
        await AssetAddressUtil.LoadScene("Main", LoadSceneMode.Additive);
    }
}
