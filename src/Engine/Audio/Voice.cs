namespace LadleLane.Engine;

/// <summary>One sound that is playing.</summary>
public sealed class Voice
{
    private readonly IRecording recording;
    private readonly float[] buffer = new float[1024];
    private float fade = 1, fadeStep;

    internal Voice(SoundGroup group, string file, IRecording recording) => (Group, File, this.recording) = (group, file, recording);

    public SoundGroup Group { get; }

    /// <summary>Which of its group's recordings it is.</summary>
    public string File { get; }

    public float Volume { get; set; } = 1;

    public bool IsOver { get; private set; }

    /// <summary>A sound played for the first time is read beside the game and begins a moment later.</summary>
    public bool IsReady => recording.IsReady;

    /// <summary>It plays on, but is not heard.</summary>
    public bool IsMuted { get; set; }

    public void Stop() => IsOver = true;

    public void FadeOut(float seconds) => fadeStep = 1 / Math.Max(0.01f, seconds * Sounds.Rate);

    /// <summary>True once it has ended and let go of its file.</summary>
    internal bool LeaveIfOver()
    {
        if (IsOver) recording.Dispose();
        return IsOver;
    }

    internal void AddTo(Span<float> stereo, float volume)
    {
        if (IsMuted) volume = 0;
        while (stereo.Length > 0 && !IsOver)
        {
            var part = buffer.AsSpan(0, Math.Min(buffer.Length, stereo.Length));
            part.Clear();
            var read = recording.Read(part);
            for (var i = 0; i + 1 < read; i += 2)
            {
                fade = Math.Max(0, fade - fadeStep);
                stereo[i] += part[i] * volume * fade;
                stereo[i + 1] += part[i + 1] * volume * fade;
            }
            if (fade <= 0 || read < part.Length && !Again(read)) IsOver = true;
            stereo = stereo[Math.Min(read, stereo.Length)..];
        }
    }

    private bool Again(int read)
    {
        recording.Rewind();
        return Group.Loop && read > 0;
    }
}
