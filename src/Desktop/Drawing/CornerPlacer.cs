using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>A corner as it is drawn: placed in pixels, with its light and the way outwards there.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal struct DrawnCorner
{
    public Vector3 Place;

    /// <summary>For a line's corner: on which side of the line it lies.</summary>
    public short Light;

    public sbyte WayX, WayY;
    public uint Colour;
}

/// <summary>
/// Moves the corners of models to where their bones carry them. Done here and not by shaders, because what is seen and
/// where lines run follows from it, and a computer without a graphics card would be slower at it.
/// </summary>
internal sealed class CornerPlacer
{
    private static readonly Vector3 sun = Vector3.Normalize(new Vector3(-0.45f, 0.85f, 0.5f));

    private readonly Matrix4x4[] bones = new Matrix4x4[256];
    private readonly uint[] colours = new uint[256];

    /// <param name="change">What happens to the world before it is seen, such as being pressed flat.</param>
    public void Place(ModelView view, ModelShape shape, in Sight sight, in Matrix4x4 change, Span<DrawnCorner> target)
    {
        Prepare(view, change * sight.ToPixels);
        var light = new Vector4(Vector3.Dot(sun, sight.Right), Vector3.Dot(sun, sight.Up), Vector3.Dot(sun, sight.Forward), 0) * short.MaxValue;
        var (corners, outwards) = (shape.Model.Vertices, shape.Outline.Outwards);
        for (var i = 0; i < target.Length; i++) Place(corners[i], outwards[i], light, ref target[i]);
    }

    private void Prepare(ModelView view, in Matrix4x4 toPixels)
    {
        var model = view.Model!;
        bones[0] = view.Object.World * toPixels;
        for (var i = 0; i < model.Bones.Length; i++) bones[i] = view.BoneMatrix(i) * toPixels;
        Material.Fill(model, view.Material, colours);
        for (var i = 0; i < model.Slots.Length; i++)
            colours[i] = (colours[i] >> 16) & 255 | colours[i] & 0xFF00 | (colours[i] & 255) << 16;
    }

    private void Place(in ModelVertex corner, Vector3 outwards, Vector4 light, ref DrawnCorner drawn)
    {
        ref var bone = ref bones[corner.Bone0];
        var (x, y, z, at) = (bone.X, bone.Y, bone.Z, bone.W);
        if (corner.Weight1 > 0)
        {
            (x, y, z, at) = (x * corner.Weight0, y * corner.Weight0, z * corner.Weight0, at * corner.Weight0);
            Blend(bones[corner.Bone1], corner.Weight1, ref x, ref y, ref z, ref at);
            if (corner.Weight2 > 0) Blend(bones[corner.Bone2], corner.Weight2, ref x, ref y, ref z, ref at);
        }
        var side = x * corner.Normal.X + y * corner.Normal.Y + z * corner.Normal.Z;
        var way = x * outwards.X + y * outwards.Y + z * outwards.Z;
        var reach = 127 / MathF.Sqrt(way.X * way.X + way.Y * way.Y + 1e-9f);
        drawn.Place = (x * corner.Position.X + y * corner.Position.Y + z * corner.Position.Z + at).AsVector3();
        drawn.Light = (short)(Vector4.Dot(side, light) / side.Length());
        drawn.WayX = (sbyte)(way.X * reach);
        drawn.WayY = (sbyte)(way.Y * reach);
        drawn.Colour = colours[corner.Slot];
    }

    private static void Blend(in Matrix4x4 bone, float weight, ref Vector4 x, ref Vector4 y, ref Vector4 z, ref Vector4 at)
    {
        x += bone.X * weight;
        y += bone.Y * weight;
        z += bone.Z * weight;
        at += bone.W * weight;
    }
}
