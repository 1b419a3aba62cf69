namespace LadleLane.Game;

public sealed partial class UserInfo
{
    public event VoidDelegate? OnChangedCatPoint;

    public void AddCatPoint(int count)
    {
        data.catPoint += count;
        MissionUtil.AddValue(MissionType.AddCatPoint, count);
        GuideMissionUtil.AddValue_AddCatPoint(count);
        GuideMissionUtil.SetValue_CatPoint();
        TutorialUtil.OnCatPointUpdated(data.catPoint);
        OnChangedCatPoint.Raise();
    }
}
