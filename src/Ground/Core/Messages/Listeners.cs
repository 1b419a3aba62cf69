namespace LadleLane.Game;

/// <summary>
/// Raises events that come in the middle of something, such as a change of the player's data. So a listener that fails is logged,
/// and keeps neither the other listeners from hearing nor the rest of the goods from arriving.
/// </summary>
public static class Listeners
{
    public static void Raise(this Action? listeners) => Each(listeners, 0, static (listener, _) => listener());

    public static void Raise<T>(this Action<T>? listeners, T news) => Each(listeners, news, static (listener, it) => listener(it));

    public static void Raise(this VoidDelegate? listeners) => Each(listeners, 0, static (listener, _) => listener());

    public static void Raise(this BoolDelegate? listeners, bool value) => Each(listeners, value, static (listener, it) => listener(it));

    public static void Raise(this IntDelegate? listeners, int value) => Each(listeners, value, static (listener, it) => listener(it));

    public static void Raise(this DoubleDelegate? listeners, double value) => Each(listeners, value, static (listener, it) => listener(it));

    public static void Raise(this StringDelegate? listeners, string text) => Each(listeners, text, static (listener, it) => listener(it));

    public static void Raise(this IntIntDelegate? listeners, int first, int second) =>
        Each(listeners, (first, second), static (listener, it) => listener(it.first, it.second));

    public static void Raise(this StringIntDelegate? listeners, string text, int number) =>
        Each(listeners, (text, number), static (listener, it) => listener(it.text, it.number));

    public static void Raise(this StringDoubleDelegate? listeners, string text, double number) =>
        Each(listeners, (text, number), static (listener, it) => listener(it.text, it.number));

    private static void Each<TListener, TNews>(TListener? listeners, TNews news, Action<TListener, TNews> tell) where TListener : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                tell(listener, news);
            }
            catch (Exception failed)
            {
                Log.Once(LogLevel.Error, $"{listener.Method.Name} failed as a listener: {failed}");
            }
        }
    }
}
