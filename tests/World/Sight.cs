namespace LadleLane.Tests;

internal static class Sight
{
    /// <summary>The player has it before their eyes: a body, and in the picture.</summary>
    public static bool IsDrawn(SceneObject thing) => OrthoCamera.Main!.Sees(thing.Position)
        && thing.GetAll<ModelView>().Any(view => view is { IsRunning: true, Model: not null });
}
