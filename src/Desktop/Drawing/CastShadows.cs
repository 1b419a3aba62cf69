using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// The shadows that things throw on the ground: the things themselves, pressed flat. They first mark the ground in the
/// picture's alpha, so that it gets no darker where two of them meet.
/// </summary>
internal sealed class CastShadows(GL gl)
{
    /// <summary>How far a shadow falls for each unit of height: to the right as the street is seen, and a little forwards.</summary>
    private const float FallX = 0.42f, FallZ = 0.2f;

    private const float Lift = 0.03f;

    private const string Mark = """
        out vec4 result;

        void main() {
            result = vec4(0.28, 0.08, 0.22, 0.8);
        }
        """;

    /// <summary>Before all else, or what stands near the camera would keep it out.</summary>
    private const string Everywhere = """
        void main() {
            gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, -1.0, 1.0);
        }
        """;

    private readonly GlProgram mark = new(gl, ModelShaders.Surface, Mark);
    private readonly GlProgram darken = new(gl, Everywhere, Mark);
    private readonly uint nothing = gl.GenVertexArray();
    private readonly Strokes shapes = new(gl);
    private PixelArea reach;

    /// <summary>Presses the world flat onto the ground of the given height.</summary>
    public static Matrix4x4 Flat(float ground) => new(
        1, 0, 0, 0,
        FallX, 0, FallZ, 0,
        0, 0, 1, 0,
        -ground * FallX, ground + Lift, -ground * FallZ, 1);

    public void Add(ModelView view, ModelShape shape, CornerPlacer placer, in Sight sight)
    {
        var room = Room.Of(view, shape).AreaWithShadow(sight);
        reach = shapes.Corners.Count == 0 ? room : reach.Around(room);
        var first = shapes.Corners.Count;
        var corners = shapes.Corners.Take(shape.Model.Vertices.Length);
        placer.Place(view, shape, sight, Flat(GroundBelow(view.Object)), corners);
        shapes.AddFacing(shape.Model.Indices, first, []);
    }

    public void Draw(PixelArea area, Vector3 size, Vector3 corner)
    {
        if (shapes.Triangles.Count == 0) return;
        var part = reach.Cut(area);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(part.Left - area.Left, part.Bottom - area.Bottom, (uint)Math.Max(0, part.Width), (uint)Math.Max(0, part.Height));
        gl.ColorMask(false, false, false, true);
        mark.Use();
        mark.Set("size", size);
        mark.Set("corner", corner);
        shapes.Draw();
        gl.ColorMask(true, true, true, false);
        gl.DepthMask(false);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.OneMinusDstAlpha, BlendingFactor.DstAlpha);
        darken.Use();
        gl.BindVertexArray(nothing);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        gl.Disable(EnableCap.Blend);
        gl.ColorMask(false, false, false, true);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.ColorMask(true, true, true, true);
        gl.DepthMask(true);
        gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>A scene lies as high as its root.</summary>
    public static float GroundBelow(SceneObject thing)
    {
        while (thing.Parent is not null) thing = thing.Parent;
        return thing.Position.Y;
    }
}
