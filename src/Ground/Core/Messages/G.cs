namespace LadleLane.Game;

/// <summary>The root of the game: there before the first scene, and there until the end.</summary>
public sealed class G : Behaviour
{
    public static G? Instance { get; private set; }

    /// <summary>Carries every message that features send each other.</summary>
    public static MessageBus Msg { get; private set; } = new();

    /// <summary>The first thing that a started game does.</summary>
    public static void Initialize()
    {
        Msg = new MessageBus();
        Instance = Scenes.Persistent.Add(Assets.Load<ObjectTemplate>("Global")?.Create() ?? new SceneObject("Global")).AddBehaviour<G>();
        Clocks.FrameRate = OptionUtil.FrameRate;
    }

    [FreshStart]
    public static void Reset()
    {
        Instance = null;
        Msg = new MessageBus();
    }
}

public static class _MsgBrokerEx
{
    public static void Publish<T>(T message) => G.Msg.Publish(message);
}

/// <summary>Asks for a named effect, shown below the given object.</summary>
public readonly record struct OnShowAnim(string animName, SceneObject parentObj);

public static class CommonEffect
{
    /// <summary>There is no effect that is common to everything: ask for one by name with <see cref="OnShowAnim"/>.</summary>
    public static void Show(SceneObject parentObj) { }
}
