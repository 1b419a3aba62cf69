namespace LadleLane.Game;

public sealed partial class UserCooking
{
    public UCookingData? GetCookingObjectData(int id)
    {
        foreach (var station in Records)
            if (station.id == id) return station;
        return null;
    }

    public bool HasUnlocked(int id) => GetCookingObjectData(id) is not null;

    public (bool found, UCookingData? record) FindCookingData(int id) => (HasUnlocked(id), GetCookingObjectData(id));

    public List<UCookingData> GetAllCooking() => Records;

    /// <summary>What a customer orders: any dish but those of the street stalls.</summary>
    public UCookingData? GetRandomOrderFood() =>
        Records.FindAll(static station => station.food_type != (int)FoodType.ALL_IN_ONE).PickRandomEx();
}
