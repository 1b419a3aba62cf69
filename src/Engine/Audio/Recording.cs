using NVorbis;

namespace LadleLane.Engine;

/// <summary>Where a playing sound takes its samples from: stereo, 44,100 a second.</summary>
internal interface IRecording : IDisposable
{
    /// <summary>Fills the span from its place on; fewer samples than asked for mean the end.</summary>
    int Read(Span<float> stereo);

    void Rewind();

    /// <summary>Until then it gives silence.</summary>
    bool IsReady { get; }
}

/// <summary>A short sound, read whole the first time and then shared by all that play it.</summary>
internal sealed class KeptRecording(Task<short[]> samples) : IRecording
{
    private int place;

    public bool IsReady => samples.IsCompleted;

    public static short[] ReadWhole(string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new float[reader.TotalSamples * reader.Channels];
        var read = reader.ReadSamples(samples, 0, samples.Length);
        var copies = reader.Channels == 2 ? 1 : 2;
        var stereo = new short[read * copies];
        for (var i = 0; i < stereo.Length; i++) stereo[i] = (short)MathF.Round(Math.Clamp(samples[i / copies], -1, 1) * short.MaxValue);
        return stereo;
    }

    public int Read(Span<float> stereo)
    {
        if (!samples.IsCompleted) return stereo.Length;
        var rest = samples.Result.AsSpan(place);
        var count = Math.Min(stereo.Length, rest.Length);
        for (var i = 0; i < count; i++) stereo[i] = (float)rest[i] / short.MaxValue;
        place += count;
        return count;
    }

    public void Rewind() => place = 0;

    public void Dispose() { }
}

/// <summary>Music: read from its file bit by bit.</summary>
internal sealed class StreamedRecording(string file) : IRecording
{
    private readonly VorbisReader reader = new(file);

    public bool IsReady => true;

    public int Read(Span<float> stereo)
    {
        var total = 0;
        while (total < stereo.Length)
        {
            var read = reader.ReadSamples(stereo[total..]);
            if (read == 0) break;
            total += read;
        }
        return total;
    }

    public void Rewind() => reader.SamplePosition = 0;

    public void Dispose() => reader.Dispose();
}
