using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>A rounded shape as all of our screens are made of. Measures are points of the design canvas.</summary>
public sealed record PanelLook(SKColor Colour, float Radius)
{
    /// <summary>A frame around it.</summary>
    public float Rim { get; init; }
    public SKColor RimColour { get; init; } = NamedColours.OnScreen("timber");

    /// <summary>A darker foot that makes it stand out, as buttons do.</summary>
    public float Lip { get; init; }
    public SKColor? LipColour { get; init; }

    /// <summary>A light band under the upper edge.</summary>
    public float Gloss { get; init; }

    /// <summary>How far its soft shadow reaches.</summary>
    public float Shadow { get; init; }

    public void Paint(SKCanvas canvas, SKRect area, float opacity)
    {
        if (Shadow > 0) SoftShadow.Paint(canvas, area, Radius, Shadow, opacity);
        var radius = Math.Min(Radius, Math.Min(area.Width, area.Height) / 2);
        if (Lip > 0) canvas.DrawRoundRect(area, radius, radius, Paints.Fill(LipColour ?? Colour.Shade(-0.3f), opacity));
        var face = area with { Bottom = area.Bottom - Lip };
        if (Rim > 0)
        {
            canvas.DrawRoundRect(face, radius, radius, Paints.Fill(RimColour, opacity));
            face.Inflate(-Rim, -Rim);
            radius = Math.Max(0, radius - Rim);
        }
        canvas.DrawRoundRect(face, radius, radius, Paints.Fill(Colour, opacity));
        if (Gloss <= 0) return;
        var inset = Math.Min(radius * 0.34f, 18);
        var shine = SKRect.Create(face.Left + inset, face.Top + inset * 0.55f, face.Width - 2 * inset, Gloss);
        canvas.DrawRoundRect(shine, Gloss / 2, Gloss / 2, Paints.Fill(Colour.Shade(0.25f), opacity));
    }
}
