using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// Brings the world, shrunk to the window's size, with the screens over it to the window.
/// Two plain copies, because a processor is far quicker at those than at one shader that does both. Only screen pixels
/// that changed travel to the graphics memory.
/// </summary>
internal sealed class FinalPass(GL gl)
{
    private const string Vertex = """
        uniform float way;
        out vec2 at;

        void main() {
            vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
            at = corner * vec2(0.5, 0.5 * way) + 0.5;
            gl_Position = vec4(corner, 0.0, 1.0);
        }
        """;

    private const string Fragment = """
        uniform sampler2D picture;
        in vec2 at;
        out vec4 result;

        void main() {
            result = texture(picture, at);
        }
        """;

    private readonly GlProgram program = new(gl, Vertex, Fragment);
    private readonly uint nothing = gl.GenVertexArray();
    private uint texture;
    private int width, height;

    public void Draw(Surface world, in ScreenPicture screens)
    {
        if ((width, height) != (screens.Bitmap.Width, screens.Bitmap.Height)) Make(screens);
        else Update(screens);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.Disable(EnableCap.DepthTest);
        program.Use();
        gl.BindVertexArray(nothing);
        Lay(world.Colour, way: 1);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Lay(texture, way: -1);
        gl.Disable(EnableCap.Blend);
    }

    /// <param name="way">1 for a picture whose rows run upwards, -1 for one whose rows run down.</param>
    private void Lay(uint picture, float way)
    {
        gl.BindTexture(TextureTarget.Texture2D, picture);
        program.Set("way", way);
        gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }

    private unsafe void Make(in ScreenPicture screens)
    {
        (width, height) = (screens.Bitmap.Width, screens.Bitmap.Height);
        if (texture != 0) gl.DeleteTexture(texture);
        texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba, (uint)width, (uint)height, 0, PixelFormat.Bgra, PixelType.UnsignedByte, (void*)screens.Bitmap.GetPixels());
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
