using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Darkens the ground softly under things, towards violet. What stands on the spot hides it.</summary>
internal sealed class ShadowPainter(GL gl)
{
    /// <summary>Lifts shadows over the flat pieces of the ground, in units.</summary>
    private const float Lift = 0.06f;

    private const string Vertex = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 spot;
        layout(location = 2) in vec2 size;
        layout(location = 3) in vec4 colour;
        uniform mat4 clip;
        uniform float lift;
        out vec2 at;
        flat out vec2 half_;
        flat out vec2 look;

        void main() {
            at = spot;
            half_ = size;
            look = colour.ra;
            gl_Position = clip * vec4(place, 1.0);
            gl_Position.z -= lift;
        }
        """;

    private const string Fragment = """
        in vec2 at;
        flat in vec2 half_;
        flat in vec2 look;
        out vec4 result;

        void main() {
            float radius = look.x * 4.0;
            float away = length(max(abs(at) - half_, 0.0)) / radius;
            float dark = (1.0 - smoothstep(0.55, 1.0, away)) * look.y;
            result = vec4(mix(vec3(1.0), vec3(0.84, 0.74, 0.78), dark), 1.0);
        }
        """;

    private readonly GlProgram program = new(gl, Vertex, Fragment);
    private readonly QuadBuffer quads = new(gl);

    public void Add(OrthoCamera camera)
    {
        foreach (var shadow in Stage.Shadows)
            if (camera.Shows(shadow.Object) && camera.Sees(shadow.Object.Position, shadow.Radius + shadow.Size.Length() / 2)) Add(shadow);
    }

    public void Add(List<Shadow> all)
    {
        foreach (var shadow in all) Add(shadow);
    }

    public void Draw(in Matrix4x4 clip)
    {
        if (quads.IsEmpty) return;
        program.Use();
        program.Set("clip", clip);
        program.Set("lift", CameraView.ClipDepth(Lift));
        gl.BlendFunc(BlendingFactor.Zero, BlendingFactor.SrcColor);
        quads.Draw();
    }

    private void Add(Shadow shadow)
    {
        var (half, radius) = (shadow.Size / 2, shadow.Radius);
        var edge = half + new Vector2(radius);
        var world = shadow.Object.World;
        var right = Vector3.TransformNormal(new Vector3(edge.X, 0, 0), world);
        var up = Vector3.TransformNormal(new Vector3(0, 0, -edge.Y), world);
        var look = (uint)Math.Clamp(radius / 4 * 255, 1, 255) | (uint)(Math.Clamp(shadow.Strength, 0, 1) * 255) << 24;
        quads.Add(world.Translation, right, up, new Vector4(-edge, edge.X, edge.Y), half, look);
    }
}
