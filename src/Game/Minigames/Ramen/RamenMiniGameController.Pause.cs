namespace LadleLane.Game;

/// <summary>A play stands still under its help, under the question whether to give up, and when its time is over.</summary>
public sealed partial class RamenMiniGameController
{
    private float _minigameTimeScale = 1;
    private IDisposable? stopped;

    /// <summary>The step of all that cooks or waits.</summary>
    public float DeltaTime => StagePopup.PlayDelta * _minigameTimeScale;

    /// <summary>Whether the stations answer to a finger, also to one that came down earlier.</summary>
    public bool IsOpen => PlayingFlag && GetTimeScale() > 0;

    public bool GetPauseFlag() => _minigameTimeScale == 0;

    public float GetTimeScale() => Clocks.Scale * _minigameTimeScale;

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
        _minigameTimeScale = 1;
        stopped?.Dispose();
        stopped = null;
        spawner.ResumeSpawn();
        Hud.SetActivePauseUI(false);
    }

    private void FinishGamePause()
    {
        _minigameTimeScale = 0;
        stopped ??= Clocks.Stop();
        spawner.PauseSpawn();
    }
}
