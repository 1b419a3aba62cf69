using System.Diagnostics;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>The game's window: what it shows, and in Input.cs what the player does with it.</summary>
public sealed unsafe partial class GameWindow
{
    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GL gl;
    private readonly WorldRenderer world;
    private readonly FinalPass final;
    private readonly FramePacer pacer = new();
    private readonly bool isSoftware;

    /// <summary>A size that was asked for at the start isn't the player's choice.</summary>
    private bool keepsSize;

    /// <summary>A picture has been drawn that the window doesn't show yet.</summary>
    private bool hasPicture;

    /// <summary>The last picture had no models in it, so it holds for as long as the screens stay the same.</summary>
    private bool showsScreensAlone;

    private GameWindow(SDL_Window* window, SDL_GLContextState* context)
    {
        this.window = window;
        this.context = context;
        gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        isSoftware = GlState.IsSoftware(gl);
        SDL_GL_SetSwapInterval(1);
        world = new WorldRenderer(gl);
        final = new FinalPass(gl, world.Showcases);
        Resize();
    }

    /// <summary>None when there is no screen to open it on, or no OpenGL: the console says why.</summary>
    public static GameWindow? Open((int Width, int Height)? size, string title)
    {
        SystemMemory.Keep();
        SystemMemory.GiveBackRegularly();
        if (!Desk.Open()) return Fail();
        var (width, height) = size ?? WindowSize.Wished();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        var flags =
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (size is null && WindowSize.WasMaximised) flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        var window = SDL_CreateWindow(title, width, height, flags);
        if (window is null) return Fail();
        var context = SDL_GL_CreateContext(window);
        if (context is null) return Fail();
        Device.DotsPerInch = 96 * Math.Max(1, SDL_GetWindowDisplayScale(window));
        WindowIcon.Put(window);
        SDL_SetWindowMinimumSize(window, StartOptions.SmallestSide, StartOptions.SmallestSide);
        return new GameWindow(window, context) { keepsSize = size is null };
    }

    public int PixelWidth { get; private set; }
    public int PixelHeight { get; private set; }

    /// <summary>What OpenGL took of the last frame to draw the world and show it; all else is the game's own work.</summary>
    public TimeSpan DrawingTime { get; private set; }

    private static bool HasModels => OrthoCamera.Main is not null || Screens.Showcases.Count > 0;

    public void Draw()
    {
        DrawingTime = default;
        if (Device.IsMinimised) return;
        var screens = Prepare();
        var (start, placed) = (Stopwatch.GetTimestamp(), world.PlacingTime);
        Present();
        if (!showsScreensAlone || HasModels || screens.Changed.Count > 0) Paint(screens);
        if (isSoftware) gl.Flush();
        else Present();
        DrawingTime = Stopwatch.GetElapsedTime(start) - (world.PlacingTime - placed);
    }

    /// <summary>
    /// Sleeps until the next frame is due. Without a card and short of time, the picture is shown only after the game's next step:
    /// the other cores finish it meanwhile.
    /// </summary>
    public void WaitForNextFrame()
    {
        if (!pacer.IsLate) Present();
        pacer.Wait();
    }

    /// <summary>One picture of a film, without the checks of a single one.</summary>
    public void SaveFrame(string path)
    {
        Paint(Prepare());
        using var picture = Pictures.Read(gl, PixelWidth, PixelHeight);
        picture.Save(path);
    }

    public void SavePicture(string path)
    {
        var screens = Prepare();
        var street = Paint(screens);
        using var picture = Pictures.Read(gl, PixelWidth, PixelHeight);
        picture.Save(path);
        if (picture.IsEmpty()) throw new ScriptException("the picture is empty");
        if (street is not null)
            new StreetCheck(gl, world, OrthoCamera.Main!, PixelWidth, PixelHeight).Check(picture, street, screens.Bitmap);
    }

    public void Close()
    {
        if (keepsSize) WindowSize.Keep(window);
        PictureBooth.Painter = null;
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>Screens come first, because they may ask for pictures of things.</summary>
    private ScreenPicture Prepare()
    {
        var picture = Screens.Paint(PixelWidth, PixelHeight);
        world.Sort(OrthoCamera.Main);
        return picture;
    }

    /// <summary>Gives the world as it lies behind the screens.</summary>
    private Surface? Paint(in ScreenPicture screens)
    {
        var behind = OrthoCamera.Main is { } camera ? world.Draw(camera, PixelWidth, PixelHeight) : null;
        final.Draw(behind, screens);
        showsScreensAlone = !HasModels;
        hasPicture = true;
        return behind;
    }

    private void Present()
    {
        if (hasPicture) SDL_GL_SwapWindow(window);
        hasPicture = false;
    }

    private void Resize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        PixelWidth = Math.Max(1, width);
        PixelHeight = Math.Max(1, height);
        DesignCanvas.Resize(PixelWidth, PixelHeight);
    }

    private static GameWindow? Fail()
    {
        var why = $"No window can be opened: {SDL_GetError()}";
        Console.Error.WriteLine(why);
        CrashReport.Write(why);
        SDL_Quit();
        return null;
    }
}
