/*
 * Tests a point against each triangle's plane in the model's own space; world points are converted
 * with ToLocal first.
 */
namespace LadleLane.Game;

/// <summary>Whether a point lies inside a convex model.</summary>
public static class MeshExtension
{
    public static bool IsPointInside(this Model model, Vector3 localPoint)
    {
        for (var i = 0; i + 2 < model.Indices.Length; i += 3)
        {
            var vertex = Vertex(model, i);
            // The winding decides which way this points: corners (0,0,0), (1,0,0), (0,1,0) give
            // (0,0,1), so a point at z = 0.1 is outside. A point on the plane gives 0 and passes.
            var outwards = Vector3.Cross(Vertex(model, i + 1) - vertex, Vertex(model, i + 2) - vertex);
            if (Vector3.Dot(outwards, localPoint - vertex) > 0) return false;
        }
        return true;
    }

    /// <summary>
    /// A view without a model counts as containing every point.
    /// </summary>
    public static bool IsPointInside(this ModelView view, Vector3 worldPoint) =>
        view.Model is not { } model || _IsPointInside(view.Object, model, worldPoint);

    public static bool IsPointInside(this BoxCollider box, Vector3 worldPoint) =>
        Vector3.LessThanOrEqualAll(Vector3.Abs(box.Object.ToLocal(worldPoint) - box.Center), Vector3.Abs(box.Size) / 2);

    /// <summary>With the model standing where the object does.</summary>
    public static bool _IsPointInside(SceneObject place, Model model, Vector3 worldPoint) => model.IsPointInside(place.ToLocal(worldPoint));

    private static Vector3 Vertex(Model model, int index) => model.Vertices[model.Indices[index]].Position;
}
