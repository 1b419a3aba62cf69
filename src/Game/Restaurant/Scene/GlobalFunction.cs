namespace LadleLane.Game;

/// <summary>One thing that a weighted roll can give.</summary>
public sealed record CommonRoll(string Name, int Chance);

public static class GlobalFunction
{
    public static void AddRoll(List<CommonRoll> rollList, string name, int chance) => rollList.Add(new CommonRoll(name, chance));

    /// <summary>Each entry as often as its weight says; none when all weigh nothing.</summary>
    public static CommonRoll? Roll(List<CommonRoll> rollList)
    {
        var drawn = Chance.Range(0, rollList.Sum(roll => roll.Chance));
        var sum = 0;
        return rollList.Find(roll => drawn < (sum += roll.Chance));
    }
}
