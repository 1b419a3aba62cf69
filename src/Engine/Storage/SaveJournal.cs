using System.Text;

namespace LadleLane.Engine;

/// <summary>
/// Replaces several files as if they were one: the new ones are written beside the old, then a list that names them
/// is moved into place. From that step on the change counts, and whoever finds the list finishes the job.
/// Each file has a copy, and all copies together are the state before the last change.
/// </summary>
internal sealed class SaveJournal(IFiles files)
{
    private const string List = "changes", FinishedList = "changes.done", New = ".new", Copy = ".old";

    private Dictionary<string, byte[]> writtenBefore = [];

    /// <summary>The name under which the file before the present one is kept.</summary>
    public static string CopyOf(string name) => name + Copy;

    public void Replace(Dictionary<string, byte[]> contents)
    {
        Finish();
        foreach (var (name, bytes) in contents) files.Write(name + New, bytes);
        files.Write(List + New, Encoding.UTF8.GetBytes(CheckedLines.Write(contents.Keys.ToDictionary(name => name, _ => ""))));
        files.Settle();
        files.Move(List + New, List);
        files.Settle();
        TidyUp(contents);
    }

    public void Finish()
    {
        if (!files.Exists(List)) return;
        foreach (var name in NamesIn(List)) Swap(name);
        files.Settle();
        files.Move(List, FinishedList);
        // If the old journal reappeared after a power cut, it would commit the half-written files of the next change.
        files.Settle();
    }

    /// <summary>The files that were replaced together last.</summary>
    public string[] LastChange() => files.Exists(FinishedList) ? NamesIn(FinishedList) : [];

    public void Forget()
    {
        foreach (var list in (string[])[List, FinishedList])
            if (files.Exists(list)) files.Delete(list);
    }

    /// <summary>The change is safe already: one that can't be finished now is finished by the next save or the next start.</summary>
    private void TidyUp(Dictionary<string, byte[]> written)
    {
        try
        {
            Finish();
            foreach (var (name, bytes) in writtenBefore)
                if (!written.ContainsKey(name)) RenewCopy(name, bytes);
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            Log.Warn($"The last save is finished later: {failed.Message}");
        }
        writtenBefore = written;
    }

    /// <summary>Else the copy of a file that seldom changes would lack its last change for days.</summary>
    private void RenewCopy(string name, byte[] bytes)
    {
        files.Write(name + New, bytes);
        files.Move(name + New, CopyOf(name));
    }

    private void Swap(string name)
    {
        if (!files.Exists(name + New)) return;
        if (files.Exists(name)) files.Move(name, CopyOf(name));
        files.Move(name + New, name);
    }

    private string[] NamesIn(string list) =>
        [.. CheckedLines.Read(Encoding.UTF8.GetString(files.Read(list))).Values.Keys.Where(SafeFile.StaysInside)];
}
