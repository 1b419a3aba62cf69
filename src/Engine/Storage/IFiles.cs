namespace LadleLane.Engine;

/// <summary>
/// The few things that saving asks of a disk, by names relative to one folder.
/// So small that a test can break any single one of them.
/// </summary>
public interface IFiles
{
    /// <summary>Fails when the disk won't say.</summary>
    bool Exists(string name);

    byte[] Read(string name);

    /// <summary>Done only when the bytes are on the disk itself.</summary>
    void Write(string name, byte[] bytes);

    /// <summary>One step, in the place of whatever has the new name.</summary>
    void Move(string name, string newName);

    void Delete(string name);

    void DeleteFolder(string name);

    /// <summary>Makes sure that the files made and moved so far are still found after a power cut.</summary>
    void Settle();
}
