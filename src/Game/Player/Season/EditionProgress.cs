namespace LadleLane.Game;

/// <summary>What a player had reached in an edition of an event when another took its place.</summary>
public sealed class EditionProgress
{
    public int level { get; set; }
    public int exp { get; set; }
    public Dictionary<string, int> counters { get; set; } = [];
    public List<int> claimedSteps { get; set; } = [];
    public int days { get; set; }
    public List<string> claimedDays { get; set; } = [];
}
