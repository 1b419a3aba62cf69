namespace LadleLane.Game;

/// <summary>How a dish is eaten up. The bones of its model tell what can be bitten off it, the last one first.</summary>
public sealed partial class CatFood
{
    private const string BiteName = "Bite ";
    private const float BiteTime = 0.3f;

    /// <summary>When in its share of the meal a bite is gone: late, or the guest would go on eating from an empty plate.</summary>
    private const float GoneAfter = 0.9f;

    /// <summary>Bite by bite, until only the plate is left.</summary>
    public void EatUp(float seconds)
    {
        MakeWhole();
        var bites = Bites().Reverse().ToArray();
        for (var i = 0; i < bites.Length; i++)
            bites[i].TweenScale(Vector3.Zero, BiteTime).Unscaled().Delay(seconds * (i + GoneAfter) / bites.Length);
    }

    private void MakeWhole()
    {
        foreach (var bite in Bites())
        {
            Tween.Kill(bite);
            bite.LocalScale = Vector3.One;
        }
    }

    private IEnumerable<SceneObject> Bites() => Object.Below().Where(part => part.Name.StartsWith(BiteName, StringComparison.Ordinal));
}
