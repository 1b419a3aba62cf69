namespace LadleLane.Game;

public static partial class UserData
{
    /// <summary>
    /// Saves all parts together. True only when everything as it is now has reached the disk; false while saving is
    /// blocked, before the parts are loaded, when cancelled and when the disk refuses, which is in the log then.
    /// </summary>
    public static async Task<bool> SaveAll(CancellationToken token = default)
    {
        if (token.IsCancellationRequested || !_isLoaded || GameEtcController.blockSave) return false;
        var saves = ServerEncryptController.Saves;
        var allHandedOver = true;
        saves.Together(() => allHandedOver = HandOver());
        try
        {
            await saves.Write().ConfigureAwait(false);
            return allHandedOver;
        }
        catch (Exception failed)
        {
            Engine.Log.Error("The player's progress could not be saved; it is tried again", failed);
            return false;
        }
    }

    private static bool HandOver()
    {
        var all = true;
        foreach (var (name, part) in AllUserBase)
        {
            try
            {
                part.Save();
            }
            catch (Exception failed)
            {
                Engine.Log.Error($"'{name}' could not be saved", failed);
                all = false;
            }
        }
        return all;
    }
}
