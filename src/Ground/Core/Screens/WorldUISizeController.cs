namespace LadleLane.Game;

/// <summary>How something over the street grows with the camera's view.</summary>
public enum SizeChangeType { none, inProportionTo, inProportionFrom }

/// <summary>Puts a screen element over something in the street, in a size that fits the zoom.</summary>
public sealed class WorldUISizeController : Behaviour
{
    public SceneObject? targetPos;
    public SizeChangeType sizeChangeType;

    /// <summary>The camera size at which the element is shown unscaled.</summary>
    public float currentMaxCamOrthgraphicSize = 9;
    public bool useOffSet;

    /// <summary>From the target, in units of the world.</summary>
    public Vector2 offset;
    public OrthoCamera? cam;

    public void SetPos()
    {
        cam ??= OrthoCamera.Main;
        if (targetPos.IsNull() || cam is null) return;
        var zoom = cam.Size / currentMaxCamOrthgraphicSize;
        Object.LocalScale = new Vector3(ScaleAt(zoom));
        if (!useOffSet) return;
        var place = cam.WorldToScreen(targetPos.Position + new Vector3(offset * zoom, 0));
        Object.Position = new Vector3(place, Object.Position.Z);
    }

    private float ScaleAt(float zoom) => sizeChangeType switch
    {
        SizeChangeType.none => Object.LocalScale.X,
        SizeChangeType.inProportionTo => zoom,
        SizeChangeType.inProportionFrom => 1 / zoom,
        _ => throw new ArgumentOutOfRangeException(nameof(sizeChangeType), sizeChangeType, null),
    };
}
