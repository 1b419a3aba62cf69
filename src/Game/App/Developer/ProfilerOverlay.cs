/*
 * Draws frame rate, scene counts and memory on a canvas one layer above the store popups. It
 * starts hidden and lets touches through; the developers' tools switch it on, and DevRefresh then
 * renews the figures twice a second.
 */
namespace LadleLane.Game;

/// <summary>The frame's figures, over everything and in nobody's way.</summary>
public sealed class ProfilerOverlay : Canvas
{
    private readonly Label figures = new("figures") { LetterSize = 30, Colour = Tone.Cream, Align = TextAlign.Left };

    public ProfilerOverlay() : base("Profiler", (int)PopupLayer.Store + 1)
    {
        SetActive(false);
        Touchable = false;
        var lines = Add(new Panel("ground", Looks.Pill) { Anchor = Anchor.TopLeft, Size = new Vector2(520, 190) })
            .Add(new Column("lines") { Anchor = Anchor.Fill, Padding = 28, Stretch = true });
        lines.Add(new Label("fps") { LetterSize = 34, Colour = Tone.Of("gold"), Align = TextAlign.Left }).AddBehaviour<FPSDisplay>();
        lines.Add(figures);
        AddBehaviour(new DevRefresh(Show));
    }

    /// <summary>
    /// Shifting by 20 divides bytes by 1,048,576, so 300,000,000 shows as 286. Passing false reads
    /// the heap without forcing a collection.
    /// </summary>
    private void Show() => figures.Text =
        $"{Stage.Models.Count} models, {Stage.Particles.Count} effects, {Wait.Count} waits\n"
        + $"{GC.GetTotalMemory(false) >> 20} MB heap, {GC.CollectionCount(0)} collections";
}
