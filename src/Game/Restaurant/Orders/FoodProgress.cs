namespace LadleLane.Game;

/// <summary>One order, from the table to the last bite. Orders live only while the restaurant is open; none is saved.</summary>
public sealed partial class FoodProgress
{
    public string UniqOrderId = "";
    public Cat? orderCat;
    public Cat? chefCat;
    public Cat? serverCat;
    public int orderFoodCookingId;
    public FoodType orderFood;
    public CookAreaGroup? FoodCookGroupArea;
    public CookArea? FoodCookArea;
    public bool isPerfectFood;
    public double foodPrice;

    /// <summary>The guest that ordered is still there and waits for it.</summary>
    public bool IsWanted => orderCat is { IsRunning: true } guest && guest._foodProgress == this;

    /// <summary>The dish that was cooked for it, as long as somebody waits for that.</summary>
    public CatFood? Dish => IsWanted && orderCat!.myTableFoodObject is { Object.IsDestroyed: false } dish ? dish : null;
}
