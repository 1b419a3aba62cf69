namespace LadleLane.Game;

/// <summary>Saves right after what players would miss most, and every five minutes. Many changes in one frame cost one save.</summary>
public sealed class AutoSaveController : Behaviour
{
    private const double SecondsBetweenSaves = 300;

    private CancellationTokenSource? _saveCTS;

    private static event VoidDelegate? Wanted;

    /// <summary>Something has changed that the player would miss.</summary>
    public static void SaveSoon() => Wanted?.Invoke();

    [FreshStart]
    public static void Reset() => Wanted = null;

    protected override void OnEnabled()
    {
        UserData.Info.OnChangedCatLeaf += DataSave;
        UserData.Info.OnChangedDia += DataSave;
        UserData.Attendance.OnReceivedEvent += DataSave;
        TutorialProcessor.OnEndTutorial += DataSaveAll;
        Wanted += DataSave;
    }

    protected override void OnDisabled()
    {
        UserData.Info.OnChangedCatLeaf -= DataSave;
        UserData.Info.OnChangedDia -= DataSave;
        UserData.Attendance.OnReceivedEvent -= DataSave;
        TutorialProcessor.OnEndTutorial -= DataSaveAll;
        Wanted -= DataSave;
    }

    protected override void Start() => _autoSaveFlow().Forget();

    private void DataSave() => SaveSequence(waitOneFrame: true).Forget();

    private void DataSave(double gems) => DataSave();

    private void DataSaveAll(int tutorialId) => SaveSequence(waitOneFrame: false).Forget();

    private async Task _autoSaveFlow()
    {
        while (true)
        {
            await Wait.Until(static () => GameEtcController.isStreetOpen, Alive);
            await Wait.Real(SecondsBetweenSaves, Alive);
            SaveSequence(waitOneFrame: false).Forget();
        }
    }

    /// <summary>A newer request takes the place of one that still waits.</summary>
    private async Task SaveSequence(bool waitOneFrame)
    {
        var token = Newest.Renew(ref _saveCTS);
        if (waitOneFrame) await Wait.Frames(1, token);
        await UserData.SaveAll(token);
    }
}
