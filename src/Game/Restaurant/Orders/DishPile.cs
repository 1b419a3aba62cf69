namespace LadleLane.Game;

/// <summary>Dishes that wait at a station stand on one another. When one is taken, those above it drop.</summary>
public sealed class DishPile
{
    /// <summary>Stacked dishes overlap a little, since the top of each is only garnish.</summary>
    private const float FirmShare = 0.8f;

    private readonly List<SceneObject> dishes = [];
    private Vector3 foot;

    public void Add(SceneObject dish, SceneObject place)
    {
        dishes.Remove(dish);
        dishes.Add(dish);
        // Not as a part of the station, which may change its looks while the dish waits.
        var from = dish.Position;
        dish.PutInto(Scenes.Current);
        dish.Position = from;
        dish.Rotation = place.Rotation;
        foot = place.Position;
        dishes.RemoveAll(IsGone);
        Settle();
    }

    public void CloseGaps()
    {
        if (dishes.RemoveAll(IsGone) > 0) Settle();
    }

    private void Settle()
    {
        var top = foot;
        foreach (var dish in dishes)
        {
            if (dish.Position != top) Hop(dish, top);
            top.Y += HeightOf(dish) * FirmShare;
        }
    }

    private static void Hop(SceneObject dish, Vector3 to)
    {
        var from = dish.Position;
        Tween.Kill(dish);
        dish.Position = to;
        dish.FlyIn(from);
    }

    private static bool IsGone(SceneObject dish) => dish.IsDestroyed || !dish.IsActive || dish.Parent != Scenes.Current;

    private static float HeightOf(SceneObject dish) =>
        dish.Get<ModelView>()?.Model?.Vertices.Max(corner => corner.Position.Y) * dish.LocalScale.Y ?? 0;
}
