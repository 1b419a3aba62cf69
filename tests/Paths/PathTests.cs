namespace LadleLane.Tests;

public class PathTests
{
    private readonly SceneObject street;

    public PathTests()
    {
        GameLoop.Start(DateTime.UnixEpoch, 3);
        street = Scenes.Open(new SceneObject("Street"));
        Ground<WalkableArea>("floor", Vector3.Zero, 10, 10);
        Ground<Obstacle>("wall", new Vector3(0, 0, -1), 1, 8);
        PathGrid.Scan();
    }

    [Fact]
    public void A_walker_goes_round_what_stands_in_the_way_and_stops_where_it_was_sent()
    {
        var cat = Walker(new Vector3(-3, 0, -3));
        var goal = new Vector3(3, 0, -3.1f);
        cat.SearchPath(goal);
        Walk(cat, () => Assert.False(InWall(cat.Object.Position), $"{cat.Object.Position} is inside the wall"));
        Assert.True(Vector3.Distance(goal, cat.Object.Position) < 0.01f);
        Assert.InRange(cat.Object.Turn, 150, 170);
    }

    [Fact]
    public void An_unreachable_goal_leads_to_the_nearest_point_and_the_walker_knows()
    {
        Ground<WalkableArea>("island", new Vector3(9, 0, 0), 2, 2);
        PathGrid.Scan();
        var cat = Walker(new Vector3(2, 0, 0));
        cat.SearchPath(new Vector3(9, 0, 0));
        Walk(cat, () => { });
        Assert.True(cat.AtEndOfPath);
        Assert.InRange(cat.Object.Position.X, 4.7f, 5.1f);
    }

    [Fact]
    public void A_new_building_closes_its_ground_once_that_part_is_scanned()
    {
        var place = new Vector3(3, 0, 3);
        var table = Ground<Obstacle>("table", place, 1, 1);
        Assert.True(PathGrid.IsWalkable(place));
        PathGrid.Scan(place, new Vector3(2));
        Assert.False(PathGrid.IsWalkable(place));
        table.Destroy();
        PathGrid.Scan(place, new Vector3(2));
        Assert.True(PathGrid.IsWalkable(place));
        for (var i = 0; i < 200; i++) Assert.True(PathGrid.IsWalkable(PathGrid.RandomWalkable()));
    }

    private static bool InWall(Vector3 point) => MathF.Abs(point.X) < 0.58f && MathF.Abs(point.Z + 1) < 4.08f;

    private SceneObject Ground<T>(string name, Vector3 at, float width, float depth) where T : WalkableArea, new()
    {
        var ground = street.Add(new SceneObject(name) { LocalPosition = at });
        ground.AddBehaviour(new T { Size = new Vector2(width, depth) });
        return ground;
    }

    private PathAgent Walker(Vector3 at) =>
        street.Add(new SceneObject("cat") { LocalPosition = at }).AddBehaviour(new PathAgent { CanMove = true, RotateAlongPath = true });

    private static void Walk(PathAgent cat, Action check)
    {
        for (var i = 0; i < 1000 && !cat.AtEndOfPath; i++)
        {
            GameLoop.Step(1 / 60.0, Clocks.UtcNow);
            check();
        }
    }
}
