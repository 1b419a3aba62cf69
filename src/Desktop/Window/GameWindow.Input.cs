using SDL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>Mouse, touch and keys, handed on in points of the design canvas.</summary>
public sealed unsafe partial class GameWindow
{
    private readonly Touchpad touchpad = new(OperatingSystem.IsMacOS());

    /// <summary>A script's finger and keys.</summary>
    internal Hand Hand { get; }

    private void HandleInput(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.PointerMove(ToDesign(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.button == 1:
                Input.PointerDown(ToDesign(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.button == 1:
                Input.PointerUp(ToDesign(happened.button.x, happened.button.y));
                break;
            case >= SDL_EventType.SDL_EVENT_FINGER_DOWN and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                HandleFinger(happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Wheel(ClicksOf(happened.wheel));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !happened.key.repeat || Input.Focus is not null:
                Input.Key(SDL_GetKeyName(happened.key.key)?.ToLowerInvariant() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Text(happened.text.GetText() ?? "");
                break;
        }
    }

    /// <summary>A list goes as far as the fingers on a touchpad do. Windows and X11 make clicks of their way, and stay with that.</summary>
    private float ClicksOf(in SDL_MouseWheelEvent wheel)
    {
        var knowsPoints = isOnWayland || OperatingSystem.IsMacOS();
        if (!knowsPoints || !touchpad.WasMoved(wheel.y, wheel.timestamp / 1e9)) return wheel.y;
        var way = wheel.y * Touchpad.PointsInAClick * SDL_GetWindowPixelDensity(window) / DesignCanvas.Scale;
        return way / ScrollArea.WheelStep;
    }

    /// <summary>Those on a touchpad move the mouse, and only that counts.</summary>
    private static void HandleFinger(in SDL_TouchFingerEvent touch)
    {
        if (SDL_GetTouchDeviceType(touch.touchID) > SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT) return;
        var (finger, point) = ((ulong)touch.fingerID, DesignCanvas.FromWindow(new Vector2(touch.x, touch.y) * DesignCanvas.Window));
        switch (touch.type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Input.PointerDown(point, finger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Input.PointerMove(point, finger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                Input.PointerUp(point, finger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Input.PointerLost(finger);
                break;
        }
    }

    /// <summary>Events count in the window's own points, which some screens make of several pixels.</summary>
    private Vector2 ToDesign(float x, float y) => DesignCanvas.FromWindow(new Vector2(x, y) * SDL_GetWindowPixelDensity(window));

    internal Vector2 FromDesign(Vector2 point) => DesignCanvas.ToWindow(point) / SDL_GetWindowPixelDensity(window);
}
