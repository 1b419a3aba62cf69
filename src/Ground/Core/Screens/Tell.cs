namespace LadleLane.Game;

/// <summary>Lets what lies below the screens speak to the player. The texts are whole sentences, not ids.</summary>
public static class Tell
{
    /// <summary>The player has to confirm it.</summary>
    public static Action<string> Aloud { get; set; } = Unheard;

    /// <summary>It goes by itself.</summary>
    public static Action<string> InPassing { get; set; } = Unheard;

    private static void Unheard(string text) => Log.Warn($"Nobody was there to say: {text}");
}
