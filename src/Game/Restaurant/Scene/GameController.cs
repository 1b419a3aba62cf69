namespace LadleLane.Game;

/// <summary>
/// The street while it is open: its buildings, its cats, its orders and the waiting line. It has no update of its own;
/// everything runs in the loops that the start-up begins.
/// </summary>
public sealed partial class GameController : SceneSingletonCanDestroy<GameController>
{
    /// <summary>Hides all screens for taking films.</summary>
    public static bool devDoNotActiveCanvasMode;

    public ObjectTemplate? spawnCat;
    public Cat? OwnerCat;
    public MapAreaController? areaController;
    public BuffController? buffController;
    public float newCatCamTime = 0.25f;
    public DynamicGameLogo? logo;
    public IdleTransformsController? idleTransformsController;

    /// <summary>Seated guests who wait for somebody to take their order.</summary>
    public List<Cat> waitCustomer = [];
    public List<CookAreaGroup> cookGroupArea = [];
    public List<TableAreaGroup> tableGroupArea = [];
    public List<StreetRestaurantGroup> streetRestaurants = [];

    /// <summary>The orders under way, by their id. The oldest comes first, so that no guest is overtaken for ever.</summary>
    public OrderedDictionary<string, FoodProgress> foodProgresses = [];
    public List<Cat> AllSpawnCats = [];

    /// <summary>Seconds between two looks at who could come in.</summary>
    public float nextSpawnCatFsmDelay = 1;

    /// <summary>The waiting line: its head, where seats are given, comes first, the place where guests come in last.</summary>
    public List<TorillGateWaittingArea> _waittingTrans = [];
    public List<int> spawnCatCustomerIdx = [];

    /// <summary>The street stands and everything on it has started.</summary>
    public static bool Initialize => IsOpen && GameEtcController.isStreetOpen;

    /// <summary>There is a street at all.</summary>
    public static bool IsOpen => Instance is { Object.IsDestroyed: false };

    public static Vector3 GetRandomWalkablePos() => PathGrid.RandomWalkable();

    public void ControlAllSceneCanvas(MainCanvasController.eUIFilterType filterType)
    {
        if (!devDoNotActiveCanvasMode) MainCanvasController.ControlActive(filterType);
    }

    public Cat LoadCommonCat(SceneObject? parent) =>
        Pool.Spawn(spawnCat ?? throw new FileNotFoundException("There is no object for the cats"), parent ?? Scenes.Current).Get<Cat>()!;

    /// <summary>The body of one of the player's cats, somewhere on the street; whoever asked for it moves it on.</summary>
    public async Task<Cat> LoadCommonCat(int catIdx, SceneObject? parent)
    {
        var cat = LoadCommonCat(parent);
        try
        {
            await cat.SetCat(catIdx);
        }
        catch
        {
            Pool.Despawn(cat.Object);
            throw;
        }
        cat.Object.Position = GetRandomWalkablePos();
        return cat;
    }

    public Task LoadBuildingData()
    {
        cookGroupArea = [.. Scenes.All<CookAreaGroup>()];
        tableGroupArea = [.. Scenes.All<TableAreaGroup>()];
        streetRestaurants = [.. Scenes.All<StreetRestaurantGroup>()];
        return Task.CompletedTask;
    }

    public static CookArea? GetEmptyCookArea()
    {
        Instance!.cookGroupArea.ShuffleEx();
        return Instance.cookGroupArea.Select(group => group.GetEmptyAreas().FirstOrDefault()).FirstOrDefault(area => area is not null);
    }

    /// <summary>A cat has left the street.</summary>
    public void Forget(Cat cat)
    {
        AllSpawnCats.Remove(cat);
        foreach (var spot in _waittingTrans)
            if (spot.waitCat == cat) spot.waitCat = null;
        waitCustomer.Remove(cat);
        cat._foodProgress.Close();
    }
}
