namespace LadleLane.Game;

/// <summary>Stands in until the game can remind players who are away.</summary>
public static class NotificationController
{
    public enum eNotiType { FatCat, CottonCandy, OfflineReward, Fishing, Fountain, Dealer, Offline7Days }

    public static void ScheduledTransferNotification(eNotiType type)
    {
    }
}
