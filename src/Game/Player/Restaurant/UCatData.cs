namespace LadleLane.Game;

/// <summary>A cat of the restaurant: the owner, a customer, a chef or a server.</summary>
public sealed class UCatData
{
    public int idx { get; set; }
    public bool owner { get; set; }
    public string catType { get; set; } = "";

    /// <summary>The kind of dish that a chef or server works for.</summary>
    public int food_type { get; set; }

    /// <summary>-1 until the owner has been given a first coat.</summary>
    public int shape_id { get; set; }

    public int hat { get; set; }
    public int accessory { get; set; }
}
