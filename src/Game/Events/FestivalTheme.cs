using SkiaSharp;

namespace LadleLane.Game;

/// <summary>What a festival looks like.</summary>
/// <param name="Name">Its pictures are "festival_NAME" and "festival_NAME_sign", its effect is "Air_NAME".</param>
/// <param name="Host">The cat that dances before its scenery.</param>
public sealed record FestivalTheme(string Name, string Host, string AccentName, string GroundName)
{
    public static readonly FestivalTheme Lanterns = new("lanterns", "Cat_Calico", "brick", "sand");
    public static readonly FestivalTheme Blossom = new("blossom", "Cat_Snow", "cherry", "petal");
    public static readonly FestivalTheme Seaside = new("seaside", "Cat_Captain", "sea", "ice");
    public static readonly FestivalTheme Moon = new("moon", "Cat_Granny", "pumpkin", "butter");
    public static readonly FestivalTheme Stars = new("stars", "Cat_Scholar", "dusk", "lilac");

    public string Scenery => $"festival_{Name}";

    public string Sign => $"festival_{Name}_sign";

    /// <summary>What drifts through the air there.</summary>
    public ParticleEffect? Air => Assets.Load<ParticleEffect>($"Air_{Name}");

    /// <summary>Strong enough to carry white letters.</summary>
    public SKColor Accent => Tone.Of(AccentName);

    /// <summary>Pale enough to lie under cells.</summary>
    public SKColor Ground => Tone.Of(GroundName).Shade(0.35f);
}
