namespace LadleLane.Engine;

/// <summary>Everything that can be seen at the moment. The renderer reads it, nobody else needs to.</summary>
public static class Stage
{
    public const uint PlainBackground = 0xBFDFB2;

    private static readonly StageContents world = new();

    public static List<ModelView> Models => world.Models;
    public static List<Shadow> Shadows => world.Shadows;
    public static List<Particles> Particles => world.Particles;

    /// <summary>Off in a run that nobody watches: then nothing needs to be posed.</summary>
    public static bool IsSeen { get; set; } = true;

    /// <summary>What lies behind everything.</summary>
    public static uint Background { get; set; } = PlainBackground;

    /// <summary>The stage that a thing stands on: that of a showcase, or the world's.</summary>
    internal static StageContents Of(SceneObject thing) => thing.GetAbove<StageContents>() ?? world;

    internal static void RegisterKinds()
    {
        Assets.Register("models", ModelFile.Load);
        Assets.Register("materials", Material.Read);
        Assets.Register("animations", Clip.Read);
        Assets.Register("effects", ParticleEffect.Read);
        Assets.Register("timelines", TimelineScript.Read);
    }

    internal static void Reset()
    {
        Models.Clear();
        Shadows.Clear();
        Particles.Clear();
        Background = PlainBackground;
        OrthoCamera.Reset();
        Picking.Reset();
        Engine.Particles.Reset();
        PictureBooth.Reset();
    }
}
