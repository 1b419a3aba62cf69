namespace LadleLane.Game;

/// <summary>Looks along the rim of the box. A ball that is seen there again and again means that the box is full.</summary>
public sealed class RiceBallMinigame_EndLine : Behaviour
{
    private const float Length = 8, Often = 0.1f, Seldom = 0.5f;

    public int endStack = 10;
    public SceneObject oriPos = null!;

    /// <summary>How often each ball has been seen again, by its creation index.</summary>
    private readonly Dictionary<int, int> _dicStack = [];
    private readonly List<PolygonBody> hits = [];

    public async Task CheckSequence(RiceBallMinigameController play, CancellationToken token)
    {
        _dicStack.Clear();
        var start = new Vector2(oriPos.LocalPosition.X, oriPos.LocalPosition.Y);
        while (true)
        {
            play.box.Raycast(start, start + Vector2.UnitX * Length, hits);
            if (hits.Count > 0 && Count(newest: play.CreateIdx - 1) >= endStack) play.CallOutLineEnd();
            await StagePopup.PlayOn(this, hits.Count > 0 ? Often : Seldom, token);
        }
    }

    /// <summary>The highest count among the balls on the line. The hanging one has no body yet, so the ray never meets it.</summary>
    private int Count(int newest)
    {
        var most = -1;
        foreach (var hit in hits)
            if (hit.Object.Get<RiceBallMinigame_Onigiri>() is { } ball && ball.CreateIdx != newest)
                most = Math.Max(most, _dicStack[ball.CreateIdx] = _dicStack.GetValueOrDefault(ball.CreateIdx, -1) + 1);
        if (most < 0) _dicStack.Clear();
        return most;
    }
}
