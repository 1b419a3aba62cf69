using System.Text;

namespace LadleLane.Engine;

/// <summary>
/// Replaces several files as if they were one: the new ones are written beside the old, then a list that names them
/// is moved into place. From that step on the change counts, and whoever finds the list finishes the job.
/// </summary>
internal sealed class SaveJournal(IFiles files)
{
    private const string List = "changes", New = ".new", Copy = ".old";

    /// <summary>The name under which the file before the present one is kept.</summary>
    public static string CopyOf(string name) => name + Copy;

    public void Replace(IReadOnlyDictionary<string, byte[]> contents)
    {
        Finish();
        foreach (var (name, bytes) in contents) files.Write(name + New, bytes);
        files.Write(List + New, Encoding.UTF8.GetBytes(string.Join('\n', contents.Keys)));
        files.Settle();
        files.Move(List + New, List);
        files.Settle();
        FinishIfPossible();
    }

    public void Finish()
    {
        if (!files.Exists(List)) return;
        foreach (var name in Encoding.UTF8.GetString(files.Read(List)).Split('\n')) Swap(name);
        files.Settle();
        files.Delete(List);
    }

    /// <summary>The change is safe already: what fails here is done by the next save or the next start.</summary>
    private void FinishIfPossible()
    {
        try
        {
            Finish();
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            Log.Warn($"The last save is finished later: {failed.Message}");
        }
    }

    private void Swap(string name)
    {
        if (!files.Exists(name + New)) return;
        if (files.Exists(name)) files.Move(name, CopyOf(name));
        files.Move(name + New, name);
    }
}
