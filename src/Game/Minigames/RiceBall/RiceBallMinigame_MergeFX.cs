namespace LadleLane.Game;

/// <summary>A ring, stars and grains of rice that fly from a merge.</summary>
public sealed class RiceBallMinigame_MergeFX : Behaviour
{
    public List<SceneObject> listTr = [];
    public float fxDuration = 1;

    public void StartFx(float scale)
    {
        SetScale(scale);
        FxSequence().Forget();
    }

    public void SetScale(float scale)
    {
        foreach (var part in listTr) part.LocalScale = new Vector3(scale);
        foreach (var sparks in Object.GetAll<Particles>()) sparks.Scale = scale;
    }

    private async Task FxSequence()
    {
        Object.Get<Animator>()!.Play("Merge_Burst", 0);
        await Wait.Unscaled(fxDuration, Alive);
        Pool.Despawn(Object);
    }
}
