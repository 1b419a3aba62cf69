namespace LadleLane.Game;

/// <summary>The basket of fresh noodles.</summary>
public sealed class NoodleArea : RamenStation
{
    protected override void OnClick() => Play.OnClickNoodle(Object.Position);
}
