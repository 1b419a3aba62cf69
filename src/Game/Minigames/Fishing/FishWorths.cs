namespace LadleLane.Game;

/// <summary>Writes over each fish that is still to come what it is worth. Those to wait for stand out.</summary>
public sealed class FishWorths : Behaviour
{
    private const float Lift = 0.45f, Passed = 0.5f, InSight = 11, Small = 46, Large = 72;

    private readonly List<Label> labels = [];
    private bool hasBegun;

    public required FishingController Play { get; init; }

    private Widget Sheet => (Widget)Object;

    private static Vector2 Middle => new(DesignCanvas.Width / 2, DesignCanvas.Height / 2);

    protected override void OnEnabled() => hasBegun = false;

    /// <summary>From the countdown on, until nothing more can be caught.</summary>
    protected override void LateUpdate()
    {
        hasBegun |= Play.IsRising;
        if (hasBegun && !Play.IsRising) Sheet.SetActive(false);
        var hook = Play.FishZone.ToLocal(Play.endPoint.Object.Position).Y;
        for (var i = 0; i < Play.SpawnedFishes.Count; i++) Show(Play.SpawnedFishes[i], i, hook);
    }

    private void Show(Fish fish, int index, float hook)
    {
        var ahead = fish.Object.LocalPosition.Y - hook;
        var isSeen = !fish.Catch && ahead is > -Passed and < InSight;
        if (index == labels.Count) labels.Add(Sheet.Add(Letters.Edged("worth", Small, "sea")));
        labels[index].SetActive(isSeen);
        if (isSeen) Place(labels[index], fish);
    }

    private void Place(Label label, Fish fish)
    {
        label.Text = fish.FishInfo.Score.ToLookUpString();
        label.LetterSize = Play.IsPrize(fish) ? Large : Small;
        label.Colour = Tone.Of(Play.IsPrize(fish) ? "butter" : "white");
        label.Offset = Play._fishingCam.WorldToScreen(fish.Object.Position + Vector3.UnitY * (fish.Size.Y + Lift)) - Middle;
    }
}
