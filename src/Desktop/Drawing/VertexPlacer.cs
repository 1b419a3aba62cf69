using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>A vertex as it is drawn: placed in pixels, with its light.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal struct DrawnVertex
{
    public Vector3 Place;

    /// <summary>For a line's vertex: on which side of the line it lies.</summary>
    public short Light;

    /// <summary>For a line's vertex: the direction outwards.</summary>
    public sbyte OutwardsX, OutwardsY;
    public uint Colour;
}

/// <summary>
/// Moves the vertices of models to where their bones carry them. Done here and not by shaders, because what is seen and
/// where lines run follows from it, and a computer without a graphics card would be slower at it.
/// </summary>
internal sealed class VertexPlacer
{
    /// <summary>Full light: a little less than a vertex can hold, so that rounding never runs over.</summary>
    private const float Brightest = 32000;

    private static readonly Vector3 sun = Vector3.Normalize(new Vector3(-0.45f, 0.85f, 0.5f));

    private readonly Matrix4x4[] bones = new Matrix4x4[256];
    private readonly uint[] colours = new uint[256];

    /// <summary>The direction of the sun as each bone sees it, so that no normal has to be transformed.</summary>
    private readonly Vector3[] suns = new Vector3[256];

    /// <param name="change">What happens to the world before it is seen, such as being pressed flat.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // compiled ahead, its vector arithmetic would be ten times slower
    public void Place(ModelView view, ModelShape shape, in CameraView cameraView, in Matrix4x4 change, Span<DrawnVertex> target)
    {
        Prepare(view, change * cameraView.ToPixels);
        var vertices = shape.Model.Vertices;
        for (var i = 0; i < target.Length; i++) Place(vertices[i], ref target[i]);
    }

    /// <summary>Of the view that was placed last.</summary>
    public bool Shows(ModelView view, Drawing drawing) => !drawing.IsInside(view) && !drawing.HasColourOfGround(colours);

    /// <summary>The direction in the picture that leads away from a vertex of the model that was placed last.</summary>
    public Vector2 Outwards(ModelShape shape, int vertex)
    {
        var direction = Vector3.TransformNormal(shape.Outline.Outwards[vertex], bones[shape.Model.Vertices[vertex].Bone0]);
        return new Vector2(direction.X, direction.Y) / MathF.Sqrt(direction.X * direction.X + direction.Y * direction.Y + 1e-9f);
    }

    private void Prepare(ModelView view, in Matrix4x4 toPixels)
    {
        var model = view.Model!;
        for (var i = 0; i < Math.Max(1, model.Bones.Length); i++)
        {
            var world = model.Bones.Length == 0 ? view.Object.World : view.BoneMatrix(i);
            bones[i] = world * toPixels;
            var towards = Vector3.TransformNormal(sun, Matrix4x4.Transpose(world));
            suns[i] = towards * (Brightest / (towards.Length() + 1e-9f));
        }
        Material.Fill(model, view.Material, colours);
        for (var i = 0; i < model.Slots.Length; i++)
            colours[i] = (colours[i] >> 16) & 255 | colours[i] & 0xFF00 | (colours[i] & 255) << 16;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Place(in ModelVertex vertex, ref DrawnVertex drawn)
    {
        var place = Vector3.Transform(vertex.Position, bones[vertex.Bone0]);
        var light = suns[vertex.Bone0];
        if (vertex.Weight1 > 0)
        {
            place = place * vertex.Weight0 + Vector3.Transform(vertex.Position, bones[vertex.Bone1]) * vertex.Weight1
                + Vector3.Transform(vertex.Position, bones[vertex.Bone2]) * vertex.Weight2;
            light = light * vertex.Weight0 + suns[vertex.Bone1] * vertex.Weight1 + suns[vertex.Bone2] * vertex.Weight2;
        }
        drawn.Place = place;
        drawn.Light = (short)float.ConvertToIntegerNative<int>(Vector3.Dot(vertex.Normal, light));
        drawn.Colour = colours[vertex.Slot];
    }
}
