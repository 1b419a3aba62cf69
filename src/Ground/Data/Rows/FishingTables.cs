namespace LadleLane.Game;

public sealed class FishInfo
{
    [Key] public int FishId;
    public int Grade;
    public string ResourceName;
    [Picture] public string IconName;
    public int Order;
    public int Score;
    public float WeightNumber;

    public static Table<FishInfo> FromJson(string text) => Converter.Read<FishInfo>(text);
}

public sealed class FishingResearchInfo
{
    [Key] public int Index;
    public int NodeGroup;

    /// <summary>The nodes that open when this one is complete.</summary>
    [RowOf(TableID.FishingResearchInfo)] public int[] NextIndex;

    [AbilityId] public string AbilityId;
    [Picture] public string IconImage;
    public int MaxLevel;

    /// <summary>Minutes for the first level.</summary>
    public int DefaultTime;

    public int AddTime;
    [TextId] public string TitleText;
    [TextId] public string ExplainText;
    public int Value;

    public static Table<FishingResearchInfo> FromJson(string text) => Converter.Read<FishingResearchInfo>(text);
}
