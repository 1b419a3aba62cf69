namespace LadleLane.Game;

public sealed partial class UserCat
{
    /// <summary>A new restaurant has its owner and the first guests.</summary>
    protected override void InitData()
    {
        Records = [new UCatData { owner = true, catType = nameof(CatCategory.Owner), shape_id = -1 }];
        OnReplaced();
        for (var guests = DefaultUtil.GetDefaultIntValue("default_customer_count"); guests > 0; guests--) CatUtil.CustomerPurchase();
    }
}
