namespace LadleLane.Game;

/// <summary>The stalls that sell one kind of street food.</summary>
public sealed class StreetRestaurantGroup : Behaviour
{
    public int id;
    public List<StreetRestaurant> _streetAreas = [];

    /// <summary>Takes a free place for the guest that is about to get it.</summary>
    public StreetRestaurantLine? GetNotBusyLine()
    {
        if (_streetAreas.SelectMany(stall => stall.streetRestaurantLines).Where(line => !line.isBusy).PickRandomEx() is not { } place)
            return null;
        place.isBusy = true;
        return place;
    }
}
