namespace LadleLane.Game;

/// <summary>What the player unfolds on the main screen. The back key folds it again.</summary>
public interface IUnfolds
{
    bool IsOpen { get; }

    void Close();
}
