namespace LadleLane.Game;

/// <summary>Shows what belongs to the present view of the street, and hides the rest.</summary>
public sealed class MainCanvasController : SceneSingletonCanDestroy<MainCanvasController>
{
    public enum eUIFilterType { None = 0, Fishing = 1, Fountain = 2, RiceBall = 3, Ramen = 4, All = 99 }

    /// <summary>One entry a view; that of All names everything that can be switched.</summary>
    public List<CanvasInfo> listInfo = [];

    public static void ControlActive(eUIFilterType filterType)
    {
        if (Instance is not { } controller) return;
        var shown = controller.ListOf(filterType);
        foreach (var thing in controller.ListOf(eUIFilterType.All)) thing.SetActive(shown.Contains(thing));
    }

    private List<SceneObject> ListOf(eUIFilterType filterType) =>
        listInfo.Find(info => info.filterType == filterType)?.listUI ?? [];

    public sealed class CanvasInfo
    {
        public eUIFilterType filterType;
        public List<SceneObject> listUI = [];
    }
}
