namespace LadleLane.Game;

public abstract partial class CookingPlace
{
    protected override void Awake()
    {
        FindGroup();
        DestroyPrevObject();
    }

    /// <summary>It hears nothing while its part of the street is closed, so it looks again whenever it comes back.</summary>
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
