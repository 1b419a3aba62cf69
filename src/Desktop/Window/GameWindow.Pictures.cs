using SDL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>From the scene and the screens to what the window shows.</summary>
public sealed unsafe partial class GameWindow
{
    private readonly Action beginPicture, copyBackdrop, finishPicture;
    private readonly HiddenWindow hidden = new();

    /// <summary>Elsewhere the system says whether the window can be seen.</summary>
    private readonly bool isOnWayland = SDL_GetCurrentVideoDriver() == "wayland";

    private ScreenPicture screens;
    private bool hasStreet;

    /// <summary>Our own part of the work on the backdrop.</summary>
    private TimeSpan placingBehind;

    /// <summary>The last picture had no models in it, so it holds for as long as the screens stay the same.</summary>
    private bool showsScreensAlone;

    /// <summary>For how long the last frame was busy with OpenGL or waited for it; all else is the game's own work.</summary>
    public TimeSpan DrawingTime { get; private set; }

    public long TrianglesDrawn => world.TrianglesDrawn;

    private static double Now => SDL_GetTicksNS() / 1e9;

    private static bool HasModels => OrthoCamera.Main is not null || Screens.Showcases.Count > 0;

    public void Draw()
    {
        DrawingTime = default;
        if (Device.IsMinimised && !hidden.TriesAgain(Now)) return;
        // Photos that the screens ask for are OpenGL's work too, and wait until the last picture is finished.
        var before = drawing.TimeTaken;
        Prepare();
        if (!Device.IsMinimised && showsScreensAlone && !HasModels && screens.Changed.Count == 0) return;
        Paint();
        DrawingTime = drawing.TimeTaken - before - placingBehind;
    }

    /// <summary>One picture of a film, without the checks of a single one.</summary>
    public void SaveFrame(string path)
    {
        Prepare();
        drawing.Run(() =>
        {
            PaintAtOnce();
            using var picture = Pictures.Read(gl, PixelWidth, PixelHeight);
            picture.Save(path);
        });
    }

    public void SavePicture(string path)
    {
        Prepare();
        drawing.Run(() =>
        {
            PaintAtOnce();
            using var picture = Pictures.Read(gl, PixelWidth, PixelHeight);
            picture.Save(path);
            if (picture.IsEmpty()) throw new ScriptException("the picture is empty");
            if (OrthoCamera.Main is { } camera)
                new StreetCheck(gl, world, camera, PixelWidth, PixelHeight).Check(picture, screens.Bitmap);
        });
    }

    /// <summary>Screens come first, because they may ask for pictures of things.</summary>
    private void Prepare()
    {
        screens = Screens.Paint(PixelWidth, PixelHeight);
        world.Sort(OrthoCamera.Main);
    }

    /// <summary>
    /// While the backdrop is copied, the game's own thread takes from the scene all that moves. Then it goes on with its next step,
    /// and the picture is finished meanwhile.
    /// </summary>
    private void Paint()
    {
        var placed = world.PlacingTime;
        drawing.Run(beginPicture);
        placingBehind = world.PlacingTime - placed;
        if (OrthoCamera.Main is { } camera)
        {
            drawing.Begin(copyBackdrop);
            world.PlaceMoving(camera);
        }
        drawing.Begin(finishPicture);
    }

    private void BeginPicture()
    {
        final.Take(screens);
        showsScreensAlone = !HasModels;
        hasStreet = OrthoCamera.Main is not null;
        if (hasStreet) world.Begin(OrthoCamera.Main!, PixelWidth, PixelHeight, inWindow: true);
    }

    private void FinishPicture()
    {
        final.Draw(hasStreet ? world.DrawMoving() : null);
        var mayBeHidden = isOnWayland && !Device.IsInFront;
        // Or the swap may have to wait for the drawing too, and on a slow machine the window would seem hidden.
        if (mayBeHidden) gl.Finish();
        var began = Now;
        SDL_GL_SwapWindow(window);
        hidden.Note(mayBeHidden ? Now - began : 0);
    }

    private void PaintAtOnce()
    {
        // The window doesn't show this one.
        showsScreensAlone = false;
        final.Take(screens);
        final.Draw(OrthoCamera.Main is { } camera ? world.Draw(camera, PixelWidth, PixelHeight, inWindow: true) : null);
    }
}
