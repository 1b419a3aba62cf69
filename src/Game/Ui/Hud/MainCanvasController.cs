namespace LadleLane.Game;

/// <summary>The screen around the street. It shows what belongs to the present view and hides the rest.</summary>
public sealed partial class MainCanvasController : SceneSingletonCanDestroy<MainCanvasController>
{
    public enum eUIFilterType { None = 0, Fishing = 1, Fountain = 2, RiceBall = 3, Ramen = 4, All = 99 }

    /// <summary>One entry a view; that of All names everything that can be switched.</summary>
    public List<CanvasInfo> listInfo = [];

    public static void ControlActive(eUIFilterType filterType)
    {
        if (Instance is not { } controller) return;
        var shown = controller.ListOf(filterType);
        foreach (var thing in controller.ListOf(eUIFilterType.All)) thing.Get<SlidesAway>()!.Go(shown.Contains(thing));
    }

    protected override void Awake()
    {
        base.Awake();
        if (Instance == this) Build();
    }

    private List<SceneObject> ListOf(eUIFilterType filterType) =>
        listInfo.Find(info => info.filterType == filterType)?.listUI
            ?? throw new ArgumentOutOfRangeException(nameof(filterType), filterType, "no view lists it");

    public sealed record CanvasInfo(eUIFilterType filterType, List<SceneObject> listUI);
}
