namespace LadleLane.Game;

/// <summary>A part that is one list of records and nothing else.</summary>
public abstract class UserList<T> : UserBase where T : class
{
    protected List<T> Records { get; set; } = [];

    public override string ToString() => SaveJson.Write(Records);

    public override Action Read(string text)
    {
        var read = SaveJson.ReadList<T>(text);
        return () =>
        {
            Records = read;
            OnReplaced();
        };
    }

    protected override void InitData() => Records = [];

    /// <summary>Other records are in place, from a save or from an import: whoever keeps an index builds it anew.</summary>
    protected virtual void OnReplaced()
    {
    }
}
