using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>
/// The game's window: in Pictures.cs what it shows, in Pace.cs how often, in Events.cs what happens to it, in Input.cs what the
/// player does.
/// </summary>
public sealed unsafe partial class GameWindow
{
    private SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GL gl;
    private readonly WorldRenderer world;
    private readonly FinalPass final;
    private readonly DrawingThread drawing = new();

    /// <summary>None when a size was asked for at the start, which isn't the player's choice.</summary>
    private WindowSize? size;

    private GameWindow(SDL_Window* window, SDL_GLContextState* context, bool actsAsCard)
    {
        this.window = window;
        this.context = context;
        Hand = new WindowHand(this);
        gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        SDL_GL_SetSwapInterval(1);
        lateness = actsAsCard ? null : new Lateness();
        var hasCard = actsAsCard || !GlState.IsSoftware(gl);
        world = new WorldRenderer(gl, hasCard);
        final = new FinalPass(gl, world.Showcases);
        GlProgram.EndCompiling(gl);
        (beginPicture, copyBackdrop, finishPicture) = (BeginPicture, world.CopyBackdrop, FinishPicture);
        if (!hasCard) MoveDrawing();
        PictureBooth.Painter = new PhotoOrders(world.Photographer, drawing);
        Resize();
    }

    /// <summary>None when there is no screen to open it on, or no OpenGL: the console says why.</summary>
    public static GameWindow? Open(StartOptions options, string title)
    {
        SystemMemory.Keep();
        SystemMemory.GiveBackRegularly();
        if (!Desk.Open() && !(options.Drive is not null && Desk.OpenUnseen())) return Fail();
        var (width, height) = options.Size ?? WindowSize.Wished();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var flags =
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (options.Size is null && WindowSize.WasMaximised) flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        var window = SDL_CreateWindow(title, width, height, flags);
        if (window is null) return Fail();
        var context = SDL_GL_CreateContext(window);
        if (context is null) return Fail();
        Device.DotsPerInch = 96 * Math.Max(1, SDL_GetWindowDisplayScale(window));
        WindowIcon.Put(window);
        SDL_SetWindowMinimumSize(window, StartOptions.SmallestSide, StartOptions.SmallestSide);
        return new GameWindow(window, context, options.ActsAsCard) { size = options.Size is null ? new WindowSize() : null };
    }

    public SDL_WindowID Id => SDL_GetWindowID(window);
    public int PixelWidth { get; private set; }
    public int PixelHeight { get; private set; }

    /// <summary>To so many pixels, as a player would by its corner.</summary>
    public void SetSize(int width, int height)
    {
        if (Desk.IsUnseen)
        {
            MoveIntoAnother(width, height);
            return;
        }
        var density = SDL_GetWindowPixelDensity(window);
        SDL_SetWindowSize(window, (int)(width / density), (int)(height / density));
    }

    public void Close()
    {
        size?.Keep();
        PictureBooth.Painter = null;
        drawing.Run(() => SDL_GL_DestroyContext(context));
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>OpenGL answers only to the thread that has the context.</summary>
    private void MoveDrawing()
    {
        SDL_GL_MakeCurrent(window, null);
        drawing.Open();
        drawing.Run(() => SDL_GL_MakeCurrent(window, context));
    }

    /// <summary>What is drawn into a window off the screen keeps the size that it began with.</summary>
    private void MoveIntoAnother(int width, int height)
    {
        var former = window;
        window = SDL_CreateWindow(SDL_GetWindowTitle(former), width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        drawing.Run(() => SDL_GL_MakeCurrent(window, context));
        SDL_DestroyWindow(former);
        Resize();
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
