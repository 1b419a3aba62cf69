namespace LadleLane.Game;

/// <summary>Stands in until icons can fly over the screens.</summary>
public sealed class GoodsParticleEffect : Behaviour
{
    public void SetSprite(string address)
    {
    }

    public void Play(EffectPerSecEnum effectPerSecEnum, SceneObject currentTransform, EffectCameraType effectCameraType, SceneObject attractorTargetTransform) =>
        Pool.Despawn(Object);
}
