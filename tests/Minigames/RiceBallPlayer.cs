namespace LadleLane.Tests;

/// <summary>Plays the lunch box as a practised player would: onto an equal ball if one lies free, else beside the next larger.</summary>
internal sealed class RiceBallPlayer(RiceBallMinigameController play)
{
    private const float Wall = 4, Floor = -5.9f, Near = 0.25f;

    private IEnumerable<RiceBallMinigame_Onigiri> InBox => play.Balls.Where(ball => ball != play.Hanging);

    /// <param name="thinking">Seconds that each ball hangs before it is dropped.</param>
    public void PlayToTheEnd(double thinking)
    {
        while (Street.RunUntil(() => !play.IsPlaying || play is { CanDrop: true, Hanging: not null }, 10) && play.IsPlaying)
        {
            Street.Run(thinking);
            if (play.Hanging is { } ball) Input.Press(play.camera.WorldToScreen(play.box.Object.ToWorld(BestPlace(ball))));
        }
    }

    private Vector3 BestPlace(RiceBallMinigame_Onigiri ball) => Enumerable.Range(0, 41)
        .Select(step => Landing(ball, (Wall - ball.Radius) * (step / 20f - 1))).MaxBy(place => Worth(ball, place));

    private Vector3 Landing(RiceBallMinigame_Onigiri ball, float x)
    {
        var heights = from other in InBox
                      let reach = other.Radius + ball.Radius
                      let aside = other.Object.LocalPosition.X - x
                      where Math.Abs(aside) < reach
                      select other.Object.LocalPosition.Y + MathF.Sqrt(reach * reach - aside * aside);
        return new Vector3(x, heights.Append(Floor + ball.Radius).Max(), 0);
    }

    /// <summary>Large balls belong low and to the left, and never on top of small ones.</summary>
    private float Worth(RiceBallMinigame_Onigiri ball, Vector3 place)
    {
        var touched = Touching(place, ball.Radius);
        if (touched.Find(other => other.Level == ball.Level) is { } twin) return 100 + 10 * Chain(twin) - Gap(twin, place, ball.Radius);
        var company = touched.Sum(other => other.Level == ball.Level + 1 ? 4f : other.Level < ball.Level ? -other.Level : 0);
        return company - place.Y - place.X * (ball.Level - 3) * 0.2f;
    }

    /// <summary>How many more merges would follow one with this ball.</summary>
    private int Chain(RiceBallMinigame_Onigiri from)
    {
        var next = Touching(from.Object.LocalPosition, from.Radius).Find(other => other.Level == from.Level + 1);
        return next is null ? 0 : 1 + Chain(next);
    }

    private List<RiceBallMinigame_Onigiri> Touching(Vector3 place, float radius) =>
        [.. InBox.Where(ball => Gap(ball, place, radius) < Near)];

    private static float Gap(RiceBallMinigame_Onigiri ball, Vector3 place, float radius) =>
        Vector3.Distance(ball.Object.LocalPosition, place) - ball.Radius - radius;
}
