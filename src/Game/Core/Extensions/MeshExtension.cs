namespace LadleLane.Game;

/// <summary>Whether a point lies inside a convex model.</summary>
public static class MeshExtension
{
    public static bool IsPointInside(this Model model, Vector3 localPoint)
    {
        for (var i = 0; i + 2 < model.Indices.Length; i += 3)
        {
            var vertex = Vertex(model, i);
            var outwards = Vector3.Cross(Vertex(model, i + 1) - vertex, Vertex(model, i + 2) - vertex);
            if (Vector3.Dot(outwards, localPoint - vertex) > 0) return false;
        }
        return true;
    }

    public static bool IsPointInside(this ModelView view, Vector3 worldPoint) =>
        view.Model is not { } model || model.IsPointInside(view.Object.ToLocal(worldPoint));

    private static Vector3 Vertex(Model model, int index) => model.Vertices[model.Indices[index]].Position;
}
