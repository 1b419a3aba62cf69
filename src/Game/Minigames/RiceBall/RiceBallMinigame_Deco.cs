namespace LadleLane.Game;

/// <summary>The flowers that open on the lid, one after another: they are this object's children.</summary>
public sealed class RiceBallMinigame_Deco : Behaviour
{
    private const float ShowTime = 2.5f;

    public float[] listDelay = [];

    public void Init()
    {
        foreach (var flower in Object.Children) flower.SetActive(false);
    }

    public async Task DecoSequence(CancellationToken token)
    {
        Init();
        foreach (var (flower, delay) in Object.Children.Zip(listDelay)) Bloom(flower, delay, token).Forget();
        await Wait.Unscaled(ShowTime, token);
    }

    private static async Task Bloom(SceneObject flower, float delay, CancellationToken token)
    {
        await Wait.Unscaled(delay, token);
        flower.SetActive(true);
        flower.Get<Animator>()!.Play("Lid_Bloom", 0);
        SoundController.PlaySfx(eSFX.SFX_RiceBallGame_Flower, true);
    }
}
