namespace LadleLane.Game;

/// <summary>Which achievement ids count which action. Each action has a hundred ids to itself.</summary>
public static class AchievementBlocks
{
    public readonly record struct Steps(int First)
    {
        public bool Contains(int id) => id >= First && id < First + 100;
    }

    public static Steps? StepsOf(MissionType type) => type switch
    {
        MissionType.CraftingCookArea => new Steps(1),
        MissionType.UpgradeCookArea => new Steps(201),
        MissionType.CraftingTable => new Steps(301),
        MissionType.UpgradeTable => new Steps(401),
        MissionType.JoinCustomer => new Steps(501),
        MissionType.JoinServer => new Steps(601),
        MissionType.Training => new Steps(701),
        MissionType.CellFood => new Steps(801),
        MissionType.ClaimTip => new Steps(901),
        MissionType.PiggyBank => new Steps(1001),
        MissionType.UpgradeRecipe => new Steps(1101),
        MissionType.AddCatPoint => new Steps(1201),
        MissionType.Fishing => new Steps(1301),
        MissionType.Fountain => new Steps(1401),
        _ => null,
    };
}
