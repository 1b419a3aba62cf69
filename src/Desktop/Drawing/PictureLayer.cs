using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Lays a picture over the whole viewport.</summary>
internal sealed class PictureLayer(GL gl)
{
    private const string Vertex = """
        uniform float direction;
        out vec2 at;

        void main() {
            vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
            at = corner * vec2(0.5, 0.5 * direction) + 0.5;
            gl_Position = vec4(corner, 0.0, 1.0);
        }
        """;

    public const string Fragment = """
        uniform sampler2D picture;
        in vec2 at;
        out vec4 result;

        void main() {
            result = texture(picture, at);
        }
        """;

    private readonly GlProgram program = new(gl, Vertex, Fragment);
    private readonly uint nothing = gl.GenVertexArray();

    /// <param name="blends">What was there shines through where the picture is clear.</param>
    public void Lay(Surface surface, bool blends = false) => Lay(surface.Colour, direction: 1, blends);

    public void Lay(BitmapTexture bitmap) => Lay(bitmap.Id, direction: -1, blends: false);

    /// <param name="direction">1 for a picture whose rows run upwards, -1 for one whose rows run down.</param>
    private void Lay(uint texture, float direction, bool blends)
    {
        gl.Disable(EnableCap.DepthTest);
        if (blends) gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        program.Use();
        program.Set("direction", direction);
        gl.BindVertexArray(nothing);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        gl.Disable(EnableCap.Blend);
    }
}
