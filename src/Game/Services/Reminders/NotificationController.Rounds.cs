namespace LadleLane.Game;

/// <summary>While the street is open, the schedule is kept up to date and what falls due is posted.</summary>
public sealed partial class NotificationController
{
    private const double FirstRound = 5, BetweenRounds = 60;

    protected override void Start()
    {
        ScheduleEveryMinute().Forget();
        PostWhatIsDue().Forget();
    }

    private async Task ScheduleEveryMinute()
    {
        while (!GameEtcController.isStreetOpen) await Wait.Unscaled(1, Alive);
        await Wait.Unscaled(FirstRound, Alive);
        while (true)
        {
            foreach (var type in posted)
                if (!StaysAsItIs(type)) ScheduledTransferNotification(type);
            await Wait.Unscaled(BetweenRounds, Alive);
        }
    }

    /// <summary>Nothing is scheduled in its last minute, so a round would cancel each timer just before its time.</summary>
    private static bool StaysAsItIs(eNotiType type) =>
        !Device.IsInFront && type is not (eNotiType.OfflineReward or eNotiType.Offline7Days) && Schedule.Has(GetChannelInfo(type).id);

    private async Task PostWhatIsDue()
    {
        while (true)
        {
            await Wait.Real(1, Alive);
            Schedule.PostDue();
        }
    }
}
