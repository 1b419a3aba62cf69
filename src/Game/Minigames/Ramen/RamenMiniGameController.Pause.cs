namespace LadleLane.Game;

/// <summary>A play stands still under its help, under the question whether to give up, and when its time is over.</summary>
public sealed partial class RamenMiniGameController
{
    private IDisposable? stopped;

    /// <summary>The step of all that cooks or waits.</summary>
    public float DeltaTime => StagePopup.PlayDelta(this);

    /// <summary>Whether the stations answer to a finger, also to one that came down earlier.</summary>
    public bool IsOpen => PlayingFlag && !GetPauseFlag();

    public bool GetPauseFlag() => Object.StandsStill;

    public void OnClickPause() => _ramenminigamePopup.OnClickBackButton();

    public void HelpPause()
    {
        if (PlayingFlag) PauseGame();
    }

    public void HelpResume()
    {
        if (PlayingFlag) ResumeGame();
    }

    public void PauseGame()
    {
        FinishGamePause();
        Hud.SetActivePauseUI(true);
    }

    public void ResumeGame()
    {
        stopped?.Dispose();
        stopped = null;
        Hud.SetActivePauseUI(false);
    }

    private void FinishGamePause() => stopped ??= Object.Stop();
}
