using SkiaSharp;

namespace LadleLane.Game;

/// <summary>
/// Where on the screen a thing of the street is: all that can be tapped and seen of it, since a station has a sign on its roof.
/// </summary>
internal sealed class Silhouette(SceneObject thing)
{
    private const float Margin = 20, SmallestSide = 150;

    private readonly (SceneObject Owner, Vector3[] Corners)[] parts = [.. PartsOf(thing).DefaultIfEmpty((thing, [Vector3.UnitY / 2]))];

    /// <summary>On the design canvas. It moves with the camera.</summary>
    public SKRect Area
    {
        get
        {
            if (OrthoCamera.Main is not { } camera) return SKRect.Empty;
            var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var (owner, corners) in parts)
                foreach (var corner in corners)
                {
                    var point = camera.WorldToScreen(owner.ToWorld(corner));
                    (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
                }
            var spare = Vector2.Max(new Vector2(Margin), (new Vector2(SmallestSide) - (high - low)) / 2);
            return new SKRect(low.X - spare.X, low.Y - spare.Y, high.X + spare.X, high.Y + spare.Y);
        }
    }

    private static IEnumerable<(SceneObject, Vector3[])> PartsOf(SceneObject thing)
    {
        if (thing.GetAll<BoxCollider>().FirstOrDefault(box => box.IsRunning) is { } reach)
            yield return (reach.Object, CornersOf(reach.Center - reach.Size / 2, reach.Center + reach.Size / 2));
        foreach (var view in thing.GetAll<ModelView>())
            if (view is { IsRunning: true, Model.Vertices: { Length: > 0 } vertices })
            {
                var places = vertices.Select(vertex => vertex.Position).ToArray();
                yield return (view.Object, CornersOf(places.Aggregate(Vector3.Min), places.Aggregate(Vector3.Max)));
            }
    }

    private static Vector3[] CornersOf(Vector3 low, Vector3 high) =>
    [
        low, new(high.X, low.Y, low.Z), new(low.X, high.Y, low.Z), new(low.X, low.Y, high.Z),
        high, new(low.X, high.Y, high.Z), new(high.X, low.Y, high.Z), new(high.X, high.Y, low.Z),
    ];
}
