namespace LadleLane.Game;

/// <summary>
/// Whose turn it is to visit. A street seldom has room for all regulars, and if the first ones always came first, the last would never come.
/// </summary>
public static class GuestTurns
{
    /// <summary>Whoever came last stands last.</summary>
    private static readonly List<int> turns = [];

    /// <summary>A new regular comes at once, and then whoever has stayed away the longest. Each start of the game mixes them anew.</summary>
    public static IEnumerable<UCatData> Order
    {
        get
        {
            var guests = UserData.Cat.GetCatWithType(CatCategory.Customer);
            if (turns.Count == 0) turns.AddRange(guests.Select(guest => guest.idx).ToList().ShuffleEx());
            return guests.OrderBy(guest => turns.IndexOf(guest.idx));
        }
    }

    public static void HasCome(int catIdx)
    {
        turns.Remove(catIdx);
        turns.Add(catIdx);
    }

    [FreshStart]
    public static void Reset() => turns.Clear();
}
