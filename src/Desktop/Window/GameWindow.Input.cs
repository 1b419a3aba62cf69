using SDL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>Every event is handed on by itself and in its order, so that ten quick clicks are ten presses.</summary>
public sealed unsafe partial class GameWindow
{
    /// <summary>The player wants to leave: the close button, or a signal from outside.</summary>
    public event Action? WantsClose;

    public bool IsMinimised { get; private set; }

    public bool HasFocus { get; private set; } = true;

    public void PumpEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Handle(happened);
    }

    private void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                WantsClose?.Invoke();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Resize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                IsMinimised = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                IsMinimised = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                HasFocus = happened.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED;
                break;
            default:
                HandleInput(happened);
                break;
        }
    }
}
