namespace LadleLane.Game;

public sealed class RamenDefault
{
    [Key] public string Id;
    public string[] Data;

    public static Table<RamenDefault> FromJson(string text) => Converter.Read<RamenDefault>(text);
}

public sealed class RamenCombo
{
    [Key] public int ComboNo;
    public float Mult;

    public static Table<RamenCombo> FromJson(string text) => Converter.Read<RamenCombo>(text);
}

public sealed class RamenEnterTerm
{
    [Key, Optional] public int EnterNo;
    [Optional] public int StageCount;
    [Optional] public int TimeValue;
    [Optional] public int Rate;

    public static Table<RamenEnterTerm> FromJson(string text) => Converter.Read<RamenEnterTerm>(text);
}

public sealed class RamenOrderCount
{
    [Key, Optional] public int OrderNo;
    [Optional] public int StageCount;
    [Optional] public int OrderValue;
    [Optional] public int Rate;

    public static Table<RamenOrderCount> FromJson(string text) => Converter.Read<RamenOrderCount>(text);
}

public sealed class RamenOrderType
{
    [Key, Optional] public int OrderTypeNo;
    [Optional] public int StageCount;
    [Optional] public int OrderType;
    [Optional] public int Rate;

    public static Table<RamenOrderType> FromJson(string text) => Converter.Read<RamenOrderType>(text);
}

public sealed class RamenPlayTime
{
    [Key] public int StageCount;
    public int Playtime;

    public static Table<RamenPlayTime> FromJson(string text) => Converter.Read<RamenPlayTime>(text);
}
