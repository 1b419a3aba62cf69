using HarfBuzzSharp;
using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>One font file: its outlines for painting, and the rules by which its letters join.</summary>
public sealed class FontFace
{
    /// <summary>Shaping works in thousandths of the letter size, so that one result serves every size.</summary>
    public const int Units = 1000;

    private readonly Font shaper;

    public FontFace(string file)
    {
        Name = System.IO.Path.GetFileNameWithoutExtension(file);
        Typeface = SKTypeface.FromFile(file) ?? throw new InvalidDataException("it is no font");
        var face = new Face(Blob.FromFile(file), 0);
        shaper = new Font(face);
        shaper.SetScale(Units, Units);
        shaper.SetFunctionsOpenType();
    }

    public string Name { get; }

    public SKTypeface Typeface { get; }

    public bool Has(int character) => shaper.TryGetNominalGlyph(character, out _);

    internal void Shape(HarfBuzzSharp.Buffer letters) => shaper.Shape(letters);
}
