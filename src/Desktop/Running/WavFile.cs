namespace LadleLane.Desktop;

/// <summary>A sound file that grows: stereo, 16 bits a sample.</summary>
internal sealed class WavFile : IDisposable
{
    private const int Channels = 2, SampleBytes = 2, HeaderBytes = 44;

    private readonly BinaryWriter file;

    public WavFile(string path)
    {
        file = new BinaryWriter(File.Create(path));
        WriteHeader();
    }

    public void Add(ReadOnlySpan<float> stereo)
    {
        foreach (var sample in stereo) file.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }

    /// <summary>Only now the header can tell how long the sound is.</summary>
    public void Dispose()
    {
        file.Seek(0, SeekOrigin.Begin);
        WriteHeader();
        file.Dispose();
    }

    private void WriteHeader()
    {
        var length = (int)Math.Max(0, file.BaseStream.Length - HeaderBytes);
        file.Write("RIFF"u8);
        file.Write(HeaderBytes - 8 + length);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)Channels);
        file.Write(Sounds.Rate);
        file.Write(Sounds.Rate * Channels * SampleBytes);
        file.Write((short)(Channels * SampleBytes));
        file.Write((short)(SampleBytes * 8));
        file.Write("data"u8);
        file.Write(length);
    }
}
