using Silk.NET.OpenGL;
using SkiaSharp;

namespace LadleLane.Desktop;

/// <summary>The renderer's copy of a picture that the processor paints. Only pixels that changed travel.</summary>
internal sealed unsafe class BitmapTexture(GL gl)
{
    private const TextureTarget Flat = TextureTarget.Texture2D;

    private SKSizeI size;
    private uint frame;

    public uint Id { get; private set; }

    public int Width => size.Width;

    public int Height => size.Height;

    public void Update(SKBitmap bitmap, List<SKRectI> changed)
    {
        if (size != bitmap.Info.Size) Make(bitmap);
        else foreach (var area in changed) Copy(bitmap, area);
    }

    public void Release()
    {
        gl.DeleteTexture(Id);
        gl.DeleteFramebuffer(frame);
    }

    /// <summary>As it is, which without a card takes a tenth of the time that drawing it does.</summary>
    public void CopyToWindow()
    {
        if (frame == 0) frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.ReadFramebuffer, FramebufferAttachment.ColorAttachment0, Flat, Id, 0);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        var (width, height) = (size.Width, size.Height);
        gl.BlitFramebuffer(0, height, width, 0, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
    }

    private void Make(SKBitmap bitmap)
    {
        size = bitmap.Info.Size;
        if (Id != 0) gl.DeleteTexture(Id);
        Id = FlatTexture.Make(gl, smooth: false);
        gl.TexImage2D(Flat, 0, InternalFormat.Rgba, (uint)size.Width, (uint)size.Height, 0,
            PixelFormat.Bgra, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
    }

    private void Copy(SKBitmap bitmap, SKRectI area)
    {
        gl.BindTexture(Flat, Id);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, bitmap.RowBytes / 4);
        gl.TexSubImage2D(Flat, 0, area.Left, area.Top, (uint)area.Width, (uint)area.Height,
            PixelFormat.Bgra, PixelType.UnsignedByte, (void*)bitmap.GetAddress(area.Left, area.Top));
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }
}
