namespace LadleLane.Tests;

public sealed class ObjectFileTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public ObjectFileTests()
    {
        GameLoop.Start(DateTime.UnixEpoch, 1);
        Directory.CreateDirectory(Path.Combine(folder.FullName, "objects"));
        Assets.Open(folder.FullName);
    }

    public void Dispose()
    {
        folder.Delete(true);
        Assets.Open("");
    }

    [Fact]
    public void A_table_is_laid_out_from_a_shared_seat_with_links_between_its_nodes()
    {
        File.WriteAllText(Path.Combine(folder.FullName, "objects/Seat.json"), """
            { "name": "Seat", "children": [ { "name": "Cushion", "at": [0, 1, 0] }, { "name": "Food" } ] }
            """);
        File.WriteAllText(Path.Combine(folder.FullName, "objects/Table.json"), """
            { "behaviours": { "TableOfSeats": { "id": 7, "best": "@Seat 2/Cushion", "seats": "@*Seats", "size": [1, 2, 3] } },
              "children": [
                { "name": "Seats", "children": [ { "use": "Seat", "name": "Seat 1" } ] },
                { "use": "Seat", "name": "Seat 2", "turn": 90, "children": [ { "name": "Cushion", "at": [0, 2, 0] } ] } ] }
            """);

        var table = Scenes.Open(Assets.Load<ObjectTemplate>("Table")!.Create()).Get<TableOfSeats>()!;

        Assert.Equal((7, new Vector3(1, 2, 3)), (table.Id, table.Size));
        Assert.Equal("Table/Seat 2/Cushion", table.SeenWhenAwake);
        Assert.Equal(2, table.Object.Find("Seat 2/Cushion")!.Position.Y);
        Assert.Equal(["Cushion", "Food"], table.Seats.Single().Children.Select(child => child.Name));
    }

    private sealed class TableOfSeats : Behaviour
    {
        private SceneObject? best = null;

        public int Id { get; set; }
        public Vector3 Size { get; set; }
        public List<SceneObject> Seats { get; set; } = [];
        public string? SeenWhenAwake { get; private set; }

        protected override void Awake() => SeenWhenAwake = best?.Path;
    }
}
