/*
 * Checks whether objects and behaviours are still there, and finds or adds behaviours, sets layers
 * and toggles activity. Destroyed things count as null, and the IsNull pair negates the IsNotNull
 * pair, so both always agree.
 */
using System.Diagnostics.CodeAnalysis;

namespace LadleLane.Game;

public static class SceneObjectEx
{
    /// <summary>There, and not destroyed.</summary>
    public static bool IsNotNull([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    /// <summary>
    /// A behaviour goes with its object: it counts as null once that is destroyed.
    /// </summary>
    public static bool IsNotNull([NotNullWhen(true)] this Behaviour? behaviour) => behaviour is { Object.IsDestroyed: false };

    public static bool IsNull([NotNullWhen(false)] this SceneObject? thing) => !thing.IsNotNull();

    public static bool IsNull([NotNullWhen(false)] this Behaviour? behaviour) => !behaviour.IsNotNull();

    /// <summary>
    /// Overwrites whatever layers the descendants had of their own.
    /// </summary>
    public static void SetLayerRecursively(this SceneObject thing, string layer)
    {
        thing.Layer = layer;
        foreach (var child in thing.Children) child.SetLayerRecursively(layer);
    }

    public static bool ContainsInLayerMask(this SceneObject thing, params ReadOnlySpan<string> layers) => layers.Contains(thing.Layer);

    public static T AddOrGetComponent<T>(this SceneObject thing) where T : Behaviour, new() =>
        thing.Get<T>() ?? thing.AddBehaviour<T>();

    /// <summary>
    /// Also accepts a behaviour of a derived type. Otherwise the kind must be a Behaviour with a
    /// public parameterless constructor, or creating it throws.
    /// </summary>
    public static Behaviour AddOrGetComponent(this SceneObject thing, Type kind) =>
        thing.Behaviours.FirstOrDefault(kind.IsInstanceOfType) ?? thing.AddBehaviour((Behaviour)Activator.CreateInstance(kind)!);

    public static void ToggleActive(this SceneObject thing) => thing.SetActive(!thing.IsActive);
}
