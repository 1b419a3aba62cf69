namespace LadleLane.Game;

public sealed partial class UserCat
{
    /// <summary>A restaurant has its owner and at least its first guests. Whoever is there already stays.</summary>
    protected override void OnLoaded()
    {
        if (GetOwnerCat() is null) AddOwner();
        var guests = DefaultUtil.GetDefaultIntValue("default_customer_count");
        if (Records.Count > guests) return;
        for (var here = GetCatWithType(CatCategory.Customer).Count; here < guests; here++) CatUtil.CustomerPurchase();
    }

    private void AddOwner()
    {
        Records.Insert(0, new UCatData { owner = true, catType = nameof(CatCategory.Owner), shape_id = -1 });
        OnReplaced();
    }
}
