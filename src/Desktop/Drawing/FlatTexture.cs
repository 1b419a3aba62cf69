using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>A texture for one whole picture: nothing of its other side runs into its edges.</summary>
internal static class FlatTexture
{
    /// <summary>Makes one without pixels, and binds it.</summary>
    /// <param name="smooth">For pictures that are shown in another size than their own.</param>
    public static uint Make(GL gl, bool smooth)
    {
        var id = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, id);
        var filter = smooth ? GLEnum.Linear : GLEnum.Nearest;
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        return id;
    }
}
