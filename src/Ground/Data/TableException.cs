namespace LadleLane.Game;

/// <summary>A table that the game can't start with. Its file is what the player has to be told.</summary>
public sealed class TableException(string file, string fault, Exception? inner = null) : Exception($"{file} {fault}", inner)
{
    public string File => file;
}
