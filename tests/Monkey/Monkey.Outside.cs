namespace LadleLane.Tests;

/// <summary>What goes wrong outside the game: with the store, the server and the line to it.</summary>
internal sealed partial class Monkey
{
    /// <summary>What the log rightly says of such troubles. Anything else in it is still a fault.</summary>
    public static readonly string[] Excuses =
    [
        "The store did not start", "The cloud has not taken the save", "A setting goes to the server at the next start",
        "The account keeps its setting",
        "The server has not withdrawn", "The sign-in failed", "Warning: Failed Receive", "The server is not there",
        "The server's time is not taken",
        nameof(AsyncHTTPException), nameof(ServerRequestFailedException),
    ];

    /// <summary>None cuts the connection.</summary>
    private static readonly (int Status, string Body)?[] badAnswers =
    [
        null, null, (500, ""), (200, "no cipher"), (200, GameServer.Seal("""{"code":200}""")),
        (200, GameServer.Seal("""{"code":400,"hasError":true,"message":"Not now"}""")),
        (200, GameServer.Seal("""{"code":603,"exitSignal":true}""")),
    ];

    /// <summary>Store, server and line work again.</summary>
    public void MendTheOutside()
    {
        game.Server?.Instead.Clear();
        NetworkManager.IsReachable = () => true;
        if (GameController.Initialize) game.Do("store works");
    }

    private void TroubleTheOutside()
    {
        if (game.Server is null) TroubleTheStore();
        else OneOf<Action>([TroubleTheStore, SpoilAnswers, SpoilAnswers, PullTheCable, CutTheChannel])();
    }

    private void TroubleTheStore()
    {
        if (GameController.Initialize) Do($"store {OneOf(["unreachable", "fails", "late 2", "late 40", "works", "works"])}");
    }

    private void SpoilAnswers()
    {
        var answer = OneOf(badAnswers);
        var times = OneOf([1, 3, 7, 14]);
        Note($"{times} answers like number {Array.IndexOf(badAnswers, answer)}");
        for (; times > 0; times--) game.Server!.Next(GameServer.AnyCall, () => Task.FromResult(answer));
    }

    private void CutTheChannel()
    {
        Note("the channel is cut");
        game.Server!.CutChannel();
    }

    private void PullTheCable()
    {
        var seconds = OneOf([0.5, 3, 8, 20]);
        Note($"no network for {seconds} s");
        var back = game.Played + seconds;
        NetworkManager.IsReachable = () => game.Played > back;
    }

    /// <summary>Chance alone would seldom get as far as the store's answer, or the server's.</summary>
    private void RunAnErrand()
    {
        string[] store = ["ShopPopupButton", "Shop Popup/GEM", "gem_monthly/pruchaseBtn", "Store Sheet/buyBtn"];
        string[] film = ["BlessButton", $"bless {random.Next(1, 4)}/actionButton", "Cat Cinema/closeBtn", "YesorNo/yesBtn"];
        string[] cloud = ["HUD/OptionButton", "Options Popup/accountTab", "goSaveBtn"];
        foreach (var button in OneOf(game.Server is null ? [store, film] : (string[][])[store, film, cloud]))
        {
            if (random.Next(3) == 0) TroubleTheOutside();
            if (!game.RunUntil(() => Screens.FindPressable(button) is not null, 2)) continue;
            Do($"press {button}");
            game.Run(0.4 + OneOf(pauses));
        }
    }

    private void Do(string line)
    {
        Note(line);
        game.Do(line);
    }
}
