using Silk.NET.OpenGL;
using SkiaSharp;

namespace LadleLane.Desktop;

/// <summary>Lays the screens over the street, but only where there is something on them: in a wide window that is little.</summary>
internal sealed class ScreenLayer(GL gl)
{
    private const string Vertex = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 spot;
        out vec2 at;

        void main() {
            at = spot;
            gl_Position = vec4(place, 1.0);
        }
        """;

    private readonly GlProgram program = new(gl, Vertex, PictureLayer.Fragment);
    private readonly QuadBuffer quads = new(gl);
    private readonly BitmapTexture texture = new(gl);
    private readonly FilledTiles tiles = new();
    private readonly List<SKRectI> pieces = [];

    public int Width => texture.Width;

    public int Height => texture.Height;

    public void Update(in ScreenPicture screens)
    {
        texture.Update(screens.Bitmap, screens.Changed);
        tiles.Update(screens.Bitmap, screens.Changed);
    }

    public void CopyToWindow() => texture.CopyToWindow();

    public void Lay()
    {
        tiles.CollectPieces(pieces);
        if (pieces.Count == 0) return;
        foreach (var piece in pieces) Add(piece);
        gl.Disable(EnableCap.DepthTest);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        program.Use();
        gl.BindTexture(TextureTarget.Texture2D, texture.Id);
        quads.Draw();
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>The picture's rows run down, the window's upwards.</summary>
    private void Add(SKRectI piece)
    {
        var size = new Vector4(Width, Height, Width, Height);
        var part = new Vector4(piece.Left, piece.Bottom, piece.Right, piece.Top) / size;
        var middle = new Vector3(part.X + part.Z - 1, 1 - part.Y - part.W, 0);
        quads.Add(middle, new Vector3(part.Z - part.X, 0, 0), new Vector3(0, part.Y - part.W, 0), part, default, 0);
    }
}
