namespace LadleLane.Game;

/// <summary>Tutorials that fame opens wait in line until no screen is in their way.</summary>
public static partial class TutorialUtil
{
    private static readonly Queue<int> listCheck = [];
    private static CancellationTokenSource? _cts;

    public static void OnCatPointUpdated(int catPoint)
    {
        foreach (var row in GetAll().Where(row => row.TutorialConditionType == ByCatPoint))
            if (CanPlayTutorial(row.Id, true).playable && !listCheck.Contains(row.Id)) listCheck.Enqueue(row.Id);
        _cts?.Cancel();
        _cts = new CancellationTokenSource();
        CheckAndPlaySequence(_cts.Token).Forget();
    }

    public static async Task CheckAndPlaySequence(CancellationToken token)
    {
        while (listCheck.Count > 0)
        {
            await Wait.Until(() => TutorialProcessor.IsScreenFree, token);
            TutorialProcessor.StartTutorials(listCheck.Dequeue()).Forget();
        }
    }

    [FreshStart]
    public static void InitializeOnLoad()
    {
        listCheck.Clear();
        _cts = null;
    }
}
