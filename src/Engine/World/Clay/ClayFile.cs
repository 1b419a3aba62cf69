namespace LadleLane.Engine;

/// <summary>Reads a clay file: bones, and parts made of shapes. assets/README.md tells how one is written.</summary>
public sealed partial class ClayFile
{
    private readonly Func<string, string> textOf;
    private readonly List<Bone> bones = [];
    private readonly List<ClayPart> parts = [];
    private readonly Dictionary<string, uint> colours = [];

    /// <summary>Where the file that is being read stands in the one that uses it.</summary>
    private Matrix4x4 ground = Matrix4x4.Identity;
    private Matrix4x4 frame = Matrix4x4.Identity;
    private Dictionary<string, string> recoloured = [];
    private ClayPart part = new();
    private int bone;

    /// <summary>How fine things are in the game and in large pictures, compared with the sides and triangles that the file gives.</summary>
    private (float Game, float Picture) detail = (1, 0);
    private readonly ClayForm form;

    private float Detail => form == ClayForm.Large ? detail.Picture : detail.Game;

    private ClayFile(Func<string, string> textOf, ClayForm form) => (this.textOf, this.form) = (textOf, form);

    /// <param name="textOf">Gives a clay file's text by its name, also that of files used by this one.</param>
    public static Model Read(string name, Func<string, string> textOf) => Read(name, textOf, ClayForm.Usual);

    private static Model Read(string name, Func<string, string> textOf, ClayForm form)
    {
        var file = new ClayFile(textOf, form);
        file.StartPart(new());
        file.ReadLines(name);
        return file.Build(name);
    }

    private void ReadLines(string name)
    {
        foreach (var (text, index) in textOf(name).Split('\n').Select((text, index) => (text.Split('#')[0].Trim(), index)))
        {
            if (text.Length == 0) continue;
            try { Read(new(text)); }
            catch (Exception wrong) when (wrong is not InvalidDataException)
            {
                throw new InvalidDataException($"{name}.clay, line {index + 1}: {wrong.Message}", wrong);
            }
        }
    }

    private void Read(ClayLine line)
    {
        switch (line.Word(0))
        {
            case "bone": bones.Add(new(line.Word(1), line.Words.Count > 2 ? BoneCalled(line.Word(2)) : -1, line.Point())); break;
            case "slot": foreach (var (slot, colour) in line.Options) colours[slot] = NamedColours.Of(colour); break;
            case "part": StartPart(Part(line)); break;
            case "on": bone = BoneCalled(line.Word(1)); break;
            case "at": frame = Place(line) * ground; break;
            case "detail": detail = (line.Numbers[0], line.Numbers[1]); break;
            case "use": Use(line); break;
            default: Shape(line); break;
        }
    }

    /// <summary>A skin that is twice as fine has four times the triangles.</summary>
    private ClayPart Part(ClayLine line) => new()
    {
        Triangles = (int)(line.Number("melt", 0) * Detail * Detail * (form == ClayForm.Small ? SmallSkin : 1)),
        Grain = line.Number("grain", 0.03f) / MathF.Sqrt(Detail),
        Glow = line.Number("glow", 0),
    };

    private void StartPart(ClayPart next) => parts.Add(part = next);

    private static Matrix4x4 Place(ClayLine line) =>
        Matrix4x4.CreateScale(line.Number("scale", 1)) * line.Turn() * Matrix4x4.CreateTranslation(line.Point());

    /// <summary>Puts another file's clay in here; "wood=red" on the line gives its wood the colour slot red.</summary>
    private void Use(ClayLine line)
    {
        var outer = (ground, frame, recoloured, part, detail);
        ground = frame = Place(line) * frame;
        recoloured = recoloured.Concat(line.Options.Select(pair => KeyValuePair.Create(pair.Key, Slot(pair.Value))))
            .GroupBy(pair => pair.Key).ToDictionary(pairs => pairs.Key, pairs => pairs.Last().Value);
        ReadLines(line.Word(1));
        (ground, frame, recoloured, part, detail) = outer;
    }

    private string Slot(string slot) => recoloured.GetValueOrDefault(slot, slot);

    private int BoneCalled(string name)
    {
        var index = bones.FindIndex(one => one.Name == name);
        return index >= 0 ? index : throw new FormatException($"there is no bone called {name}");
    }
}
