using System.Text.Json;

namespace LadleLane.Game;

/// <param name="Id">Our own, since live commands come without one.</param>
public sealed record OpenCommand(string Id, string Type, string Content);

/// <summary>
/// The operator's commands that are still to be carried out. The server says each of them once, so they outlive the game.
/// </summary>
public static class OpenCommands
{
    private const string Key = "open_commands";

    public static List<OpenCommand> Read() =>
        Crypto.GetString(Key) is { Length: > 0 } text ? JsonSerializer.Deserialize<List<OpenCommand>>(text)! : [];

    public static OpenCommand Add(string type, string content)
    {
        var command = new OpenCommand(Chance.NewId().ToString(), type, content);
        Write([.. Read(), command]);
        return command;
    }

    public static void Remove(OpenCommand command) => Write(Read().FindAll(other => other.Id != command.Id));

    private static void Write(List<OpenCommand> commands)
    {
        Crypto.SetString(Key, JsonSerializer.Serialize(commands));
        Crypto.Save();
    }
}
