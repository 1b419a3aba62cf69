namespace LadleLane.Game;

/// <summary>What a play is like. Each table has stages, and the number of plays so far chooses one.</summary>
public static partial class RamemMiniGameUtil
{
    public static float GetPlayTime() => StageOf(TableDataManager.dicRamenPlayTime, row => row.StageCount).Max(row => row.Playtime);

    /// <summary>How many dishes a guest orders.</summary>
    public static int OrderCount()
    {
        var count = Draw(StageOf(TableDataManager.dicRamenOrderCount, row => row.StageCount), row => row.Rate)?.OrderValue ?? 1;
        CDebug.Log("Ramen Minigame OrderCount : " + count);
        return count;
    }

    /// <param name="menu">What can be cooked in this play.</param>
    public static RamenMiniGameFoodType GetOrderTypeEnum(List<int> menu)
    {
        var offered = StageOf(TableDataManager.dicRamenOrderType, row => row.StageCount).FindAll(row => menu.Contains(row.OrderType));
        var order = Draw(offered, row => row.Rate)?.OrderType ?? 0;
        CDebug.Log("Ramen Minigame OrderValue : " + order);
        var dish = new RamenMiniGameFood((RamenMiniGameFoodType)order);
        return dish.IsServed ? dish.Type : RamenMiniGameFoodType.NONE;
    }

    public static float GetGuestRespawnWaitingTime()
    {
        var seconds = Draw(StageOf(TableDataManager.dicRamenEnterTerm, row => row.StageCount), row => row.Rate)?.TimeValue ?? 1;
        CDebug.Log("Ramen Minigame WaitingTime : " + seconds);
        return seconds;
    }

    public static float GetComboRate(int comboCount) =>
        TableDataManager.dicRamenCombo.TryGetValue(comboCount.ToLookUpString(), out var row) ? row.Mult : 1;

    /// <summary>The first row whose running sum reaches the roll, so a roll of 0 picks the first row whatever it weighs.</summary>
    internal static T? RowAt<T>(List<T> rows, Func<T, int> rate, int roll) where T : class =>
        WeightedDraw.At(rows, row => rate(row), roll);

    private static T? Draw<T>(List<T> rows, Func<T, int> rate) where T : class
    {
        var total = rows.Sum(rate);
        var roll = Chance.Range(0, total);
        CDebug.Log("Ramen TotalWeight  : " + total);
        CDebug.Log("Ramen randomNumber  : " + roll);
        return RowAt(rows, rate, roll);
    }

    /// <summary>No rows while every stage is still to come.</summary>
    private static List<T> StageOf<T>(Table<T> table, Func<T, int> from) where T : class =>
        table.Values.Where(row => from(row) <= UserData.Info.ramenMiniGamePlayCount).GroupBy(from).MaxBy(stage => stage.Key)?.ToList() ?? [];
}
