namespace LadleLane.Game;

/// <summary>The picture of a burnt pot or a wrong bowl under the finger. Dropped anywhere but on the trash can, nothing changes.</summary>
public sealed class RamanGarbageMovingComp : RamenPiece
{
    private readonly Picture image = new("garbage") { Anchor = Anchor.TopLeft.WithPivot(0.5f, 0.8f), Size = new Vector2(220) };

    public RamenStation? Linked { get; private set; }

    private TrashCanCheckComp TrashCan => Play.GetTrashCanCheckComp();

    public override void Connect(RamenMiniGameController play)
    {
        base.Connect(play);
        play.Hud.Kitchen.Add(image);
    }

    public override void Init()
    {
        Linked = null;
        image.SetActive(false);
        TrashCan.Init();
    }

    public void LinkSlot(RamenStation station, Vector2 pointer)
    {
        Linked = station;
        image.Address = station.GarbageSprite!;
        image.SetActive(true);
        image.SetSiblingIndex(int.MaxValue);
        image.Squash();
        SoundController.PlaySfx("ramen_lift", true);
        MovePos(pointer);
    }

    public void MovePos(Vector2 pointer)
    {
        image.Offset = pointer;
        TrashCan.Follow(pointer);
    }

    public void LinkOut()
    {
        if (Linked is not null && TrashCan.TrashCheck)
        {
            Linked.Init();
            TrashCan.Swallow();
        }
        Init();
    }
}
