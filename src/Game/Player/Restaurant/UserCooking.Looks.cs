namespace LadleLane.Game;

public sealed partial class UserCooking
{
    public event VoidDelegate? OnNewSkinDelegate;
    public event IntDelegate? OnChangedSpecificCookingSkinDelegate;

    /// <summary>The station keeps what it wears.</summary>
    public UCookingData? PurchaseNewSkin(int id, int shapeId)
    {
        if (GetCookingObjectData(id) is not { } station) return null;
        UserData.Skin.AddSkin(shapeId);
        CloudServicesController.LogEvent("PURCHASE_COOKING_SKIN", ("COOKING_ID", id), ("SHAPE_ID", shapeId));
        Deeds.Report(MissionType.PurchaseCookingSkin, 1, id);
        OnNewSkinDelegate.Raise();
        return station;
    }

    public UCookingData? ChangeSkin(int id, int shapeId)
    {
        if (!UserData.Skin.HasSkin(shapeId) || GetCookingObjectData(id) is not { } station) return null;
        station.skinType = shapeId;
        OnChangedSpecificCookingSkinDelegate.Raise(id);
        return station;
    }

    public bool HasSkinUnlock(int id, int shapeId) => HasUnlocked(id) && UserData.Skin.HasSkin(shapeId);
}
