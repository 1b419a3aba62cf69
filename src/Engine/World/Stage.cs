namespace LadleLane.Engine;

/// <summary>Everything that can be seen at the moment. The renderer reads it, nobody else needs to.</summary>
public static class Stage
{
    public static List<ModelView> Models { get; } = [];
    public static List<Shadow> Shadows { get; } = [];
    public static List<Particles> Particles { get; } = [];

    /// <summary>Off in a run that nobody watches: then nothing needs to be posed.</summary>
    public static bool IsSeen { get; set; } = true;

    /// <summary>What lies behind everything.</summary>
    public static uint Background { get; set; } = 0xBFDFB2;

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
        Background = 0xBFDFB2;
        OrthoCamera.Reset();
        Picking.Reset();
        Engine.Particles.Reset();
        PictureBooth.Reset();
    }
}
