using SkiaSharp;

namespace LadleLane.Look;

/// <summary>Draws models without a graphics card, with the light and outline of the game.</summary>
public sealed class Painter
{
    private const int Fine = 3;
    private static readonly Vector3 Sun = Vector3.Normalize(new(-0.45f, 0.85f, 0.5f));
    private readonly int width, height;
    private readonly float[] depths;
    private readonly Vector3[] colours;
    private readonly Matrix4x4 camera;
    private readonly float unit;

    /// <param name="unit">Pixels to one unit of the world.</param>
    public Painter(int width, int height, float unit, Vector3 from, Vector3 to, uint ground)
    {
        (this.width, this.height, this.unit) = (width * Fine, height * Fine, unit * Fine);
        camera = Matrix4x4.CreateLookAt(from, to, Vector3.UnitY);
        depths = new float[this.width * this.height];
        colours = new Vector3[depths.Length];
        Array.Fill(depths, float.MinValue);
        Array.Fill(colours, Colour(ground));
    }

    public void Draw(Model model, Dictionary<string, uint> coat, Matrix4x4[] bones, Matrix4x4 place)
    {
        var slots = model.Slots.Select(slot => Colour(coat.TryGetValue(slot.Name, out var worn) ? worn : slot.Colour)).ToArray();
        var corners = new (Vector3 At, Vector3 Normal, Vector3 Edge)[model.Vertices.Length];
        for (var i = 0; i < corners.Length; i++) corners[i] = Corner(model.Vertices[i], bones, place);
        for (var i = 0; i < model.Indices.Length; i += 3)
        {
            var (a, b, c) = (corners[model.Indices[i]], corners[model.Indices[i + 1]], corners[model.Indices[i + 2]]);
            var colour = slots[model.Vertices[model.Indices[i]].Slot];
            var outline = colour * new Vector3(0.45f, 0.32f, 0.34f);
            Fill(a.At, b.At, c.At, false, colour, a.Normal, b.Normal, c.Normal, true);
            Fill(a.Edge, b.Edge, c.Edge, true, outline, a.Normal, b.Normal, c.Normal, false);
        }
    }

    private (Vector3, Vector3, Vector3) Corner(ModelVertex vertex, Matrix4x4[] bones, Matrix4x4 place)
    {
        var (at, normal) = (vertex.Position, vertex.Normal);
        if (bones.Length > 0)
        {
            var bend = bones[vertex.Bone0] * vertex.Weight0 + bones[vertex.Bone1] * vertex.Weight1 + bones[vertex.Bone2] * vertex.Weight2;
            (at, normal) = (Vector3.Transform(at, bend), Vector3.TransformNormal(normal, bend));
        }
        (at, normal) = (Vector3.Transform(at, place), Vector3.Normalize(Vector3.TransformNormal(normal, place)));
        var seen = Vector3.Transform(at, camera) * unit;
        var side = Vector3.TransformNormal(normal, camera) with { Z = 0 };
        var edge = seen + Vector3.Normalize(side + new Vector3(1e-6f, 0, 0)) * (1.1f * Fine) - new Vector3(0, 0, 0.02f * unit);
        var middle = new Vector3(width / 2f, height / 2f, 0);
        return (new Vector3(seen.X, -seen.Y, seen.Z) + middle, normal, new Vector3(edge.X, -edge.Y, edge.Z) + middle);
    }

    private void Fill(Vector3 a, Vector3 b, Vector3 c, bool back, Vector3 colour, Vector3 na, Vector3 nb, Vector3 nc, bool lit)
    {
        var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (MathF.Abs(area) < 1e-6f || area > 0 != back) return;
        int left = Math.Max(0, (int)MathF.Min(a.X, MathF.Min(b.X, c.X))), right = Math.Min(width - 1, (int)MathF.Max(a.X, MathF.Max(b.X, c.X)) + 1);
        int top = Math.Max(0, (int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y))), bottom = Math.Min(height - 1, (int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) + 1);
        for (var y = top; y <= bottom; y++)
            for (var x = left; x <= right; x++)
            {
                float px = x + 0.5f, py = y + 0.5f;
                var u = ((b.X - px) * (c.Y - py) - (b.Y - py) * (c.X - px)) / area;
                var v = ((c.X - px) * (a.Y - py) - (c.Y - py) * (a.X - px)) / area;
                var w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0) continue;
                var depth = a.Z * u + b.Z * v + c.Z * w;
                if (depth <= depths[y * width + x]) continue;
                depths[y * width + x] = depth;
                colours[y * width + x] = lit ? Light(colour, Vector3.Normalize(na * u + nb * v + nc * w)) : colour;
            }
    }

    private static Vector3 Light(Vector3 colour, Vector3 normal)
    {
        var sun = Vector3.Dot(normal, Sun);
        return Vector3.Lerp(colour * new Vector3(0.82f, 0.72f, 0.80f), colour, Soft(-0.12f, 0.08f, sun)) + new Vector3(Soft(0.66f, 0.74f, sun) * 0.05f);
    }

    private static float Soft(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    private static Vector3 Colour(uint rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    public SKBitmap Picture()
    {
        var picture = new SKBitmap(width / Fine, height / Fine);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                var sum = Vector3.Zero;
                for (var i = 0; i < Fine * Fine; i++) sum += Vector3.Min(colours[(y * Fine + i / Fine) * width + x * Fine + i % Fine], Vector3.One);
                sum *= 255f / (Fine * Fine);
                picture.SetPixel(x, y, new((byte)sum.X, (byte)sum.Y, (byte)sum.Z));
            }
        return picture;
    }
}
