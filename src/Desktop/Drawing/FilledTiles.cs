using System.Runtime.InteropServices;
using SkiaSharp;

namespace LadleLane.Desktop;

/// <summary>Remembers where a picture is clear all over: such parts needn't be laid over anything.</summary>
internal sealed class FilledTiles
{
    private const int Tile = 64;

    private bool[,] filled = new bool[0, 0];
    private SKSizeI size;

    public void Update(SKBitmap picture, List<SKRectI> changed)
    {
        if (size != picture.Info.Size)
        {
            size = picture.Info.Size;
            filled = new bool[(size.Height + Tile - 1) / Tile, (size.Width + Tile - 1) / Tile];
            Look(picture, picture.Info.Rect);
        }
        foreach (var area in changed) Look(picture, area);
    }

    /// <summary>Neighbours in a row as one piece.</summary>
    public void CollectPieces(List<SKRectI> pieces)
    {
        pieces.Clear();
        for (var row = 0; row < filled.GetLength(0); row++)
            for (var column = 0; column < filled.GetLength(1); column++)
            {
                var first = column;
                while (column < filled.GetLength(1) && filled[row, column]) column++;
                if (column > first) pieces.Add(SKRectI.Union(AreaOf(row, first), AreaOf(row, column - 1)));
            }
    }

    private void Look(SKBitmap picture, SKRectI area)
    {
        for (var row = area.Top / Tile; row * Tile < area.Bottom; row++)
            for (var column = area.Left / Tile; column * Tile < area.Right; column++)
                filled[row, column] = !IsClear(picture, AreaOf(row, column));
    }

    private SKRectI AreaOf(int row, int column) =>
        SKRectI.Intersect(SKRectI.Create(column * Tile, row * Tile, Tile, Tile), SKRectI.Create(size));

    private static bool IsClear(SKBitmap picture, SKRectI area)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        for (var y = area.Top; y < area.Bottom; y++)
            if (pixels.Slice(y * picture.Width + area.Left, area.Width).ContainsAnyExcept(0u)) return false;
        return true;
    }
}
