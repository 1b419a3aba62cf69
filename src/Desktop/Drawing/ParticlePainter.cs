using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Draws small effects: flat pictures that face the camera and fade away.</summary>
internal sealed class ParticlePainter(GL gl)
{
    private const string Vertex = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 spot;
        layout(location = 3) in vec4 colour;
        uniform mat4 clip;
        out vec2 at;
        out vec4 tint;

        void main() {
            at = spot;
            tint = colour;
            gl_Position = clip * vec4(place, 1.0);
        }
        """;

    private const string Fragment = """
        uniform sampler2D shapes;
        in vec2 at;
        in vec4 tint;
        out vec4 result;

        void main() {
            result = texture(shapes, at) * vec4(tint.rgb, 1.0) * tint.a;
        }
        """;

    private readonly GlProgram program = new(gl, Vertex, Fragment);
    private readonly QuadBuffer quads = new(gl);
    private readonly uint shapes = ParticleShapes.Upload(gl);

    public void Add(OrthoCamera camera)
    {
        var (right, up) = (camera.Right, camera.Up);
        foreach (var particles in Stage.Particles)
            if (particles.Count > 0 && camera.Shows(particles.Object)) Add(particles, right, up);
    }

    public void Add(List<Particles> all, in CameraView cameraView)
    {
        foreach (var particles in all)
            if (particles.Count > 0) Add(particles, cameraView.Right, cameraView.Up);
    }

    public void Draw(in Matrix4x4 clip)
    {
        if (quads.IsEmpty) return;
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, shapes);
        program.Use();
        program.Set("clip", clip);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        quads.Draw();
    }

    private void Add(Particles particles, Vector3 right, Vector3 up)
    {
        var effect = particles.Effect!;
        var part = ParticleShapes.PartOf(effect.Shape);
        foreach (ref readonly var one in particles.Flying)
        {
            var (sin, cos) = MathF.SinCos(one.Turn);
            var half = one.Size * (1 + (effect.Grow - 1) * one.Share) / 2;
            var place = one.Place + right * (effect.Sway * MathF.Sin(one.Phase + one.Age * 3));
            quads.Add(place, (right * cos + up * sin) * half, (up * cos - right * sin) * half, part, default, Tint(effect, one));
        }
    }

    /// <summary>Comes quickly and goes slowly.</summary>
    private static uint Tint(ParticleEffect effect, in Particle one)
    {
        var alpha = effect.Alpha * Math.Min(1, one.Share * 8) * (1 - one.Share * one.Share);
        var colour = effect.Changes
            ? Mix(effect.Colours, one.Share * (effect.Colours.Length - 1))
            : effect.Colours[one.Colour];
        return (colour >> 16) & 255 | colour & 0xFF00 | (colour & 255) << 16 | (uint)(alpha * 255) << 24;
    }

    private static uint Mix(uint[] colours, float at)
    {
        var first = Math.Min((int)at, colours.Length - 1);
        var from = colours[first];
        var to = colours[Math.Min(first + 1, colours.Length - 1)];
        var share = at - first;
        uint Part(int shift) => (uint)(((from >> shift) & 255) * (1 - share) + ((to >> shift) & 255) * share) << shift;
        return Part(16) | Part(8) | Part(0);
    }
}
