namespace LadleLane.Game;

public static partial class SeqExtension
{
    /// <summary>In place; every order is equally likely.</summary>
    public static List<T> ShuffleEx<T>(this List<T> self)
    {
        for (var i = self.Count - 1; i > 0; i--) Swap(self, i, Chance.Range(0, i + 1));
        return self;
    }

    /// <summary>In place, by as many random exchanges; -1 means one less than there are elements.</summary>
    public static T[] ShuffleEx<T>(this T[] self, int shuffleCount = -1) => Exchange(self, shuffleCount, Chance.Range);

    /// <summary>The same seed gives the same order.</summary>
    public static List<T> ShuffleWithSeedEx<T>(this List<T> self, int randomSeed, int shuffleCount = -1) =>
        Exchange(self, shuffleCount, new Random(randomSeed).Next);

    public static T? PickRandomEx<T>(this List<T> self) => self.Count == 0 ? default : self[Chance.Range(0, self.Count)];

    /// <summary>Adds as many to the result, each drawn from all.</summary>
    public static void PickRandomEx<T>(this List<T> source, int pickCount, List<T> result)
    {
        if (source.Count == 0) return;
        for (var i = 0; i < pickCount; i++) result.Add(source[Chance.Range(0, source.Count)]);
    }

    public static T? PickRandomEx<T>(this IEnumerable<T> self)
    {
        var count = self.Count();
        return count == 0 ? default : self.ElementAt(Chance.Range(0, count));
    }

    private static TList Exchange<TList>(TList list, int times, Func<int, int, int> draw) where TList : System.Collections.IList
    {
        for (var i = times == -1 ? list.Count - 1 : times; i > 0; i--)
        {
            var (a, b) = (draw(0, list.Count), draw(0, list.Count));
            (list[a], list[b]) = (list[b], list[a]);
        }
        return list;
    }

    private static void Swap<T>(List<T> list, int a, int b) => (list[a], list[b]) = (list[b], list[a]);
}
