using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Draws many models at once: those of one mesh go together, each with its own bones and colours.</summary>
public sealed class ModelBatch
{
    /// <summary>How far the line lies behind its own surface, in units, so that it shows only around it.</summary>
    private const float LineDepth = 0.03f;

    /// <summary>Flat ground lies further back, or it would hide the line around whatever stands on it.</summary>
    private const float GroundDepth = 0.16f;

    private readonly GL gl;
    private readonly GlProgram program;
    private readonly uint buffer, texture;
    private readonly Dictionary<Model, ModelMesh> meshes = [];
    private readonly List<ModelMesh> shown = [];
    private readonly uint[] colours = new uint[256];
    private Vector4[] rows = new Vector4[8192];
    private int used;

    public ModelBatch(GL gl)
    {
        this.gl = gl;
        program = new GlProgram(gl, ModelShaders.Vertex, ModelShaders.Fragment);
        (buffer, texture) = (gl.GenBuffer(), gl.GenTexture());
    }

    public ModelMesh MeshOf(Model model)
    {
        if (meshes.TryGetValue(model, out var known)) return known;
        return meshes[model] = new ModelMesh(gl, model);
    }

    public void Add(ModelView view)
    {
        var mesh = MeshOf(view.Model!);
        if (mesh.Shown.Count == 0) shown.Add(mesh);
        mesh.Shown.Add(view);
    }

    /// <param name="line">The width of the outline in pixels.</param>
    /// <param name="mark">Goes to the picture's alpha.</param>
    public void Draw(in Sight sight, PixelArea area, float line, float mark)
    {
        if (shown.Count == 0) return;
        used = 0;
        foreach (var mesh in shown)
            foreach (var view in mesh.Shown) Write(view);
        Send();
        program.Use();
        program.Set("clip", sight.Clip(area));
        program.Set("mark", mark);
        DrawAll(new Vector3(2 * line / area.Width, 2 * line / area.Height, Sight.ClipDepth(LineDepth)), TriangleFace.Front);
        DrawAll(Vector3.Zero, TriangleFace.Back);
        foreach (var mesh in shown) mesh.Shown.Clear();
        shown.Clear();
    }

    private void DrawAll(Vector3 line, TriangleFace hidden)
    {
        gl.CullFace(hidden);
        var first = 0;
        foreach (var mesh in shown)
        {
            program.Set("order", first, mesh.Rows, Math.Max(1, mesh.Model.Bones.Length));
            var flat = !mesh.Shown[0].Outlined;
            program.Set("line", flat ? new Vector3(0, 0, Sight.ClipDepth(GroundDepth)) : line);
            if (line.X == 0 || !flat) mesh.Draw(mesh.Shown.Count, line.X > 0);
            first += mesh.Rows * mesh.Shown.Count;
        }
    }

    private void Write(ModelView view)
    {
        var model = view.Model!;
        if (model.Bones.Length == 0) Write(view.Object.World);
        for (var i = 0; i < model.Bones.Length; i++) Write(view.BoneMatrix(i));
        Material.Fill(model, view.Material, colours);
        for (var i = 0; i < model.Slots.Length; i++)
            Add(new Vector4((colours[i] >> 16) & 255, (colours[i] >> 8) & 255, colours[i] & 255, 255) / 255);
    }

    private void Write(in Matrix4x4 m)
    {
        Add(new Vector4(m.M11, m.M21, m.M31, m.M41));
        Add(new Vector4(m.M12, m.M22, m.M32, m.M42));
        Add(new Vector4(m.M13, m.M23, m.M33, m.M43));
    }

    private void Add(Vector4 row)
    {
        if (used == rows.Length) Array.Resize(ref rows, used * 2);
        rows[used++] = row;
    }

    private void Send()
    {
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        gl.BufferData<Vector4>(BufferTargetARB.TextureBuffer, rows.AsSpan(0, used), BufferUsageARB.StreamDraw);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.TextureBuffer, texture);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, buffer);
    }
}
