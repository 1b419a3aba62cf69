namespace LadleLane.Game;

public sealed partial class UserCat
{
    protected override void InitData()
    {
        Records = [new UCatData { owner = true, catType = nameof(CatCategory.Owner), shape_id = -1 }];
        OnReplaced();
    }
}
