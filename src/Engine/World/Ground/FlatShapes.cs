namespace LadleLane.Engine;

/// <summary>Collects flat pieces that lie on the ground, each layer a hair above the one before.</summary>
internal sealed class FlatShapes
{
    private const float Layer = 0.004f;

    // Scratch space, kept from ground to ground: growing it anew each time would take most of the time.
    private static readonly List<ModelVertex> vertices = [];
    private static readonly List<uint> triangles = [];

    private readonly List<(string Name, uint Colour)> slots = [];
    private Dice dice;

    public FlatShapes(int seed) => dice = new Dice((uint)seed);

    /// <summary>The same ground looks the same every time.</summary>
    public float Roll(float min, float max) => dice.Roll(min, max);

    public T Pick<T>(params ReadOnlySpan<T> some) => some[(int)Roll(0, some.Length - 0.01f)];

    /// <summary>A rectangle about a point; round corners when asked for.</summary>
    public void Slab(Vector2 middle, Vector2 size, float round, string colour, float layer)
    {
        var inner = size / 2 - new Vector2(round);
        var steps = round > 0 ? 3 : 1;
        Fan(middle, steps * 4, colour, layer, i =>
        {
            var corner = i / steps;
            var turn = (i / steps + (steps > 1 ? i % steps / (steps - 1f) : 0)) * MathF.PI / 2;
            var direction = new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
            return inner * direction + new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * round;
        });
    }

    /// <summary>A soft, uneven patch.</summary>
    public void Blob(Vector2 middle, Vector2 size, string colour, float layer)
    {
        var (first, second) = (Roll(0, MathF.Tau), Roll(0, MathF.Tau));
        Fan(middle, 18, colour, layer, i =>
        {
            var turn = i * MathF.Tau / 18;
            var reach = 1 + 0.14f * MathF.Sin(2 * turn + first) + 0.1f * MathF.Sin(3 * turn + second);
            return new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * size / 2 * reach;
        });
    }

    /// <summary>A pointed blade, leaning where it points to.</summary>
    public void Blade(Vector2 foot, Vector2 tip, float width, string colour, float layer)
    {
        var side = Vector2.Normalize(new Vector2(tip.Y - foot.Y, foot.X - tip.X)) * width / 2;
        var middle = (foot + tip) / 2;
        Vector2[] outline = [foot - side, foot + side, tip + side * 0.3f, tip - side * 0.3f];
        Fan(middle, outline.Length, colour, layer, i => outline[i] - middle);
    }

    public Model ToModel(string name)
    {
        var model = new Model { Name = name, Vertices = [.. vertices], Indices = [.. triangles], Slots = [.. slots] };
        vertices.Clear();
        triangles.Clear();
        return model;
    }

    /// <summary>Vertices go round from x towards z.</summary>
    private void Fan(Vector2 middle, int count, string colour, float layer, Func<int, Vector2> corner)
    {
        var (first, slot, height) = ((uint)vertices.Count, SlotOf(colour), layer * Layer);
        AddVertex(middle, slot, height);
        for (var i = 0; i < count; i++) AddVertex(middle + corner(i), slot, height);
        for (uint i = 0; i < count; i++) triangles.AddRange([first, first + 1 + (i + 1) % (uint)count, first + 1 + i]);
    }

    private static void AddVertex(Vector2 place, byte slot, float height) => vertices.Add(new ModelVertex
    {
        Position = new Vector3(place.X, height, place.Y),
        Normal = Vector3.UnitY,
        Slot = slot,
        Weight0 = 1,
    });

    private byte SlotOf(string colour)
    {
        for (byte i = 0; i < slots.Count; i++)
            if (slots[i].Name == colour) return i;
        slots.Add((colour, NamedColours.Of(colour)));
        return (byte)(slots.Count - 1);
    }
}
