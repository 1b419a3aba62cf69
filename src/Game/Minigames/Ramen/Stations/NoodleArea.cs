namespace LadleLane.Game;

/// <summary>The basket of fresh noodles.</summary>
public sealed class NoodleArea : RamenStation
{
    public void OnClickNoddle()
    {
        if (!Play.OnClickNoodle(Object.Position)) Refuse();
    }

    protected override void Bind(Button spot) => spot.Clicked += OnClickNoddle;
}
