namespace LadleLane.Tests;

/// <summary>The first event runs through March 2024, the month in which tests begin, unless a test says otherwise.</summary>
public abstract class FestivalTests : OpenStreetTests
{
    protected const string Button = nameof(FirstSeasonEventPopupButton), Home = "FirstSeasonEvent Popup";

    protected static Festival First => Festival.First;

    protected static void March() => Schedule(First, 1, 31);

    protected static void Schedule(Festival festival, int firstDay, int lastDay)
    {
        var schedule = TableDataManager.dicSeasonEventSchedule[festival.Uid];
        schedule.StartDate = [2024, 3, firstDay, 0, 0, 0];
        schedule.EndDate = [2024, 3, lastDay, 0, 0, 0];
    }

    protected void StartAtHome(Action? arrange = null)
    {
        Start(() =>
        {
            March();
            arrange?.Invoke();
        });
        Street.Run(0.2);
        Press(Button);
    }

    protected static void Sell(int dishes)
    {
        for (var i = 0; i < dishes; i++) FoodUtil.OnFoodSell();
    }

    protected static void GiveCandy(int count) => UserData.Inventory.AddItem(Festival.Candy, count);

    protected static void Reach(int level)
    {
        while (First.Record.level < level) First.Record.ExpUp();
        Street.Run(1);
    }
}
