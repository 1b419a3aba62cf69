namespace LadleLane.Engine;

/// <summary>
/// Keeps a folder for one running game: two that save into the same one would write over each other's progress.
/// It ends with the process, however that ends.
/// </summary>
public static class FolderClaim
{
    /// <summary>None when another game has the folder already. A folder that can't be written to needs no lock.</summary>
    public static IDisposable? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new FileStream(SafeFile.Find(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            return CanWrite(folder) ? null : Stream.Null;
        }
    }

    private static bool CanWrite(string folder)
    {
        try
        {
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
            return true;
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            return false;
        }
    }
}
