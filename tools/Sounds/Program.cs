using System.Diagnostics;
using LadleLane.Tools.Sounds;

// Makes every sound of the game anew: dotnet run --project tools/Sounds -- assets/sounds [name]. Needs ffmpeg for the OGG files.
var folder = args[0];
var only = args.Length > 1 ? args[1] : null;
Directory.CreateDirectory(folder);
var music = Listed("Music");

foreach (var (name, make) in music.Concat(Listed("Effects")))
    if (only is null || name.StartsWith(only, StringComparison.Ordinal))
        Write(make().DieAway().Level(music.ContainsKey(name) ? 0.75 : 0.6), Path.Combine(folder, name + ".ogg"));

// Each feature lists its sounds in a class of its own, in static fields of these names.
static Dictionary<string, Func<Track>> Listed(string field) => typeof(Track).Assembly.GetTypes()
    .Select(type => type.GetField(field)?.GetValue(null)).OfType<Dictionary<string, Func<Track>>>()
    .SelectMany(sounds => sounds).ToDictionary();

static void Write(Track track, string file)
{
    var start = new ProcessStartInfo("ffmpeg") { RedirectStandardInput = true };
    const string encoding = "-c:a libvorbis -q:a 3 -map_metadata -1 -fflags +bitexact -flags:a +bitexact";
    foreach (var word in $"-v error -y -f f32le -ar {Track.Rate} -ac 2 -i - {encoding}".Split(' '))
        start.ArgumentList.Add(word);
    start.ArgumentList.Add(file);
    using var encoder = Process.Start(start)!;
    using (var samples = new BinaryWriter(encoder.StandardInput.BaseStream))
        for (var i = 0; i < track.Left.Length; i++)
        {
            samples.Write(track.Left[i]);
            samples.Write(track.Right[i]);
        }
    encoder.WaitForExit();
    if (encoder.ExitCode != 0) throw new InvalidOperationException($"{file} was not written");
    Console.WriteLine(file);
}
