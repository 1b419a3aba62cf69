namespace LadleLane.Engine;

/// <summary>The form for where a thing is small in the picture: without the corners that nobody would miss there.</summary>
public sealed partial class ClayFile
{
    /// <summary>The share of a melted skin's triangles that is left.</summary>
    private const float SmallSkin = 0.5f;

    /// <summary>How far a round shape's side may cut into it, in units: about half a pixel.</summary>
    private const float SmallCut = 0.01f;

    /// <summary>With more triangles left than this share, it isn't worth its memory.</summary>
    private const float WorthIt = 0.85f;

    private const int FewestSides = 4;

    private Model? ReadSmall(string name, int usual) =>
        Read(name, textOf, ClayForm.Small) is var small && small.Indices.Length < usual * WorthIt ? small : null;

    private int Sides(float wished, float radius)
    {
        var sides = Math.Max(3, (int)MathF.Round(wished * Detail));
        if (form != ClayForm.Small || sides <= FewestSides) return sides;
        var needed = MathF.PI / MathF.Acos(Math.Max(0, 1 - SmallCut / radius));
        return Math.Clamp((int)MathF.Ceiling(needed), FewestSides, sides);
    }

    /// <summary>The largest of a round shape, in the model's units.</summary>
    private float Radius(ClayKind kind, float[] sizes) => Vector3.TransformNormal(Vector3.UnitX, frame).Length() * kind switch
    {
        ClayKind.Ball => sizes.Max(),
        ClayKind.Limb => sizes.Where((_, i) => i % 4 == 3).Max(),
        ClayKind.Turned => sizes.Where((_, i) => i % 2 == 0).Max(),
        _ => 0,
    };
}
