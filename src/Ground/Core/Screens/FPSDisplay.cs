/*
 * Gathers the rate of each frame in Update and, once the interval has run out, lets Show work out
 * the figures, write the label and start the next interval. It counts unscaled time, so slowing
 * the game's clock does not alter the result.
 */
using System.Globalization;

namespace LadleLane.Game;

/// <summary>Tells on its label how fast the game runs.</summary>
public sealed class FPSDisplay : Behaviour
{
    public float updateInterval = 0.5f;
    public bool showMedian;
    public float medianLearnrate = 0.05f;

    private float accum, timeleft;
    private int frames;

    public float CurrentFPS { get; private set; }
    public float FPSMedian { get; private set; }
    public float FPSAverage { get; private set; }

    public void ResetMedianAndAverage() => FPSMedian = FPSAverage = 0;

    protected override void Start() => timeleft = updateInterval;

    protected override void Update()
    {
        // A frame without time would divide by zero below.
        if (Clocks.UnscaledDelta <= 0) return;
        timeleft -= Clocks.UnscaledDelta;
        accum += 1 / Clocks.UnscaledDelta;
        frames++;
        if (timeleft <= 0) Show();
    }

    private void Show()
    {
        CurrentFPS = accum / frames;
        // Moves a tenth of the way to the newest value, so a single slow interval hardly shows.
        FPSAverage += (CurrentFPS - FPSAverage) * 0.1f;
        // The median moves by at most a share of the average, 3 at 60 FPS and a rate of 0.05, and
        // never past the current value.
        var step = MathF.Min(FPSAverage * medianLearnrate, MathF.Abs(CurrentFPS - FPSMedian));
        FPSMedian += MathF.CopySign(step, CurrentFPS - FPSMedian);
        var shown = showMedian ? FPSMedian : CurrentFPS;
        if (Object is Label label) label.Text = string.Create(CultureInfo.InvariantCulture, $"{shown:F2} FPS ({1000 / shown:F1} ms)");
        accum = 0;
        frames = 0;
        timeleft = updateInterval;
    }
}
