namespace LadleLane.Game;

/// <summary>A file with rows of a table, as it lies on the disk.</summary>
public sealed record TableText(string File, byte[] Json);
