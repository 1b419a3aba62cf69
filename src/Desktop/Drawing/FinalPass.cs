using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// Brings the world, shrunk to the window's size, with the screens over it to the window.
/// Only screen pixels that changed travel to the graphics memory.
/// </summary>
internal sealed class FinalPass(GL gl)
{
    private const string Vertex = """
        void main() {
            gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0);
        }
        """;

    private const string Fragment = """
        uniform sampler2D screens;
        uniform int height;
        out vec4 result;

        void main() {
            ivec2 at = ivec2(gl_FragCoord.xy);
            vec4 over = texelFetch(screens, ivec2(at.x, height - 1 - at.y), 0);
            result = vec4(over.rgb + worldAt(at) * (1.0 - over.a), 1.0);
        }
        """;

    private const string AsItIs = """
        uniform sampler2D world;

        vec3 worldAt(ivec2 at) {
            return texelFetch(world, at, 0).rgb;
        }
        """;

    /// <summary>Mixes the light of four pixels, which is about the square of what they store: else slanting lines look like rope.</summary>
    private const string Shrunk = """
        uniform sampler2D world;

        vec3 lightAt(ivec2 at) {
            vec3 colour = texelFetch(world, at, 0).rgb;
            return colour * colour;
        }

        vec3 worldAt(ivec2 at) {
            at *= 2;
            return sqrt((lightAt(at) + lightAt(at + ivec2(1, 0)) + lightAt(at + ivec2(0, 1)) + lightAt(at + 1)) / 4.0);
        }
        """;

    private readonly GlProgram plain = new(gl, Vertex, AsItIs + Fragment), shrinking = new(gl, Vertex, Shrunk + Fragment);
    private readonly uint nothing = gl.GenVertexArray();
    private uint texture;
    private int width, height;

    public void Draw(Surface world, in ScreenPicture screens)
    {
        gl.ActiveTexture(TextureUnit.Texture1);
        if ((width, height) != (screens.Bitmap.Width, screens.Bitmap.Height)) Make(screens);
        else Update(screens);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, world.Colour);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.Disable(EnableCap.DepthTest);
        var program = world.Width > width ? shrinking : plain;
        program.Use();
        program.Set("screens", 1);
        program.Set("height", height);
        gl.BindVertexArray(nothing);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    private unsafe void Make(in ScreenPicture screens)
    {
        (width, height) = (screens.Bitmap.Width, screens.Bitmap.Height);
        if (texture != 0) gl.DeleteTexture(texture);
        texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Bgra, PixelType.UnsignedByte, (void*)screens.Bitmap.GetPixels());
    }

    private unsafe void Update(in ScreenPicture screens)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        var area = screens.Changed;
        if (area.IsEmpty) return;
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, screens.Bitmap.RowBytes / 4);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, area.Left, area.Top, (uint)area.Width, (uint)area.Height,
            PixelFormat.Bgra, PixelType.UnsignedByte, (byte*)screens.Bitmap.GetPixels() + area.Top * screens.Bitmap.RowBytes + area.Left * 4);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }
}
