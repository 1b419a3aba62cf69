namespace LadleLane.Engine;

/// <summary>Takes its object away some seconds after it has been shown.</summary>
public sealed class ShowFor : Behaviour
{
    private float left;

    public float Seconds { get; set; } = 2;

    protected override void OnEnabled() => left = Seconds;

    protected override void Update()
    {
        left -= Clocks.UnscaledDelta;
        if (left <= 0) Object.SetActive(false);
    }
}
