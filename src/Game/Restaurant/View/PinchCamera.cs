namespace LadleLane.Game;

/// <summary>Zooms with the wheel. The camera follows softly.</summary>
public sealed class PinchCamera : Behaviour
{
    private const float Damping = 8;
    private const float PerClick = 0.9f;

    private OrthoCamera? camera;

    /// <summary>The size that the camera is on its way to.</summary>
    public float zoom = 9;
    public float clampMin = 4;
    public float clampMax = 9;

    protected override void Awake()
    {
        camera = Object.Get<OrthoCamera>();
        if (camera is not null) zoom = camera.Size;
    }

    protected override void OnEnabled() => Input.WorldWheeled += OnWheel;

    protected override void OnDisabled() => Input.WorldWheeled -= OnWheel;

    protected override void Update()
    {
        if (camera is not null && camera.Size != zoom)
            camera.Size = MathF.Abs(camera.Size - zoom) < 0.002f
                ? zoom
                : zoom + (camera.Size - zoom) * MathF.Exp(-Damping * Clocks.UnscaledDelta);
    }

    private void OnWheel(Vector2 point, float clicks) => zoom = Math.Clamp(zoom * MathF.Pow(PerClick, clicks), clampMin, clampMax);
}
