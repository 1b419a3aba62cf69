namespace LadleLane.Game;

public static partial class AnimalFriendUtil
{
    public static ChickEgg? GetRandomChickEgg() => WeightedDraw.Pick(TableDataManager.dicChickEgg.Values, egg => egg.Probability);
}
