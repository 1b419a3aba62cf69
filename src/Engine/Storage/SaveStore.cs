namespace LadleLane.Engine;

/// <summary>
/// Named texts in files, any number to a file. What is set waits in memory until Write brings all of it to the disk
/// together; what does not arrive there is tried again by the next Write.
/// </summary>
public sealed partial class SaveStore(IFiles files)
{
    private readonly Dictionary<string, Dictionary<string, string>> texts = [];
    private readonly HashSet<string> unsaved = [];
    private readonly SemaphoreSlim disk = new(1);
    private readonly SaveJournal journal = new(files);
    private SaveFormat format = new(new SaveSettings());
    private bool closed;

    public SaveSettings Settings { get; } = new();

    /// <summary>Takes the settings into use and finishes a save that was interrupted.</summary>
    public void Open()
    {
        format = new SaveFormat(Settings);
        journal.Finish();
        lastChange = journal.LastChange();
    }

    public void Set(string key, string text, string file)
    {
        lock (texts)
        {
            TextsOf(file)[key] = text;
            unsaved.Add(file);
        }
    }

    /// <summary>No save comes between these changes: they reach the disk together or not at all.</summary>
    public void Together(Action changes)
    {
        lock (texts) changes();
    }

    /// <summary>Done when everything that was set before the call is on the disk; fails when it is not.</summary>
    public async Task Write()
    {
        await disk.WaitAsync().ConfigureAwait(false);
        try
        {
            await OffThread.Run(WriteUnsaved).ConfigureAwait(false);
        }
        finally
        {
            disk.Release();
        }
    }

    /// <summary>Deletes a folder of saves for good: nothing is written any more, so it can't come back.</summary>
    public async Task CloseAndDelete(string folder)
    {
        await disk.WaitAsync().ConfigureAwait(false);
        try
        {
            closed = true;
            await OffThread.Run(() => Delete(folder)).ConfigureAwait(false);
        }
        finally
        {
            disk.Release();
        }
    }

    private void Delete(string folder)
    {
        files.DeleteFolder(folder);
        journal.Forget();
    }

    private void WriteUnsaved()
    {
        if (closed) throw new InvalidOperationException("These saves were deleted");
        NoteVanishedFiles();
        var changed = TakeUnsaved();
        if (changed.Count == 0) return;
        try
        {
            journal.Replace(changed.ToDictionary(file => file.Key, file => format.Write(file.Value)));
        }
        catch
        {
            lock (texts) unsaved.UnionWith(changed.Keys);
            throw;
        }
    }

    /// <summary>A file that was taken away while the game runs comes back, also one that would not change again for long.</summary>
    private void NoteVanishedFiles()
    {
        string[] known;
        lock (texts) known = [.. texts.Where(file => file.Value.Count > 0).Select(file => file.Key)];
        var vanished = Array.FindAll(known, file => !files.Exists(file));
        lock (texts) unsaved.UnionWith(vanished);
    }

    private Dictionary<string, Dictionary<string, string>> TakeUnsaved()
    {
        lock (texts)
        {
            var changed = unsaved.ToDictionary(file => file, file => new Dictionary<string, string>(texts[file]));
            unsaved.Clear();
            return changed;
        }
    }
}
