namespace LadleLane.Game;

/// <summary>One grant, or with a negative count one cost.</summary>
public class RewardData
{
    public RewardData()
    {
    }

    public RewardData(LogData.ItemId item, double count, int level) : this(item.ToString(), count, level)
    {
    }

    public RewardData(string itemId, double itemCount, int itemLevel = 0)
    {
        ItemId = itemId;
        ItemCount = itemCount;
        ItemLevel = itemLevel;
    }

    public string ItemId { get; set; } = "";
    public double ItemCount { get; set; }
    public int ItemLevel { get; set; }
}
