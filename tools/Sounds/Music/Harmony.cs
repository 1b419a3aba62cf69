namespace LadleLane.Tools.Sounds;

/// <summary>A chord as it sounds from a step on.</summary>
/// <param name="Root">In the bass.</param>
/// <param name="Notes">Above it, from the low one up.</param>
internal sealed record Harmony(int At, int Root, int[] Notes)
{
    /// <summary>In the bass: narrow if the chord's own is, and the octave where a fifth would rub, as over C with E below.</summary>
    public int Fifth => Root + (Has(6) ? 6 : Has(8) ? 12 : 7) - (Root > 48 ? 12 : 0);

    private bool Has(int above) => Array.Exists(Notes, note => (note - Root + 24) % 12 == above);
}
