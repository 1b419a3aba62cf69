using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Lays out the nodes, one row for each of their groups, and draws the lines between them.</summary>
public sealed class ResearchTree : Widget
{
    private const float Width = 900, Height = 1000, LineWidth = 16;

    public ResearchTree() : base("tree")
    {
        Size = new Vector2(Width, Height);
        var rows = FishingUtil.Nodes.GroupBy(node => node.NodeGroup).OrderBy(row => row.Key).ToArray();
        foreach (var (y, row) in rows.Index())
            foreach (var (x, node) in row.Index())
            {
                var place = new Vector2((x + 0.5f) / row.Count(), (y + 0.5f) / rows.Length) - new Vector2(0.5f);
                Slots.Add(Add(new FishingResearchSlot(node) { Offset = place * Size }));
            }
    }

    public List<FishingResearchSlot> Slots { get; } = [];

    public void Refresh(int chosen)
    {
        foreach (var slot in Slots) slot.Init(slot.id == chosen);
        Repaint();
    }

    protected override SKRect PaintArea => Rect;

    protected override void Paint(SKCanvas canvas, float opacity)
    {
        foreach (var parent in Slots)
        {
            var line = Paints.Line(Tone.Of(FishingUtil.IsMastered(parent.Node) ? "leaf" : "straw"), LineWidth, opacity);
            foreach (var child in Slots.Where(slot => parent.Node.NextIndex.Contains(slot.id)))
                canvas.DrawLine(parent.LocalPosition.X, parent.LocalPosition.Y, child.LocalPosition.X, child.LocalPosition.Y, line);
        }
    }
}
