namespace LadleLane.Game;

/// <summary>"+N" that rises from something on the street and fades.</summary>
public sealed class WorldSpaceRewardCell : Behaviour
{
    private const float Height = 1.5f, Time = 2;

    private readonly WorldText words = new();

    public void InitRewardInfo(string itemId, double itemAmount)
    {
        if (NItemUtil.GetItemInfo(itemId) is not { } item) return;
        words.Text = $"<sprite name={item.ItemIconImage}> +{NItemUtil.Write(itemId, itemAmount)}";
    }

    public void SetPositionAndPlay(Vector3 pos, SceneObject? parent = null)
    {
        Tween.Kill(Object);
        if (parent is not null) Object.SetParent(parent);
        Object.Position = pos;
        Object.SetActive(true);
        Object.TweenPosition(pos with { Y = Height }, Time).Done(Rest);
        Tween.Value(Object, 1, 0, Time, alpha => words.Alpha = alpha).Ease(Ease.InQuad);
    }

    protected override void Awake() => Object.AddBehaviour(words);

    private void Rest()
    {
        Object.SetActive(false);
        Object.SetParent(WorldSpaceRewardCellController.Instance.Object);
    }
}

public sealed class WorldSpaceRewardCellController : SceneSingleton<WorldSpaceRewardCellController>
{
    private readonly List<WorldSpaceRewardCell> listRewardCell = [];

    /// <summary>A free one. It appears when it is told to play.</summary>
    public static WorldSpaceRewardCell Get() => Instance.Take();

    private WorldSpaceRewardCell Take()
    {
        listRewardCell.RemoveAll(cell => cell.Object.IsDestroyed);
        if (listRewardCell.Find(cell => !cell.Object.ActiveSelf) is { } free) return free;
        var made = Object.Add(new SceneObject("Reward")).AddBehaviour<WorldSpaceRewardCell>();
        made.Object.SetActive(false);
        listRewardCell.Add(made);
        return made;
    }
}
