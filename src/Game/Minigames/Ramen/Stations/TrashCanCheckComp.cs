namespace LadleLane.Game;

/// <summary>The trash can. It opens its lid for whatever is carried, and wide when that is over it.</summary>
public sealed class TrashCanCheckComp : RamenStation
{
    private const float Ajar = -30, Wide = -95;

    public SceneObject lid = null!;
    public Particles puff = null!;

    /// <summary>What is carried would fall into it.</summary>
    public bool TrashCheck { get; private set; }

    public override void Init()
    {
        TrashCheck = false;
        lid.LocalRotation = Quaternion.Identity;
    }

    public void Follow(Vector2 pointer)
    {
        TrashCheck = Screens.IsOver(Spot, pointer);
        lid.LocalRotation = Angles.ToRotation(new Vector3(TrashCheck ? Wide : Ajar, 0, 0));
    }

    public void Swallow()
    {
        Object.Squash();
        puff.Play();
        SoundController.PlaySfx("ramen_trash", true);
    }

    protected override void Bind(Button spot) => spot.Clicked += Refuse;
}
