namespace LadleLane.Game;

/// <summary>What the table looks like. Looks that it has worn once are kept, so that changing back costs nothing.</summary>
public sealed partial class TableAreaGroup
{
    private readonly Dictionary<int, List<SceneObject>> _cachedSkinDictionary = [];
    private int? _currentShapeId;
    private SceneObject? _lvUpPosition;

    public SceneObject? TableModelParent;
    public List<SceneObject> TableChairModelParent = [];

    public Task SkinRefresh()
    {
        if (ShapeUtil.GetShapeData(UserTableData!.skinType) is not { } shape)
            Log.Once(LogLevel.Error, $"Table {id} wears a look {UserTableData.skinType} that does not exist");
        else if (_currentShapeId != shape.ShapeId)
            Wear(shape);
        return Task.CompletedTask;
    }

    private void Wear(ShapeInfo shape)
    {
        _currentShapeId = shape.ShapeId;
        foreach (var parts in _cachedSkinDictionary.Values) Show(parts, false);
        if (!_cachedSkinDictionary.TryGetValue(shape.ShapeId, out var worn))
            _cachedSkinDictionary[shape.ShapeId] = worn = [.. TakeApart(Props.Make(shape.AtypeShapeResourceName, Object))];
        Show(worn, true);
        _lvUpPosition = worn.Find(part => part.Name == "EFFECT") is { } effect ? Part(effect, "LvUP_Position") : null;
    }

    /// <summary>A look comes as one thing; its parts go where the table and its chairs can move on their own.</summary>
    private IEnumerable<SceneObject> TakeApart(SceneObject look)
    {
        look.SetActive(false);
        look.SetLayerRecursively("Obj");
        if (Part(look, "Table_Ani/Table/Model") is { } table && TableModelParent is not null)
        {
            table.PutInto(TableModelParent);
            table.LocalRotation = Angles.ToRotation(new Vector3(-90, 0, 0));
            yield return table;
        }
        var chairs = look.Below().Where(part => part.Name.StartsWith("Table0", StringComparison.Ordinal)).ToList();
        if (chairs.Count < TableChairModelParent.Count) Log.Once(LogLevel.Error, $"{look.Name} has only {chairs.Count} chairs 'Table0*'");
        for (var i = 0; i < TableChairModelParent.Count && i < chairs.Count; i++)
        {
            if (Part(chairs[i], "Chair_Ani/ChairModel/Model") is not { } chair) continue;
            chair.SetParent(TableChairModelParent[i]);
            chair.LocalPosition = Vector3.Zero;
            yield return chair;
        }
        if (Part(look, "EFFECT") is not { } effect) yield break;
        effect.PutInto(animator?.Object ?? Object);
        yield return effect;
    }

    private static SceneObject? Part(SceneObject look, string path)
    {
        var part = look.Find(path);
        if (part is null) Log.Once(LogLevel.Error, $"{look.Name} has no '{path}'");
        return part;
    }

    private static void Show(List<SceneObject> parts, bool isOn)
    {
        foreach (var part in parts) part.SetActive(isOn);
    }
}
