namespace LadleLane.Game;

public abstract partial class CookingPlace
{
    protected override void Awake()
    {
        FindGroup();
        DestroyPrevObject();
    }

    /// <summary>It gets no events while its area is closed, so it refreshes whenever it is enabled.</summary>
    protected override void OnEnabled()
    {
        UserData.Cooking.OnNewCookingDelegate += LineRefresh;
        UserData.Cooking.OnChangedSpecificCookingLevelDelegate += ShowLevelUpEffect;
        UserData.Cooking.OnChangedSpecificCookingDelegate += RefreshCookArea;
        UserData.Cooking.OnChangedSpecificCookingSkinDelegate += RefreshCookArea;
        Refresh().Forget();
    }

    protected override void OnDisabled()
    {
        UserData.Cooking.OnNewCookingDelegate -= LineRefresh;
        UserData.Cooking.OnChangedSpecificCookingLevelDelegate -= ShowLevelUpEffect;
        UserData.Cooking.OnChangedSpecificCookingDelegate -= RefreshCookArea;
        UserData.Cooking.OnChangedSpecificCookingSkinDelegate -= RefreshCookArea;
    }

    /// <summary>Learns from the building above which food is made here.</summary>
    protected abstract void FindGroup();
}
