namespace LadleLane.Tests;

/// <summary>Reads the loaded tables as a careful designer would, and names every fault by file, row and column.</summary>
internal static class DataCheck
{
    public static List<string> Run()
    {
        var faults = new Faults();
        ColumnCheck.Run(faults);
        TextCheck.Run(faults);
        ItemRules.Run(faults);
        TuningRules.Run(faults);
        RestaurantRules.Run(faults);
        StaffRules.Run(faults);
        PromiseRules.Run(faults);
        StartingGoldRules.Run(faults);
        BelongingsRules.Run(faults);
        MissionRules.Run(faults);
        TutorialRules.Run(faults);
        VisitorRules.Run(faults);
        MinigameRules.Run(faults);
        ShopRules.Run(faults);
        EventRules.Run(faults);
        ProportionRules.Run(faults);
        LikenessRules.Run(faults);
        return faults.Found;
    }
}
