namespace LadleLane.Game;

/// <summary>Draws a row as often as its weight says.</summary>
public static class WeightedDraw
{
    /// <summary>None when there are no rows.</summary>
    public static T? Pick<T>(IEnumerable<T> rows, Func<T, float> weight) where T : class =>
        At(rows, weight, Chance.Range(0f, rows.Sum(weight)));

    /// <summary>
    /// The first row whose running sum reaches the roll. Rounding can leave the whole sum a little below the highest
    /// rolls: they are the last row's.
    /// </summary>
    public static T? At<T>(IEnumerable<T> rows, Func<T, float> weight, float roll) where T : class
    {
        var sum = 0f;
        return rows.FirstOrDefault(row => (sum += weight(row)) >= roll) ?? rows.LastOrDefault(row => weight(row) > 0);
    }
}
