namespace LadleLane.Game;

/// <summary>Finds objects by name, depth first, beginning with the one that the search starts from.</summary>
public static class ComponentConnectorSearchUtility
{
    /// <summary>Case does not count.</summary>
    public static SceneObject? Search(SceneObject from, string name) => FromHere(from).FirstOrDefault(thing => IsCalled(thing, name));

    /// <summary>The child of that exact name below the first parent of the other name that has one.</summary>
    public static SceneObject? SearchWithParentName(SceneObject from, string name, string parentName) =>
        FromHere(from).Where(thing => IsCalled(thing, parentName))
            .Select(parent => parent.Find(name)).FirstOrDefault(found => found is not null);

    /// <summary>Does not look below an object that it has found.</summary>
    public static SceneObject[] SearchAllStartsWith(SceneObject from, string keyword) =>
        from.Name.StartsWith(keyword, StringComparison.Ordinal) ? [from]
        : [.. from.Children.SelectMany(child => SearchAllStartsWith(child, keyword))];

    private static IEnumerable<SceneObject> FromHere(SceneObject from) => from.Below().Prepend(from);

    private static bool IsCalled(SceneObject thing, string name) => thing.Name.Equals(name, StringComparison.OrdinalIgnoreCase);
}
