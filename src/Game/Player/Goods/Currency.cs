namespace LadleLane.Game;

/// <summary>One kind of money: where its amount is kept, and how it is shown.</summary>
/// <param name="Id">Also the id of its item, which has its name and its icon.</param>
/// <param name="Add">Takes away when the amount is below 0. Bait and lucky coins can only be given: their games take them.</param>
public sealed record Currency(string Id, Func<UserInfo, double> Read, Action<UserInfo, double> Add)
{
    /// <summary>Without one it has neither a counter nor a place in the goods guide.</summary>
    public GoodsType? Type { get; init; }

    /// <summary>The ids of the title and the text that explain it.</summary>
    public (string Title, string Content) Guide { get; init; }

    /// <summary>Its counter on the main screen.</summary>
    public HudCounter? Counter { get; init; }

    /// <summary>
    /// What counts as much of it: the more comes, the more icons fly to its counter. Without this a few fly to the bar, as things do.
    /// </summary>
    public Func<Riches>? Riches { get; init; }

    /// <summary>Only one of the small games uses it.</summary>
    public bool IsOfMinigame { get; init; }

    /// <summary>Precious enough to be written out; everything else is shortened.</summary>
    public bool IsWrittenOut { get; init; }

    /// <summary>It may grow beyond all whole numbers.</summary>
    public bool IsBoundless { get; init; }

    /// <summary>The player's log is told of every change.</summary>
    public bool IsLogged { get; init; }

    public double Held => Read(UserData.Info);

    public string? Icon => NItemUtil.GetItemInfo(Id)?.ItemIconImage;
}

/// <param name="IsRare">Not everybody has it, so it shows when there is some.</param>
public sealed record HudCounter(float Width, bool IsRare = false);

public readonly record struct Riches(double VeryHigh, double High, double Medium);
