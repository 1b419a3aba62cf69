namespace LadleLane.Game;

/// <summary>One button of the strip of shortcuts: when it is there, when it has a dot, and where it leads.</summary>
public sealed record Shortcut(
    ShortCutBtn.eBtnType Type, string Sign, Func<bool> IsThere, Func<bool> HasSomething, Func<SceneObject?> Target);

/// <summary>On the static method by which a visitor or a small game gives its <see cref="Shortcut"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HasShortcutAttribute : Attribute;
