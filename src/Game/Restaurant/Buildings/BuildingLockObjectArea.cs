namespace LadleLane.Game;

/// <summary>The frame on the ground where a building will stand, filled with a green that runs from one end to the other.</summary>
public sealed class BuildingLockObjectArea : Behaviour
{
    /// <summary>The model of the filling has a colour slot for each.</summary>
    private const int Bands = 8;

    private static readonly Vector4 start = new(0, 1, 0.4235294f, 0.2705882f), end = new(0.7339374f, 1, 0, 0.5098f);

    public Animator? LineAnimator;
    public ModelView? outline;
    public ModelView? inBg;
    public GroupBuildCommon? parentGroup;

    protected override void Start()
    {
        parentGroup ??= Object.GetAbove<GroupBuildCommon>();
        inBg?.Material = new Material("Plot", Enumerable.Range(0, Bands).ToDictionary(band => $"band{band}", ColourOf));
    }

    /// <summary>Models are never see-through, so the green is mixed with the paving beforehand.</summary>
    private static uint ColourOf(int band)
    {
        var (green, paving) = (Vector4.Lerp(start, end, band / (Bands - 1f)), Palette.Of("sand"));
        return Mix(green.X, 16) | Mix(green.Y, 8) | Mix(green.Z, 0);

        uint Mix(float part, int shift) => (uint)float.Lerp(paving >> shift & 0xFF, part * 255, green.W) << shift;
    }
}
