using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// The shadows that things throw on the ground: the things themselves, pressed flat. The stencil marks what lies in
/// shadow already, so that it gets no darker where two of them meet.
/// </summary>
internal sealed class CastShadows(GL gl)
{
    /// <summary>How far a shadow falls for each unit of height: to the right as the street is seen, and a little forwards.</summary>
    private const float FallX = 0.42f, FallZ = 0.2f;

    private const float Lift = 0.03f;

    private const string Shade = """
        out vec4 result;

        void main() {
            result = vec4(0.28, 0.08, 0.22, 0.2);
        }
        """;

    private readonly GlProgram shade = new(gl, ModelShaders.Surface, Shade);
    private readonly MeshBuffer shapes = new(gl);

    /// <summary>Presses the world flat onto the ground of the given height.</summary>
    public static Matrix4x4 Flat(float ground) => new(
        1, 0, 0, 0,
        FallX, 0, FallZ, 0,
        0, 0, 1, 0,
        -ground * FallX, ground + Lift, -ground * FallZ, 1);

    public void Add(ModelView view, ModelShape shape, VertexPlacer placer, in CameraView cameraView)
    {
        var first = shapes.Vertices.Count;
        var vertices = shapes.Vertices.Take(shape.Model.Vertices.Length);
        placer.Place(view, shape, cameraView, Flat(GroundBelow(view.Object)), vertices);
        shapes.AddFacing(shape.Model.Solid, first, []);
    }

    public void Draw(Vector3 scale, Vector3 offset)
    {
        if (shapes.Triangles.Count == 0) return;
        shade.Use();
        shade.Set("scale", scale);
        shade.Set("offset", offset);
        GlState.BeginShadows(gl);
        shapes.Draw();
        GlState.EndShadows(gl);
    }

    /// <summary>Where something covers ground that lay in shadow, it lies in shadow too.</summary>
    public void DrawAgain(MeshBuffer cover, Vector3 scale, Vector3 offset)
    {
        shade.Use();
        shade.Set("scale", scale);
        shade.Set("offset", offset);
        GlState.BeginShadowsAgain(gl);
        cover.DrawAgain();
        GlState.EndShadows(gl);
    }

    /// <summary>A scene lies as high as its root.</summary>
    public static float GroundBelow(SceneObject thing)
    {
        while (thing.Parent is not null) thing = thing.Parent;
        return thing.Position.Y;
    }
}
