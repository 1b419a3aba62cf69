using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>A coat: a colour for each slot that it names. One mesh wears many.</summary>
public sealed class Material(string name, IReadOnlyDictionary<string, uint> slots)
{
    public string Name => name;

    public IReadOnlyDictionary<string, uint> Slots => slots;

    /// <summary>Named numbers beside the colours; no shader asks for one yet.</summary>
    public Dictionary<string, float> Numbers { get; } = [];

    public static Material Read(string file)
    {
        using var text = JsonDocument.Parse(File.ReadAllBytes(file));
        var slots = text.RootElement.GetProperty("slots").EnumerateObject()
            .ToDictionary(slot => slot.Name, slot => NamedColours.Of(slot.Value.GetString()!));
        return new Material(Path.GetFileNameWithoutExtension(file), slots);
    }

    /// <summary>The colour of every slot of a model under this coat.</summary>
    public static void Fill(Model model, Material? material, Span<uint> colours)
    {
        for (var i = 0; i < model.Slots.Length; i++)
            colours[i] = material is not null && material.Slots.TryGetValue(model.Slots[i].Name, out var own) ? own : model.Slots[i].Colour;
    }
}
