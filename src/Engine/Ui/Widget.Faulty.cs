namespace LadleLane.Engine;

/// <summary>One faulty widget must take neither the game nor the rest of its screen down with it.</summary>
public partial class Widget
{
    /// <summary>It goes with the next frame, since lists may not change under way. Whoever shows it again gives it another try.</summary>
    internal async Task LeaveOut(Exception failed)
    {
        Log.Once(LogLevel.Error, $"The widget {Path} is left out: {failed}");
        await Wait.Frames();
        SetActive(false);
    }

    private Vector2 TryMeasure(float width)
    {
        try
        {
            return Measure(width);
        }
        catch (Exception failed)
        {
            LeaveOut(failed).Forget();
            return Vector2.Zero;
        }
    }

    private void TryArrangeChildren()
    {
        try
        {
            ArrangeChildren();
        }
        catch (Exception failed)
        {
            LeaveOut(failed).Forget();
        }
    }
}
