using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// Brings the world, shrunk to the window's size, with the showcases and the screens over it to the window.
/// Plain copies, because a processor is far quicker at those than at one shader that does it all.
/// </summary>
internal sealed class FinalPass(GL gl, ShowcasePainter showcases)
{
    private readonly PictureLayer layer = new(gl);
    private readonly BitmapTexture texture = new(gl);

    /// <param name="world">Without one there is only the background.</param>
    public void Draw(Surface? world, in ScreenPicture screens)
    {
        texture.Update(screens.Bitmap, screens.Changed);
        if (screens.IsOpaque) texture.CopyToWindow();
        else Compose(world, screens.Bitmap.Width, screens.Bitmap.Height);
    }

    private void Compose(Surface? world, int width, int height)
    {
        showcases.DrawAll();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        if (world is null) Clear();
        else layer.Lay(world);
        showcases.LayAll(height);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        layer.Lay(texture, blends: true);
    }

    private void Clear()
    {
        GlState.BeginSolid(gl, GlState.Parts(Stage.Background, 1));
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }
}
