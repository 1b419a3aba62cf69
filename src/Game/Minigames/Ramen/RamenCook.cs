namespace LadleLane.Game;

/// <summary>Plays the counter with a finger that never rests.</summary>
public static class RamenCook
{
    private const double Pace = 0.12;

    public static async Task Work(RamenMiniGameController play)
    {
        while (play.PlayingFlag)
        {
            if (NextTap(play) is { } station && Screens.FindPressable($"kitchen/{station}", out var spot, out _) is not null)
                Input.Press(spot);
            await Wait.Unscaled(Pace);
        }
    }

    /// <summary>The name of a station: what can be served comes first, then what brings a dish nearer.</summary>
    private static string? NextTap(RamenMiniGameController play)
    {
        var wanted = play._gusetSlotArray.OrderBy(seat => seat.Timer).SelectMany(seat => seat.Order).ToList();
        var areas = Array.FindAll(play._ramenCookAreas, area => !area.LockFlag);
        var cups = play._iceTeaAreas.Concat<TeaSlot>(play._greenTeaAreas);
        var hasRoom = areas.Any(area => !area.plate.RamenMenu.IsRamen);
        var cooking = areas.Count(area => area.pot.State != RamenCookSlot.RamenState.EMPTY || area.plate.RamenMenu.IsRamen);
        return areas.FirstOrDefault(area => wanted.Contains(area.plate.RamenMenu))?.plate.Name
            ?? cups.FirstOrDefault(cup => cup.State == TeaSlot.CupState.FULL && wanted.Contains(new RamenMiniGameFood(cup.Drink)))?.Name
            ?? NextTopping(areas.Select(area => area.plate.RamenMenu).FirstOrDefault(dish => dish.IsRamen), wanted)
            ?? areas.FirstOrDefault(area => hasRoom && area.pot.State == RamenCookSlot.RamenState.COOKED)?.pot.Name
            ?? (play._greenTeaPot.CanPour && play._greenTeaAreas.Any(cup => cup.WantsTea) ? play._greenTeaPot.Name : null)
            ?? (cooking < areas.Length ? "noodles" : null);
    }

    private static string? NextTopping(RamenMiniGameFood bowl, List<RamenMiniGameFood> wanted)
    {
        var toppings = Enum.GetValues<RamenTopping>();
        var goal = wanted.Find(dish => dish.IsRamen && toppings.All(topping => !bowl.Has(topping) || dish.Has(topping)));
        return toppings.Where(topping => goal.Has(topping) && bowl.Lacks(topping)).Select(topping => $"{topping} tray").FirstOrDefault();
    }
}
