namespace LadleLane.Game;

/// <summary>One cat at a time sinks into it for a little rest.</summary>
public sealed class InteractiveDeco_Sofa : InteractiveBase
{
    private const float SitTime = 1, RestTime = 4, RiseTime = 0.65f;

    /// <summary>What the sofa does meanwhile.</summary>
    public Timeline? timeline;
    public required SceneObject Cha_point_start;
    public required SceneObject Cha_point_sit;
    public required SceneObject Cat_point_end;
    public bool isBusy;

    public Task PlayInteractive(Cat cat, CancellationToken token)
    {
        isBusy = true;
        return Host(cat, Cha_point_start, visit => Rest(cat, visit), () => isBusy = false, token);
    }

    protected override void Awake() => timeline?.Bind("Body", Object.Find("Body")!);

    private async Task Rest(Cat cat, CancellationToken token)
    {
        MoveOnto(cat, Cha_point_sit);
        cat.Play("Sit");
        timeline?.Object.SetActive(true);
        timeline?.Play();
        await Wait.Unscaled(SitTime, token);
        cat.Play("Sit_Idle");
        await Wait.Unscaled(RestTime, token);
        MoveOnto(cat, Cat_point_end);
        cat.Play("Standup");
        await Wait.Unscaled(RiseTime, token);
    }
}
