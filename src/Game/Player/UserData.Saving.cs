namespace LadleLane.Game;

public static partial class UserData
{
    private const double SecondsBetweenSaves = 10;

    /// <summary>A disk can be busy for a moment. After so many tries in a row the player should know.</summary>
    private const int RefusalsUntilTold = 3;

    private static bool diskRefused;

    private static bool CanSave => _isLoaded && ServerEncryptController.OpenAccount.Length > 0;

    public static void RegisterAutoSaveObservable(CancellationToken token) => SaveAgainAndAgain(token).Forget();

    /// <summary>
    /// Saves all parts together. True only when everything as it is now has reached the disk; false while saving is
    /// blocked, before the parts are loaded, when cancelled and when the disk refuses, which is in the log then.
    /// Can be waited for with a blocking wait too, when the game closes.
    /// </summary>
    public static async Task<bool> SaveAll(CancellationToken token = default)
    {
        if (token.IsCancellationRequested || !CanSave) return false;
        RememberWhoSaves();
        var saves = ServerEncryptController.Saves;
        var complete = false;
        saves.Together(() => complete = HandOverParts());
        try
        {
            await saves.Write().ConfigureAwait(false);
            diskRefused = false;
            return complete;
        }
        catch (Exception failed)
        {
            diskRefused = true;
            Engine.Log.Error($"The player's progress could not be saved and is tried again: {failed.Message}");
            return false;
        }
    }

    /// <summary>What is on the disk stays as it is until the parts have been loaded again.</summary>
    public static void StopSaving() => _isLoaded = false;

    /// <summary>Deletes the account's saves. Nothing is saved any more until the next start, or they would come back.</summary>
    public static async Task DeleteSaves()
    {
        StopSaving();
        await ServerEncryptController.Saves.CloseAndDelete(ServerEncryptController.OpenAccount);
    }

    private static async Task SaveAgainAndAgain(CancellationToken token)
    {
        for (var refusals = 0; ;)
        {
            await Wait.Real(SecondsBetweenSaves, token);
            refusals = diskRefused ? refusals + 1 : 0;
            if (refusals == RefusalsUntilTold) Tell.Aloud(TextUtil.GetLocalizingText("save_refused"));
            SaveAll(token).Forget();
        }
    }

    /// <summary>One part that can't be written must not keep the others from it.</summary>
    private static bool HandOverParts()
    {
        var complete = !GameEtcController.blockSave;
        foreach (var (name, part) in AllUserBase)
        {
            try
            {
                part.Save();
            }
            catch (Exception failed)
            {
                Engine.Log.Error($"'{name}' could not be saved", failed);
                complete = false;
            }
        }
        return complete;
    }
}
