namespace LadleLane.Game;

/// <summary>The hired cats of one trade, and where in their row the search for a free one begins.</summary>
public sealed class Staff
{
    /// <summary>The player's cats that have been brought to the street.</summary>
    public List<int> Indexes { get; } = [];

    public List<Cat> Cats { get; } = [];

    public int Turn { get; private set; }

    /// <summary>Keeps others from bringing the same cat, unless this try fails.</summary>
    public Taken Claim(int catIdx)
    {
        var taken = new Taken();
        Indexes.Add(catIdx);
        taken.GiveBack(() => Indexes.Remove(catIdx));
        return taken;
    }

    /// <summary>The owner cat when it is free, else the next free hired cat. When nobody is, the row begins anew.</summary>
    public Cat? FindFree(Cat? owner)
    {
        if (owner is { isBusy: false }) return owner;
        for (var i = Turn; i < Cats.Count; i++)
            if (!Cats[i].isBusy) return Cats[i];
        Turn = 0;
        return null;
    }

    /// <summary>Called with whoever got a job. The owner cat is not part of the rotation.</summary>
    public void Advance(Cat worker)
    {
        if (!worker.isOwner) Turn = Turn + 1 < Cats.Count ? Turn + 1 : 0;
    }

    public void SendFreeOnesToRest()
    {
        foreach (var cat in Cats)
            if (!cat.isBusy && cat.gotoWaitArea is null) cat.MoveRandomIdlePos().Forget();
    }
}
