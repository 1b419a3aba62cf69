using R3;

namespace LadleLane.Game;

/// <summary>Shows which parts of the street are open, and keeps the cats' paths in step with what stands there.</summary>
public sealed partial class MapAreaController : SceneSingletonCanDestroy<MapAreaController>
{
    /// <summary>The margin round a building's box that is rescanned too, since cats keep their distance from it.</summary>
    private const float Berth = 0.9f;

    public List<LevelArea> levelAreas = [];

    public void Init()
    {
        foreach (var level in levelAreas)
        {
            var open = AreaUtil.HasUnlocked(level.area);
            level.isOn?.SetActive(open);
            if (!open) level.isOff?.AddOrGetComponent<MapAreaOpenEffect>().SetInit(level.area);
            level.isOff?.SetActive(!open);
        }
    }

    public void Refresh()
    {
        Init();
        Scan().Forget();
    }

    /// <summary>Shows the player the part that can be opened now, if there is one.</summary>
    public void ShowNextArea()
    {
        var next = levelAreas.Find(level => level.area == UserData.Info.AreaLevel + 1);
        next?.isOff?.Get<MapAreaOpenEffect>()?.BringOutlineIntoView().Forget();
    }

    public Task Scan()
    {
        PathGrid.Scan();
        return Task.CompletedTask;
    }

    public void UpdateGraphs(Bounds bounds) => PathGrid.Scan(bounds.Center, (bounds.Extents + new Vector3(Berth)) * 2);

    protected override void OnEnabled() => UserData.Info.OnChangedAreaLevel += Refresh;

    protected override void OnDisabled() => UserData.Info.OnChangedAreaLevel -= Refresh;

    protected override void Start() =>
        G.Msg.Receive<GlobalMsg.OnBoundsRescan>().Subscribe(message => UpdateGraphs(message.bounds)).RegisterTo(Alive);
}
