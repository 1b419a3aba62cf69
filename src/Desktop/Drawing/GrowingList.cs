namespace LadleLane.Desktop;

/// <summary>A list that is filled anew in every frame and hands out its memory to be written to directly.</summary>
internal sealed class GrowingList<T>(int capacity) where T : unmanaged
{
    private T[] items = new T[capacity];

    public int Count { get; private set; }

    public ReadOnlySpan<T> All => items.AsSpan(0, Count);

    public void Clear() => Count = 0;

    /// <summary>The next places, to be filled by the caller.</summary>
    public Span<T> Take(int count)
    {
        if (Count + count > items.Length) Array.Resize(ref items, items.Length * 3 / 2 + count);
        Count += count;
        return items.AsSpan(Count - count, count);
    }

    /// <summary>Gives back the last places, when fewer were needed.</summary>
    public void Return(int count) => Count -= count;
}
