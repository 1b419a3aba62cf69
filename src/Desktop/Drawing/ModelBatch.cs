using System.Diagnostics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// Draws any number of models in a few draw calls: the sides that face the camera, then soft lines wherever such a side
/// meets one that looks away.
/// </summary>
internal sealed class ModelBatch(GL gl)
{
    /// <summary>How far the outer side of a line leans back, in units: what touches the thing from behind hides it.</summary>
    private const float LineLean = 0.05f;

    /// <summary>Flat ground lies further back, or it would hide the line around whatever stands on it.</summary>
    private const float GroundDepth = 0.16f;

    private readonly GlProgram surface = new(gl, ModelShaders.Surface, ModelShaders.Toon);
    private readonly GlProgram outline = new(gl, ModelShaders.Outline, ModelShaders.Ink);
    private readonly ConditionalWeakTable<Model, ModelShape> shapes = [];
    private readonly List<(ModelView View, ModelShape Shape, bool Casts)> waiting = [];
    private readonly VertexPlacer placer = new();
    private readonly MeshBuffer solids = new(gl), flats = new(gl), lines = new(gl);
    private readonly CastShadows shadows = new(gl);
    private bool[] facing = new bool[8192];
    private Ridge[] silhouette = [];

    /// <summary>The picture will be shrunk, which smooths it: nothing else has to.</summary>
    public bool IsShrunk { get; set; }

    /// <summary>All the time so far that went into moving vertices, which is our work and not OpenGL's.</summary>
    public TimeSpan PlacingTime { get; private set; }

    /// <summary>All so far, with those of the lines: a software renderer's time goes by them.</summary>
    public long TrianglesDrawn { get; private set; }

    public ModelShape ShapeOf(Model model) => shapes.GetValue(model, static model => new ModelShape(model));

    /// <param name="casts">Throws a shadow of its own shape on the ground.</param>
    public void Add(ModelView view, bool casts = false) => waiting.Add((view, ShapeOf(view.Model!), casts && view.CastsShadow));

    /// <summary>Ground that moves, such as a square that grows: what lies on it comes later, and old shadows go on lying there.</summary>
    public void DrawMovingGround(in Shot shot)
    {
        if (flats.Triangles.Count == 0) return;
        shot.CameraView.Fit(shot.Area, out var scale, out var offset);
        DrawGround(scale, offset);
        shadows.DrawAgain(flats, scale, Behind(offset));
    }

    public void Draw(in Shot shot)
    {
        PlaceWaiting(shot.CameraView, shot.Line);
        TrianglesDrawn += (flats.Triangles.Count + solids.Triangles.Count + lines.Triangles.Count) / 3;
        shot.CameraView.Fit(shot.Area, out var scale, out var offset);
        DrawGround(scale, offset);
        shadows.Draw(scale, offset);
        surface.Use();
        surface.Set("offset", offset);
        solids.Draw();
        // Without a card, the other cores can fill these in while this one prepares the lines.
        gl.Flush();
        DrawLines(scale, offset, shot.Line);
    }

    private void DrawGround(Vector3 scale, Vector3 offset)
    {
        surface.Use();
        surface.Set("scale", scale);
        surface.Set("offset", Behind(offset));
        flats.Draw();
    }

    private static Vector3 Behind(Vector3 offset) => offset + new Vector3(0, 0, CameraView.ClipDepth(GroundDepth));

    private void DrawLines(Vector3 scale, Vector3 offset, float line)
    {
        outline.Use();
        outline.Set("scale", scale);
        outline.Set("offset", offset);
        outline.Set("lean", CameraView.ClipDepth(LineLean));
        outline.Set("width", line);
        GlState.BeginLines(gl);
        lines.Draw();
        GlState.EndLines(gl);
    }

    /// <summary>The part of drawing that needs no OpenGL, for callers that want it done beforehand.</summary>
    public void PlaceWaiting(in CameraView cameraView, float line)
    {
        var start = Stopwatch.GetTimestamp();
        foreach (var (view, usual, casts) in waiting)
        {
            var shape = usual.For(cameraView.PixelsPerUnit * Math.Abs(view.Object.WorldScale.Y));
            Place(view, shape, cameraView, line);
            if (casts) shadows.Add(view, shape, placer, cameraView);
        }
        waiting.Clear();
        PlacingTime += Stopwatch.GetElapsedTime(start);
    }

    private void Place(ModelView view, ModelShape shape, in CameraView cameraView, float line)
    {
        var buffer = view.Outlined ? solids : flats;
        var first = buffer.Vertices.Count;
        var vertices = buffer.Vertices.Take(shape.Model.Vertices.Length);
        placer.Place(view, shape, cameraView, Matrix4x4.Identity, vertices);
        if (facing.Length < shape.Model.Indices.Length / 3) facing = new bool[shape.Model.Indices.Length];
        AddFacing(view, shape.Model, buffer, first);
        if (!view.Outlined) return;
        var linesPerUnit = cameraView.PixelsPerUnit * Math.Abs(view.Object.WorldScale.Y) / line;
        if (view.OutlineWidth > 0) AddLines(view, shape, vertices, line, linesPerUnit);
        if (!IsShrunk) SoftBorders.Add(shape.Outline, facing, first, cameraView.PixelsPerUnit, solids, lines);
    }

    /// <summary>Solid triangles that face the camera, and of the drawings those that can be seen.</summary>
    private void AddFacing(ModelView view, Model model, MeshBuffer buffer, int first)
    {
        buffer.AddFacing(model.Solid, first, facing);
        foreach (var drawing in model.Drawings)
        {
            var sides = facing.AsSpan(drawing.First / 3, drawing.Count / 3);
            if (placer.Shows(view, drawing)) buffer.AddFacing(model.Indices.AsSpan(drawing.First, drawing.Count), first, sides);
            else sides.Clear();
        }
    }

    private void AddLines(ModelView view, ModelShape shape, ReadOnlySpan<DrawnVertex> vertices, float line, float linesPerUnit)
    {
        var thicknesses = shape.Outline.Thicknesses;
        foreach (var edge in FindSilhouette(shape.Outline.Ridges))
        {
            var thickness = thicknesses[edge.From] * linesPerUnit;
            if (thickness < LineStrip.Speck) continue;
            var (from, to) = facing[edge.Triangle] ? (edge.From, edge.To) : (edge.To, edge.From);
            var width = LineStrip.WidthFor(thickness) * view.OutlineWidth * (1 - view.NoisyOutlineIntensity * (from & 3) / 4);
            LineStrip.Lay(
                vertices[from], placer.Outwards(shape, from), vertices[to], placer.Outwards(shape, to), line, width, lines.TakeQuad());
        }
    }

    /// <summary>The ridges that have one side facing the camera and one looking away.</summary>
    private ReadOnlySpan<Ridge> FindSilhouette(Ridge[] ridges)
    {
        if (silhouette.Length < ridges.Length) silhouette = new Ridge[ridges.Length];
        var found = silhouette;
        var sides = facing;
        var count = 0;
        foreach (var ridge in ridges)
        {
            found[count] = ridge;
            count += Unsafe.BitCast<bool, byte>(sides[ridge.Triangle] ^ (ridge.Other >= 0 && sides[ridge.Other])); // without a branch
        }
        return found.AsSpan(0, count);
    }
}
