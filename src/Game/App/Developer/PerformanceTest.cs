/*
 * Loads the scene with pooled objects at random places to see how the game bears it. Each row made
 * by AddCount reads a number on pressing and hands it to its spawn method. Walkers and models go
 * through Change, which keeps them on a stack so that a negative number can take them back;
 * obstacles are only counted in spawnIdx and stay. StressWalker sends its object on to a new place
 * whenever its path ends.
 */
namespace LadleLane.Game;

/// <summary>Fills the street with as many walkers, models and obstacles as a developer asks for.</summary>
public sealed class PerformanceTest : Column
{
    private const int fieldCat = 7, PoolSize = 100;
    private const float Reach = 24.5f;

    private readonly Label spawnCatText = DevWidgets.Line("spawnCatText"), spawnObjectText = DevWidgets.Line("spawnObjectText");
    private readonly Stack<SceneObject> _spawnedCat = [], _spawnedCat2 = [];
    private int spawnIdx;

    public PerformanceTest() : base("stress")
    {
        Stretch = true;
        Align = 0;
        Gap = 20;
        AddCount("Walking cats", new TextInput("_inputField"), SpawnCatWithCount);
        Add(spawnCatText);
        AddCount("Models", new TextInput("_inputField2"), SpawnCat2WithCount);
        Add(spawnObjectText);
        AddCount("Obstacles", new TextInput("_inputFieldObject") { Validator = GlimmerTextInputValidator.Validate }, SpawnObjectWithCount);
        ShowCounts();
    }

    /// <summary>
    /// Picks a new place at each read, on the ground and up to Reach from the middle along x and z.
    /// </summary>
    private static Vector3 Anywhere => new(Chance.Range(-Reach, Reach), 0, Chance.Range(-Reach, Reach));

    public void SpawnCatWithCount(int count) => Change(_spawnedCat, "Stress_Cat", count);

    public void SpawnCat2WithCount(int count) => Change(_spawnedCat2, "Dish_Udon", count);

    /// <summary>Obstacles stay, so there are only so many.</summary>
    public void SpawnObjectWithCount(int count)
    {
        // spawnIdx never goes down, so the limit holds over all presses: asking for 150 at first
        // gives 99, and asking again gives none. Zero or less does nothing.
        for (; count > 0 && spawnIdx + 1 < PoolSize; count--, spawnIdx++)
        {
            var obstacle = Pool.Spawn(Props.Template("Stress_Obstacle"), Scenes.Current, Anywhere);
            // Done once the obstacle stands in its place, as the bounds come from its collider.
            // The template must have a BoxCollider.
            MapAreaController.Instance?.UpdateGraphs(Bounds.Of(obstacle.Get<BoxCollider>()!));
        }
    }

    /// <summary>Below zero, the newest go again.</summary>
    private void Change(Stack<SceneObject> spawned, string address, int count)
    {
        // Only one of the two loops runs. With 5 spawned, -3 leaves 2, and -8 stops at an empty
        // stack.
        for (; count > 0; count--) spawned.Push(Pool.Spawn(Props.Template(address), Scenes.Current, Anywhere));
        for (; count < 0 && spawned.TryPop(out var newest); count++) Pool.Despawn(newest);
        ShowCounts();
    }

    private void ShowCounts()
    {
        spawnCatText.Text = $"현재 스폰수 : 기본 {fieldCat} + 생성수 : {_spawnedCat.Count}";
        spawnObjectText.Text = $"현재 스폰수 : 생성수 : {_spawnedCat2.Count}";
    }

    private void AddCount(string label, TextInput input, Action<int> change)
    {
        var row = Add(new Row("row") { Size = new Vector2(0, 100), Gap = 20 });
        row.Add(input).Hint = "10";
        row.Add(DevWidgets.Key(label, () =>
        {
            // Empty text, letters or a number too large for an int leave everything as it is.
            if (int.TryParse(input.Text, out var count)) change(count);
        }));
    }
}

/// <summary>Walks from one chance place to the next, to keep the path finder busy.</summary>
public sealed class StressWalker : Behaviour
{
    protected override void Update()
    {
        // An object without a PathAgent, or one still on its way, is left alone.
        if (Object.Get<PathAgent>() is { AtEndOfPath: true } agent) agent.SearchPath(PathGrid.RandomWalkable());
    }
}
