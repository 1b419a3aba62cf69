using System.Diagnostics;

namespace LadleLane.Tools.Sounds;

/// <summary>What is to be played, as a MIDI file whose ticks are milliseconds, and fluidsynth to play it.</summary>
public sealed class Midi
{
    /// <summary>Debian's package musescore-general-soundfont. Another one may be named in SOUNDFONT.</summary>
    private static readonly string soundfont =
        Environment.GetEnvironmentVariable("SOUNDFONT") ?? "/usr/share/sounds/sf3/MuseScore_General_Full.sf3";

    private const int Drums = 9;

    private readonly List<(int At, int Rank, byte[] Message)> events = [];
    private readonly Dictionary<Player, int> channels = [];

    public void Note(Player player, double at, double length, int pitch, int touch)
    {
        var channel = Channel(player);
        Add(at, 2, 0x90 | channel, pitch, Math.Clamp(touch, 1, 127));
        Add(at + Math.Max(0.03, length), 0, 0x80 | channel, pitch, 0);
    }

    /// <summary>Breath and bow: a long note grows and goes.</summary>
    public void Swell(Player player, double at, double length)
    {
        for (var i = 0; i <= 8; i++)
            Control(Channel(player), at + length * i / 8, 11, (int)(92 + 30 * Math.Sin(Math.PI * Math.Pow(i / 8.0, 0.8))));
    }

    /// <summary>Names a place, for whoever opens the file (KEEP_MIDI=FILE keeps it) in a program for notes.</summary>
    public void Mark(double at, string name) => Add(at, 1, [0xFF, 6, name.Length, .. name]);

    /// <param name="loop">Seconds after which it begins again. None: it ends.</param>
    public Track Play(double loop = 0)
    {
        var score = Path.GetTempFileName();
        var samples = Path.GetTempFileName();
        try
        {
            File.WriteAllBytes(score, Bytes());
            if (Environment.GetEnvironmentVariable("KEEP_MIDI") is { } kept) File.Copy(score, kept, true);
            const string room = "-C 0 -o synth.reverb.room-size=0.55 -o synth.reverb.damp=0.45 -o synth.reverb.level=0.7";
            const string output = "-o synth.reverb.width=0.8 -o synth.dynamic-sample-loading=1 -g 0.7 -T raw -O float -E little";
            var words = $"-ni -q {room} {output} -r {Track.Rate} -F {samples} {soundfont} {score}";
            using var band = Process.Start("fluidsynth", words.Split(' '));
            band.WaitForExit();
            if (band.ExitCode != 0) throw new InvalidOperationException("fluidsynth could not play");
            return loop > 0 ? Wind(File.ReadAllBytes(samples), loop) : Read(File.ReadAllBytes(samples));
        }
        finally
        {
            File.Delete(score);
            File.Delete(samples);
        }
    }

    /// <summary>What rings past the end is heard in the beginning.</summary>
    private static Track Wind(byte[] samples, double loop)
    {
        var track = new Track(loop, loops: true);
        for (var i = 0; i < samples.Length / 8; i++)
        {
            track.Left[i % track.Left.Length] += BitConverter.ToSingle(samples, i * 8);
            track.Right[i % track.Left.Length] += BitConverter.ToSingle(samples, i * 8 + 4);
        }
        return track;
    }

    /// <summary>
    /// Up to half a second after the last note can't be heard any more. The last chord goes as evening does, not as a door shuts.
    /// </summary>
    private static Track Read(byte[] samples)
    {
        const int dusk = 4 * Track.Rate;
        var end = samples.Length / 8;
        while (end > 1 && Math.Abs(BitConverter.ToSingle(samples, end * 8 - 8)) < 1e-4) end--;
        end = Math.Min(end + Track.Rate / 2, samples.Length / 8);
        var track = new Track(end / (double)Track.Rate);
        for (var i = 0; i < track.Left.Length; i++)
        {
            var fade = MathF.Pow(Math.Min(1, (track.Left.Length - 1 - i) / (float)dusk), 1.5f);
            track.Left[i] = fade * BitConverter.ToSingle(samples, i * 8);
            track.Right[i] = fade * BitConverter.ToSingle(samples, i * 8 + 4);
        }
        return track;
    }

    private int Channel(Player player)
    {
        if (player.Drum > 0 && channels.Values.Contains(Drums)) return Drums;
        if (channels.TryGetValue(player, out var channel)) return channel;
        channel = player.Drum > 0 ? Drums : Enumerable.Range(0, 16).First(free => free != Drums && !channels.ContainsValue(free));
        channels[player] = channel;
        Control(channel, 0, 0, player.Bank);
        Add(0, 1, 0xC0 | channel, player.Program);
        Control(channel, 0, 7, player.Volume);
        Control(channel, 0, 10, player.Pan);
        Control(channel, 0, 91, player.Room);
        var filter = 8192 - player.Dark / 2;
        foreach (var (what, value) in ((int, int)[])[(99, 120), (98, 8), (38, filter & 127), (6, filter >> 7)])
            Control(channel, 0, what, value);
        return channel;
    }

    private void Control(int channel, double at, int what, int value) => Add(at, 1, 0xB0 | channel, what, value);

    private void Add(double at, int rank, params int[] message) =>
        events.Add(((int)Math.Round(Math.Max(0, at) * 1000), rank, [.. message.Select(part => (byte)part)]));

    private byte[] Bytes()
    {
        var track = new List<byte>();
        var last = 0;
        foreach (var (at, _, message) in events.OrderBy(one => one.At).ThenBy(one => one.Rank))
        {
            track.AddRange([.. Length(at - last), .. message]);
            last = at;
        }
        // What rings on after the last note belongs to the piece.
        track.AddRange([.. Length(3500), 0xFF, 0x2F, 0]);
        // One track of 500 ticks a beat, and a beat lasts half a second unless said otherwise.
        return [.. "MThd"u8, 0, 0, 0, 6, 0, 0, 0, 1, 500 >> 8, 500 & 255, .. "MTrk"u8, .. Whole(track.Count), .. track];
    }

    private static byte[] Whole(int number) => [(byte)(number >> 24), (byte)(number >> 16), (byte)(number >> 8), (byte)number];

    /// <summary>Seven bits a byte; all but the last have the eighth set.</summary>
    private static IEnumerable<byte> Length(int ticks)
    {
        for (var shift = 21; shift > 0; shift -= 7)
            if (ticks >> shift > 0) yield return (byte)(ticks >> shift & 127 | 128);
        yield return (byte)(ticks & 127);
    }
}
