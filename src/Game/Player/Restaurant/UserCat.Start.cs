namespace LadleLane.Game;

public sealed partial class UserCat
{
    protected override void InitData()
    {
        Records = [new UCatData { owner = true, catType = nameof(CatCategory.Owner), shape_id = -1 }];
        OnReplaced();
    }

    /// <summary>A restaurant has at least its first guests. Whoever is there already stays.</summary>
    protected override void OnLoaded()
    {
        var guests = DefaultUtil.GetDefaultIntValue("default_customer_count");
        if (Records.Count > guests) return;
        for (var come = GetCatWithType(CatCategory.Customer).Count; come < guests; come++) CatUtil.CustomerPurchase();
    }
}
