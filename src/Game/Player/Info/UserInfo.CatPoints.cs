namespace LadleLane.Game;

public sealed partial class UserInfo
{
    public event VoidDelegate? OnChangedCatPoint;

    public void AddCatPoint(int count)
    {
        data.catPoint += count;
        Deeds.Report(MissionType.AddCatPoint, count);
        OnChangedCatPoint.Raise();
    }
}
