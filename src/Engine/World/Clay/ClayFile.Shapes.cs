namespace LadleLane.Engine;

public sealed partial class ClayFile
{
    private void Shape(ClayLine line)
    {
        if (line.Has("large") && form != ClayForm.Large) return;
        var use = line.Word(0) switch { "paint" => ClayUse.Paint, "draw" => ClayUse.Draw, _ => ClayUse.Clay };
        if (use != ClayUse.Clay && part.Shapes.Count == 0) throw new FormatException("this part has no clay yet to take the colour");
        var first = use == ClayUse.Clay ? 0 : 1;
        var (slot, kind) = (line.Word(first), Enum.Parse<ClayKind>(line.Word(first + 1), true));
        var numbers = line.Numbers.ToArray();
        var sizes = Sizes(kind, numbers);
        var shape = new ClayShape
        {
            Kind = kind,
            Slot = Slot(slot),
            Numbers = Curved(kind, sizes, line),
            Bone = bone,
            Use = use,
            Layer = line.Number("layer", 1),
            Sunk = line.Number("sunk", 0),
            Place = Foot(kind, numbers) * line.Turn() * Matrix4x4.CreateTranslation(line.Point()),
            Round = line.Number("round", 0.02f),
            Melt = MathF.Max(line.Number("melt", 0.05f), 1e-4f),
            Sides = Sides(line.Number("sides", 10), Radius(kind, sizes)),
            Top = line.Number("top", 1),
        };
        foreach (var copy in Copies(line)) Add(shape, copy, line.Has("mirror"));
    }

    /// <summary>A limb's joints count from its first one; a single radius makes a round ball.</summary>
    private static float[] Sizes(ClayKind kind, float[] numbers)
    {
        if (kind == ClayKind.Ball && numbers.Length == 4) return [numbers[3], numbers[3], numbers[3]];
        if (kind != ClayKind.Limb) return numbers[3..];
        return [.. numbers.Select((number, i) => i % 4 == 3 ? number : number - numbers[i % 4])];
    }

    /// <summary>"curve=2" leads a limb or an outline smoothly through its points, in two pieces from each to the next.</summary>
    private float[] Curved(ClayKind kind, float[] sizes, ClayLine line)
    {
        var steps = (int)MathF.Round(line.Number("curve", 0) * Detail);
        return steps < 2 ? sizes : kind switch
        {
            ClayKind.Limb => ClayCurve.Through(sizes, 4, steps, closed: false),
            ClayKind.Turned => ClayCurve.Through(sizes, 2, steps, closed: false),
            ClayKind.Slab => [sizes[0], .. ClayCurve.Through(sizes[1..], 2, steps, closed: true)],
            _ => sizes,
        };
    }

    /// <summary>Boxes stand on the point they are given, everything else has it in its middle.</summary>
    private static Matrix4x4 Foot(ClayKind kind, float[] numbers) =>
        kind == ClayKind.Box ? Matrix4x4.CreateTranslation(0, numbers[4] / 2, 0) : Matrix4x4.Identity;

    /// <summary>"repeat=5,0.2,0,0" sets five in a row, "ring=6" six round the middle of the frame.</summary>
    private static IEnumerable<Matrix4x4> Copies(ClayLine line)
    {
        var row = line.List("repeat");
        for (var i = 0; i < (row.Length == 4 ? row[0] : 1); i++)
            for (var turn = 0; turn < line.Number("ring", 1); turn++)
                yield return (i == 0 ? Matrix4x4.Identity : Matrix4x4.CreateTranslation(new Vector3(row[1], row[2], row[3]) * i))
                    * Matrix4x4.CreateRotationY(MathF.Tau * turn / line.Number("ring", 1));
    }

    private void Add(ClayShape shape, Matrix4x4 copy, bool mirrored)
    {
        part.Shapes.Add(shape with { Place = shape.Place * copy * frame });
        if (!mirrored) return;
        part.Shapes.Add(shape with
        {
            Place = shape.Place * copy * Matrix4x4.CreateScale(-1, 1, 1) * frame,
            Slot = OtherSide(shape.Slot),
            Bone = bones.Count == 0 ? 0 : BoneCalled(OtherSide(bones[shape.Bone].Name)),
        });
    }

    private static string OtherSide(string name) => name.Replace("left", "right").Replace("Left", "Right");

    private Model Build(string name)
    {
        var slots = parts.SelectMany(one => one.Shapes).Select(shape => shape.Slot).Distinct()
            .Select((slot, index) => (slot, index)).ToDictionary(pair => pair.slot, pair => (byte)pair.index);
        var (vertices, indices) = (new List<ModelVertex>(), new List<uint>());
        foreach (var one in parts) one.Build(slots, vertices, indices);
        var firstDrawn = vertices.Count;
        var drawings = parts.SelectMany(one => one.Draw(slots, vertices, indices)).ToArray();
        return new()
        {
            Name = name,
            DecalVertices = vertices.Count - firstDrawn,
            Drawings = new ClayLayers(vertices, indices).Part(drawings),
            Small = form == ClayForm.Usual ? ReadSmall(name, indices.Count) : null,
            Large = form == ClayForm.Usual && detail.Picture > 0 ? Read(name, textOf, ClayForm.Large) : null,
            Vertices = [.. vertices],
            Indices = [.. indices],
            Bones = [.. bones],
            Slots = [.. slots.Keys.Select(slot => (slot, ColourOf(slot, name)))],
        };
    }

    private uint ColourOf(string slot, string name)
    {
        if (colours.TryGetValue(slot, out var own)) return own;
        return NamedColours.Has(slot) ? NamedColours.Of(slot) : throw new InvalidDataException($"{name}.clay: there is no colour '{slot}'");
    }
}
