namespace LadleLane.Engine;

/// <summary>
/// Keeps a folder for one running game: two that save into the same one would write over each other's progress.
/// It ends with the process, however that ends.
/// </summary>
public static class FolderClaim
{
    /// <summary>None when another game has the folder already.</summary>
    public static IDisposable? Take(string folder)
    {
        Directory.CreateDirectory(folder);
        try
        {
            return new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
