namespace LadleLane.Engine;

/// <summary>The forms that clay comes in. <see cref="ClayShape.Numbers"/> gives the measures of each.</summary>
public enum ClayKind { Ball, Limb, Box, Turned, Slab }

/// <summary>A shape adds clay, or only colours the clay inside it, or is drawn flat onto the clay.</summary>
public enum ClayUse { Clay, Paint, Draw }

/// <summary>One piece of clay: a form with its own place, the colour slot it wears and the bone that carries it.</summary>
public sealed record ClayShape
{
    public required ClayKind Kind { get; init; }

    /// <summary>Ball: three radii. Limb: x y z radius for each joint. Box: three sizes. Turned: radius and height
    /// pairs from the bottom up. Slab: the thickness, then x y pairs of its outline.</summary>
    public required float[] Numbers { get; init; }

    /// <summary>From the shape's own space into the model's; a mirrored shape carries the mirror in here.</summary>
    public required Matrix4x4 Place { get; init; }

    public required string Slot { get; init; }
    public int Bone { get; init; }

    /// <summary>How far the edges of boxes, turned pieces and slabs are rounded.</summary>
    public float Round { get; init; } = 0.02f;

    /// <summary>How far it flows into its neighbours.</summary>
    public float Melt { get; init; } = 0.05f;

    public int Sides { get; init; } = 10;

    public ClayUse Use { get; init; }

    /// <summary>Drawn shapes: a higher layer covers a lower one.</summary>
    public float Layer { get; init; } = 1;

    /// <summary>Drawn shapes: how deep it waits under the surface until a clip moves its bone forward.</summary>
    public float Sunk { get; init; }

    /// <summary>The upper side of a box compared with its foot.</summary>
    public float Top { get; init; } = 1;

    public Vector2[] Outline => Kind == ClayKind.Slab ? Pairs(1) : Pairs(0);

    private Vector2[] Pairs(int from)
    {
        var pairs = new Vector2[(Numbers.Length - from) / 2];
        for (var i = 0; i < pairs.Length; i++) pairs[i] = new(Numbers[from + i * 2], Numbers[from + i * 2 + 1]);
        return pairs;
    }
}
