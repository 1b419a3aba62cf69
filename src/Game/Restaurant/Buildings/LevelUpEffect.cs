namespace LadleLane.Game;

/// <summary>The burst over a building that got better. Levels that follow each other at once share one.</summary>
public sealed class LevelUpEffect
{
    private bool canSpawnEffect = true;

    public async Task Show(SceneObject? place, bool isStar = false)
    {
        if (place.IsNull()) return;
        LevelTune.Play(isStar);
        if (!canSpawnEffect) return;
        using var burst = Props.Borrow(Props.Template("LvUP_Effect"), place);
        canSpawnEffect = false;
        await Wait.Unscaled(0.2);
        canSpawnEffect = true;
        await Wait.Unscaled(0.6);
    }
}
