namespace LadleLane.Game;

/// <summary>
/// Whose turn it is to visit. A street seldom has room for all regulars, and if the first ones always came first, the last would never come.
/// </summary>
public static class GuestTurns
{
    /// <summary>Whoever came last stands last.</summary>
    private static readonly List<int> visitors = [];

    /// <summary>Who hasn't been here yet comes first, the newest before all others, and then whoever has stayed away the longest.</summary>
    public static IEnumerable<UCatData> Order =>
        UserData.Cat.GetCatWithType(CatCategory.Customer).AsEnumerable().Reverse().OrderBy(cat => visitors.IndexOf(cat.idx));

    public static void HasCome(int catIdx)
    {
        visitors.Remove(catIdx);
        visitors.Add(catIdx);
    }

    [FreshStart]
    public static void Reset() => visitors.Clear();
}
