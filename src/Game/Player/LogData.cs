namespace LadleLane.Game;

/// <summary>Why the player's goods changed.</summary>
public partial class LogData
{
    public string category;
    public string subCategory;
    public string etc;

    /// <summary>The restaurant has earned it, with nobody there or with somebody.</summary>
    public bool IsFromTheStreet => subCategory is nameof(SubCategory.CUSTOMER_FOOD_PRICE) or nameof(SubCategory.CUSTOMER_TIP)
        or nameof(SubCategory.TABLE_RECIPE_POINT_COLLECT) or nameof(SubCategory.OFFLINE_REWARD) or nameof(SubCategory.FISHING_AUTO)
        || subCategory == nameof(SubCategory.LUCKY_CAT_COLLECT) && etc == "AUTO";

    public LogData(Category category, SubCategory subCategory) : this(category.ToString(), subCategory.ToString())
    {
    }

    public LogData(Category category, string subCategory) : this(category.ToString(), subCategory)
    {
    }

    public LogData(Category category, SubCategory subCategory, object value)
        : this(category.ToString(), subCategory.ToString(), $"{value}")
    {
    }

    public LogData(Category category, string subCategory, object value) : this(category.ToString(), subCategory, $"{value}")
    {
    }

    public LogData(string category, string subCategory, string etc = "")
    {
        this.category = category;
        this.subCategory = subCategory;
        this.etc = etc;
    }
}
