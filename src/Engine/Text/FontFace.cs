using HarfBuzzSharp;
using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>One font file: its outlines for painting, and the rules by which its letters join.</summary>
public sealed class FontFace
{
    /// <summary>Shaping works in thousandths of the letter size, so that one result serves every size.</summary>
    public const int Units = 1000;

    private readonly Font shaper;
    private readonly FontFace? other;
    private readonly string others = "";

    private FontFace(string name, FontFace face, FontFace other, string others)
    {
        Name = name;
        Typeface = face.Typeface;
        shaper = face.shaper;
        Scale = face.Scale;
        (this.other, this.others) = (other, others);
    }

    private FontFace(string file)
    {
        Name = Path.GetFileNameWithoutExtension(file);
        Scale = Name switch { Fonts.Thai => 1.12f, Fonts.Hindi => 1.1f, _ => 1 };
        Typeface = SKTypeface.FromFile(file) ?? throw new InvalidDataException("it is no font");
        shaper = new Font(new Face(Mapped(Typeface), 0));
        shaper.SetScale(Units, Units);
        shaper.SetFunctionsOpenType();
    }

    public string Name { get; }

    public SKTypeface Typeface { get; }

    /// <summary>Some fonts draw small letters in a large square: this makes them as large as their neighbours.</summary>
    public float Scale { get; }

    /// <summary>
    /// A ".font" file takes a few signs from elsewhere ("A but B for xyz"): China and Taiwan place their full stops differently.
    /// </summary>
    public static FontFace Read(string file)
    {
        if (!file.EndsWith(".font")) return new FontFace(file);
        var words = File.ReadAllText(file).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        return new FontFace(
            Path.GetFileNameWithoutExtension(file), Assets.Load<FontFace>(words[0])!, Assets.Load<FontFace>(words[2])!, words[4]);
    }

    public bool Has(int character) => shaper.TryGetNominalGlyph(character, out _);

    /// <summary>The face that supplies a glyph: this one, or the one that it borrows from.</summary>
    internal FontFace For(int character) => character <= char.MaxValue && others.Contains((char)character) ? other! : this;

    internal void Shape(HarfBuzzSharp.Buffer letters) => shaper.Shape(letters);

    /// <summary>Skia maps the file, so only the pages in use take memory. HarfBuzz by itself would read all of it.</summary>
    private static Blob Mapped(SKTypeface typeface)
    {
        var file = typeface.OpenStream();
        return new Blob(file.GetMemoryBase(), file.Length, MemoryMode.ReadOnly, file.Dispose);
    }
}
