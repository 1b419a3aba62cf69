using System.Globalization;

namespace LadleLane.Game;

/// <summary>The tree of scene objects as it is now. A press on a line folds it in or out, and tells what the object carries.</summary>
public sealed class RuntimeInspector : Canvas, IScrollCells
{
    private readonly HashSet<SceneObject> unfolded = [];
    private readonly ScrollList list = new("tree") { Anchor = Anchor.Fill, Size = new Vector2(-50, -170), Offset = new Vector2(0, -60) };
    private readonly Label details = new("details")
    {
        Anchor = Anchor.FillBottom,
        Size = new Vector2(-50, 120),
        Offset = new Vector2(0, -16),
        LetterSize = 28,
        Colour = Tone.Of("gold"),
        Align = TextAlign.Left,
    };

    private List<(SceneObject Thing, int Depth)> lines = [];

    /// <summary>Under the popups, so that the one which switches it off stays within reach.</summary>
    public RuntimeInspector() : base("Inspector", (int)PopupLayer.Screen - 1)
    {
        SetActive(false);
        var ground = Add(new Panel("ground", Looks.Pill) { Anchor = Anchor.BottomLeft, Size = new Vector2(760, 1000) });
        ground.Add(list).Cells = this;
        ground.Add(details);
        AddBehaviour(new DevRefresh(Gather));
    }

    int IScrollCells.Count => lines.Count;

    float IScrollCells.SizeOf(int index) => 52;

    Widget IScrollCells.Show(ScrollList from, int index)
    {
        var (thing, depth) = lines[index];
        var row = from.Take(() => new TreeRow(Choose));
        row.Show(thing, depth, thing.Children.Count == 0 ? "·" : unfolded.Contains(thing) ? "-" : "+");
        return row;
    }

    private void Gather()
    {
        unfolded.RemoveWhere(thing => thing.IsDestroyed);
        var now = Scenes.Roots.SelectMany(root => Branch(root, 0)).ToList();
        if (now.SequenceEqual(lines)) return;
        lines = now;
        list.Refresh();
    }

    private IEnumerable<(SceneObject, int)> Branch(SceneObject thing, int depth) =>
        unfolded.Contains(thing) ? [(thing, depth), .. thing.Children.SelectMany(child => Branch(child, depth + 1))] : [(thing, depth)];

    private void Choose(SceneObject thing)
    {
        if (!unfolded.Remove(thing)) unfolded.Add(thing);
        var behaviours = thing.GetAll<Behaviour>().Where(one => one.Object == thing).Select(one => one.GetType().Name);
        var place = thing.Position.ToString("0.##", CultureInfo.InvariantCulture);
        details.Text = DevWidgets.Plain($"{thing.Name} at {place}\n{string.Join(", ", behaviours)}");
        Gather();
    }

    private sealed class TreeRow : Button
    {
        private readonly Label text = new("text") { Anchor = Anchor.Left, LetterSize = 30, Colour = Tone.Cream, Wraps = false };
        private SceneObject? shown;

        public TreeRow(Action<SceneObject> choose)
        {
            Sinks = false;
            Add(text);
            Clicked += () => choose(shown!);
        }

        public void Show(SceneObject thing, int depth, string mark)
        {
            shown = thing;
            Name = "row " + thing.Name;
            text.Text = DevWidgets.Plain($"{mark} {thing.Name}");
            text.Offset = new Vector2(depth * 28, 0);
            text.Alpha = thing.IsActive ? 1 : 0.5f;
        }
    }
}
