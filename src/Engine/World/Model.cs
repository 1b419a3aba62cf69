namespace LadleLane.Engine;

/// <summary>A clay model as it is drawn: one surface whose vertices name a colour slot and the bones that carry them.</summary>
public sealed class Model
{
    private WeakReference<Model>? large;

    public required string Name { get; init; }
    public required ModelVertex[] Vertices { get; init; }
    public required uint[] Indices { get; init; }

    /// <summary>So many of the last vertices belong to flat shapes that are drawn onto the surface and have no outline.</summary>
    public int DecalVertices { get; init; }

    public Drawing[] Drawings { get; init; } = [];

    /// <summary>The triangles without the drawings.</summary>
    public ReadOnlySpan<uint> Solid => Drawings.Length == 0 ? Indices : Indices.AsSpan(0, Drawings[0].First);

    /// <summary>The bones, parents before children; none for things that don't bend.</summary>
    public Bone[] Bones { get; init; } = [];

    /// <summary>The same with fewer triangles, for where it is small in the picture.</summary>
    public Model? Small { get => field ??= ReadSmall?.Invoke(); init; }

    internal Func<Model>? ReadSmall { get; init; }

    /// <summary>The same with rounder shapes, for pictures that fill a screen.</summary>
    public Model? Large { get => field ?? LargeFromDisk(); init; }

    /// <summary>It is several times the size and seldom wanted, so it is in memory only while something shows it.</summary>
    internal Func<Model>? ReadLarge { get; init; }

    /// <summary>For a large model from the disk: the one that it stands in for.</summary>
    internal Model? Usual { get; private set; }

    /// <summary>Slot names such as "fur" or "belly", each with the colour it has without a material.</summary>
    public required (string Name, uint Colour)[] Slots { get; init; }

    private Model? LargeFromDisk()
    {
        if (ReadLarge is null) return null;
        if (large is not null && large.TryGetTarget(out var known)) return known;
        var model = ReadLarge();
        model.Usual = this;
        large = new WeakReference<Model>(model);
        return model;
    }
}

/// <summary>A corner of a model's surface: where it is at rest, and which bones take it along by how much.</summary>
public struct ModelVertex
{
    public Vector3 Position;
    public Vector3 Normal;

    /// <summary>Index into the model's slots.</summary>
    public byte Slot;
    public byte Bone0, Bone1, Bone2;
    public float Weight0, Weight1, Weight2;
}

/// <summary>A joint of a model. Turn or move the scene object of its name, and the vertices on the bone follow.</summary>
/// <param name="Name">The name of the scene object that moves it.</param>
/// <param name="Parent">Index of the bone above, -1 for the first.</param>
/// <param name="At">The pivot at rest, in the model's own space.</param>
public sealed record Bone(string Name, int Parent, Vector3 At);
