namespace LadleLane.Game;

/// <summary>A place to stand and eat at a stall.</summary>
public sealed class StreetRestaurantLine : Behaviour
{
    private StreetRestaurant? _parent;

    public bool isBusy;

    /// <summary>Whoever stands here, so that it isn't taken away with a stall that changes its looks.</summary>
    public Cat? customer;

    public StreetRestaurant? GetParent() => _parent ??= Object.GetAbove<StreetRestaurant>();

    public void ReleaseCatParent()
    {
        if (customer is not null && customer.Object.Parent == Object) customer.Object.SetParent(Scenes.Current);
    }
}
