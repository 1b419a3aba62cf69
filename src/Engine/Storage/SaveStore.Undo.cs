namespace LadleLane.Engine;

public sealed partial class SaveStore
{
    /// <summary>The files of the last save before this start, until they have been looked at.</summary>
    private string[] lastChange = [];

    /// <summary>
    /// What was saved together goes back together. If only the damaged file gave way to its copy,
    /// the gold could stay spent while the station is gone.
    /// </summary>
    private void CheckLastChange()
    {
        if (lastChange.Any(IsGone)) Meet(SaveDamage.Lost);
        var whole = Array.FindAll(lastChange, IsWhole);
        if (whole.Length < lastChange.Length && lastChange.Select(SaveJournal.CopyOf).All(IsWhole))
            foreach (var name in whole) KeepAs(name, "undone");
        lastChange = [];
    }

    private bool IsGone(string name) => !files.Exists(name) && !files.Exists(SaveJournal.CopyOf(name));

    private bool IsWhole(string name)
    {
        if (!files.Exists(name)) return false;
        try
        {
            format.Read(files.Read(name));
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }
}
