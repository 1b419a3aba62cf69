using SkiaSharp;

namespace LadleLane.Game;

/// <summary>On a desktop, sharing a picture is saving it where the player's pictures are, and saying so.</summary>
public static class PictureShare
{
    /// <summary>None: beside the game's data.</summary>
    public static string? Folder { get; set; }

    /// <summary>Gives the file's path, or none when it could not be written. The picture stays the caller's.</summary>
    public static async Task<string?> Share(SKImage picture, string name)
    {
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        var folder = Folder ?? GameStart.DataFolder;
        try
        {
            var path = await OffThread.Run(() => Write(png, folder, name));
            OkPopup.ShowWithString(TextUtil.Format("picture_saved", path), TextUtil.GetLocalizingText("OK"));
            return path;
        }
        catch (Exception failed) when (failed is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Warn($"The picture can't be saved in '{folder}': {failed.Message}");
            OkPopup.Show("picture_not_saved", "OK");
            return null;
        }
    }

    [FreshStart]
    public static void Reset() => Folder = null;

    private static string Write(SKData png, string folder, string name)
    {
        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, $"{name}.png");
        for (var number = 2; Path.Exists(path); number++) path = Path.Combine(folder, $"{name}_{number}.png");
        var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write);
        try
        {
            using (file) file.Write(png.AsSpan());
            return path;
        }
        catch (IOException)
        {
            File.Delete(path);
            throw;
        }
    }
}
