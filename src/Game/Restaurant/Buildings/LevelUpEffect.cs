namespace LadleLane.Game;

/// <summary>The burst over a building that got better. Levels that follow each other at once share one.</summary>
public sealed class LevelUpEffect
{
    private bool canSpawnEffect = true;

    public async Task Show(SceneObject? place)
    {
        if (!canSpawnEffect || place.IsNull()) return;
        using var burst = Props.Borrow(Props.Template("LvUP_Effect"), place);
        SoundController.PlaySfx(eSFX.SFX_LevelUp, true);
        canSpawnEffect = false;
        await Wait.Unscaled(0.2);
        canSpawnEffect = true;
        await Wait.Unscaled(0.6);
    }
}
