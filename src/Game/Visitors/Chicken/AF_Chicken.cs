namespace LadleLane.Game;

/// <summary>The hen: she scratches about and lays eggs, a day's worth at most.</summary>
public sealed class AF_Chicken : AnimalFriendBase
{
    public const int MaxEggCount = 5;
    public const string ReceivedToday = "egg_receive";

    private const int RestSeconds = 600;

    private int maxEggReceiveCount;

    public required ObjectTemplate egg;

    /// <summary>What lies on the street, from all hens together.</summary>
    public static int EggCount => AnimalFriendController.Instance?.Object.Children.Count(IsEgg) ?? 0;

    protected override void Start()
    {
        base.Start();
        maxEggReceiveCount = DefaultUtil.GetDefaultIntValue("egg_day_limit", 0);
        Visits.Forever(_DropEgg, Alive).Forget();
    }

    protected override async Task MoveFSM()
    {
        await MoveRandom("Walk");
        await Perform("Idle", 7);
    }

    private static bool IsEgg(SceneObject thing) => thing.Get<AF_ChickEgg>() is not null;

    private async Task _DropEgg()
    {
        await Wait.Unscaled(Chance.Range(5f, 10f), Alive);
        if (!IsRunning || EggCount >= MaxEggCount) return;
        if (UserData.Info.GetDailyContentsCount(ReceivedToday) >= maxEggReceiveCount) await Wait.Unscaled(RestSeconds, Alive);
        else Pool.Spawn(egg, AnimalFriendController.Instance?.Object, Object.Position).Get<AF_ChickEgg>()!.Init();
    }
}
