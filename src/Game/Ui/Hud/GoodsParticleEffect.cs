namespace LadleLane.Game;

/// <summary>Icons that fly from where something was earned to the counter of it.</summary>
public sealed class GoodsParticleEffect : Behaviour
{
    /// <summary>What an effect is made from. It lies over all screens but the questions.</summary>
    public static readonly ObjectTemplate Template = new("Goods Effect", () =>
    {
        var stream = new IconStream("Goods Effect");
        stream.AddBehaviour<GoodsParticleEffect>();
        stream.Finished += () => Pool.Despawn(stream);
        stream.Arrived += () => Land(stream);
        return stream;
    });

    private IconStream effect => (IconStream)Object;

    public void SetSprite(string address) => effect.Sprite = Sprite.Find(address);

    public void Play(EffectPerSecEnum effectPerSecEnum, SceneObject currentTransform, EffectCameraType effectCameraType, SceneObject attractorTargetTransform)
    {
        var place = PlaceOf(currentTransform, effectCameraType);
        effect.SetParent(Overlay.Canvas, keepWorld: false);
        effect.Position = new Vector3(place, 0);
        effect.Rate = RateOf(effectPerSecEnum);
        effect.Goal = attractorTargetTransform as Widget;
        effect.Play();
    }

    public static float RateOf(EffectPerSecEnum effectPerSecEnum) => effectPerSecEnum switch
    {
        EffectPerSecEnum.ONE => 1,
        EffectPerSecEnum.LOW => 15,
        EffectPerSecEnum.MEDIUM => 30,
        EffectPerSecEnum.HIGH => 50,
        EffectPerSecEnum.VERY_HIGH => 75,
        _ => throw new ArgumentOutOfRangeException(nameof(effectPerSecEnum)),
    };

    /// <summary>On the design canvas. Things of the world are looked up through the camera, widgets are there already.</summary>
    private static Vector2 PlaceOf(SceneObject source, EffectCameraType effectCameraType)
    {
        if (!Enum.IsDefined(effectCameraType)) throw new ArgumentOutOfRangeException(nameof(effectCameraType));
        if (source is not Widget widget) return OrthoCamera.Main?.WorldToScreen(source.Position) ?? Vector2.Zero;
        var area = widget.RectInCanvas;
        return new Vector2(area.MidX, area.MidY);
    }

    /// <summary>The counter nods at what arrives.</summary>
    private static void Land(IconStream stream)
    {
        if (stream.Goal is not { } goal) return;
        Tween.Kill(goal);
        goal.LocalScale = new Vector3(1.25f);
        goal.TweenScale(Vector3.One, 0.18f).Unscaled();
    }
}
