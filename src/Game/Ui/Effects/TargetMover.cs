namespace LadleLane.Game;

/// <summary>Slides a part of a popup between two places, such as a cat that looks in from the side.</summary>
public sealed class TargetMover(Widget target, Vector2 originPos, Vector2 destPos)
{
    public float downDuration = 0.4f, upDuration = 0.4f, upScale = 0.15f, originScale = 0.9f;

    public void SetOriginPos() => target.Offset = originPos;

    public void MoveTarget(bool isOn)
    {
        Tween.Kill(target);
        target.TweenOffset(isOn ? destPos : originPos, isOn ? upDuration : downDuration).Ease(isOn ? Ease.OutBack : Ease.InQuad).Unscaled();
    }

    public void ScaleUp()
    {
        target.LocalScale = new Vector3(originScale);
        target.PunchScale(new Vector3(upScale), upDuration).Unscaled().Done(() => target.LocalScale = Vector3.One);
    }
}
