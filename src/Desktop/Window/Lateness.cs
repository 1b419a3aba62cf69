namespace LadleLane.Desktop;

/// <summary>Tells a machine that can't keep up from one that stumbles now and then.</summary>
internal sealed class Lateness
{
    /// <summary>Late seconds, less those in which enough frames came.</summary>
    private const int Patience = 4;

    /// <summary>However long a frame takes, it is one stumble: a screen is loaded, or the computer slept.</summary>
    private const double Stumble = 0.1;

    private const double Tolerance = 1.25;

    /// <summary>
    /// For so many seconds after the player's hand has moved, frames count. Later the screen may have gone dark, which holds up those of
    /// any machine; and in less than the patience that can't make it look slow.
    /// </summary>
    private const double Rest = 3;

    private double passed, wished, rested;
    private Vector2 hand;
    private int late;

    public bool IsLasting => late >= Patience;

    /// <summary>Looks at whole seconds, because single frames come a little early or late on any machine.</summary>
    /// <param name="took">Seconds from the frame before to this one.</param>
    /// <param name="wanted">What they should have been.</param>
    /// <param name="pointer">Where the player's hand is now.</param>
    public void Note(double took, double wanted, Vector2 pointer)
    {
        (rested, hand) = (pointer == hand ? rested + took : 0, pointer);
        if (rested > Rest) return;
        passed += Math.Min(took, Stumble);
        wished += wanted;
        if (passed < 1) return;
        late = Math.Max(0, late + (passed > wished * Tolerance ? 1 : -1));
        (passed, wished) = (0, 0);
    }
}
