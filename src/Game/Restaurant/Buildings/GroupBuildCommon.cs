namespace LadleLane.Game;

/// <summary>A building that opens its screen when it is tapped: what it is, or what it would cost.</summary>
public class GroupBuildCommon : MapButton
{
    /// <summary>The id of the table or the station.</summary>
    public int id;
    public CraftBuildType BuildType;

    protected override void Start()
    {
        if (id == TableUtil.FirstTable && BuildType == CraftBuildType.TABLE) Object.Mark("first_table");
    }

    protected override bool CanTap() => base.CanTap() && BuildingsAnswer && (IsOwned || CanBuild);

    protected override async Task OnTap()
    {
        if (await BringIntoView()) G.Msg.Publish(new OnBuildingTapped(BuildType, id, IsOwned, Object));
    }

    private bool IsOwned => BuildType switch
    {
        CraftBuildType.TABLE => TableUtil.HasUnlocked(id),
        CraftBuildType.COOK => CookingUtil.HasUnlocked(id, 0),
        _ => true,
    };

    private bool CanBuild => BuildType == CraftBuildType.TABLE ? TableUtil.CanUnlock(id) : CookingUtil.CanUnlock(id, 0);
}
