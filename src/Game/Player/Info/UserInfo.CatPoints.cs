namespace LadleLane.Game;

public sealed partial class UserInfo
{
    public event VoidDelegate? OnChangedCatPoint;
    public event VoidDelegate? OnChangedAutoCollectLuckyCat;

    public void AddCatPoint(int count)
    {
        data.catPoint += count;
        MissionUtil.AddValue(MissionType.AddCatPoint, count);
        GuideMissionUtil.AddValue_AddCatPoint(count);
        GuideMissionUtil.SetValue_CatPoint();
        TutorialUtil.OnCatPointUpdated(data.catPoint);
        OnChangedCatPoint?.Invoke();
    }

    public void ChangedAutoCollectLuckyCat() => OnChangedAutoCollectLuckyCat?.Invoke();

    /// <summary>The mini-games look for a heart before they take it.</summary>
    public void UseRiceBallGameCoin() => data.riceballGameGameCoin--;

    public void UseRamenGameCoin() => data.ramenMiniGameGameCoin--;
}
