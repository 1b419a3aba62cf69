using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The picture of the result: the cloth turns pink, the kitchen makes room, and a guest tastes the lunch.</summary>
public sealed class RiceBallFeast : Behaviour
{
    private const float FadeTime = 0.5f, MoveTime = 0.9f, GuestComes = 1, RaysCome = 2, YummyComes = 0.5f, ShineTime = 0.7f;

    /// <summary>The camera goes down, so that the box stands above the card with the score.</summary>
    private static readonly Vector3 lowered = new(0, -1.9f, 0);

    public ModelView cloth = null!;
    public Material pink = null!;
    public SceneObject rig = null!, kitchen = null!, rays = null!;
    public Animator guest = null!;

    public void Clear()
    {
        Tween.Kill(this);
        Tween.Kill(rig);
        cloth.Material = null;
        rig.LocalPosition = Vector3.Zero;
        kitchen.SetActive(true);
        rays.SetActive(false);
        guest.Object.SetActive(false);
    }

    /// <summary>Done when the guest has found it good.</summary>
    public async Task Play(CancellationToken token)
    {
        kitchen.SetActive(false);
        Tween.Run(this, FadeTime, share => Tint(cloth, slot => pink.Slots[slot], share)).Unscaled();
        rig.TweenLocalPosition(lowered, MoveTime).Ease(Ease.InOutSine).Unscaled();
        await Wait.Unscaled(GuestComes, token);
        guest.Object.SetActive(true);
        guest.Play("Taste_Lunch", 0);
        await Wait.Unscaled(RaysCome, token);
        rays.SetActive(true);
        rays.LocalScale = new Vector3(0.01f);
        rays.TweenScale(Vector3.One, ShineTime).Unscaled();
        await Wait.Unscaled(YummyComes, token);
        guest.Play("Enjoy_Lunch");
        SoundController.PlaySfx(eSFX.SFX_RiceBallGame_Yummy, true);
    }

    /// <summary>Clay can't be seen through, so a thing fades in by taking its own colours out of the cloth's.</summary>
    public void FadeIn(ModelView thing, float seconds)
    {
        var ground = cloth.Model!.Slots[0].Colour;
        Tween.Run(thing, seconds, share => Tint(thing, _ => ground, 1 - share)).Unscaled();
    }

    private static void Tint(ModelView view, Func<string, uint> colourOfSlot, float share) => view.Material = new Material("Fading",
        view.Model!.Slots.ToDictionary(slot => slot.Name, slot => (uint)new SKColor(slot.Colour).Mix(colourOfSlot(slot.Name), share)));
}
