namespace LadleLane.Tests;

internal static class TutorialRules
{
    /// <summary>Features ask whether these have been seen.</summary>
    private static readonly int[] named =
    [
        10000, 11000, 14000, 15000, 16000, 18000, 19000, 20000, 21000, 22000, 24000,
        25000, 30000, 31000, 32000, 35000, 36000, 37000, 38000, 39000, 40000, 41000,
    ];

    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicTutorialInfo).OnceFilledHas([.. named.Select(id => id.ToString())])
            .OneOf("tutorial_condition_type", row => row.TutorialConditionType, "none", "open_chapter", "tutorial_clear", "tutorial_clear_self_start", "cat_point")
            .Each("id", row => TableDataManager.dicTutorialSequence.Values.Any(step => step.TutorialInfoId == row.Id), "has no steps");
        faults.Of(TableDataManager.dicTutorialSequence)
            .OneOf("action_type", row => row.ActionType, "touch_screen", "touch_button", "touch_3d_object", "hide_popup", "stage_clear", "focus")
            .OneOf("pointer_type", row => row.PointerType, ["0", .. Enum.GetNames<TutorialPointerPos>()])
            .OneOf("dialogue_location", row => row.DialogueLocation, [null, "", "0", .. Enum.GetNames<TutorialDialogPos>()])
            .Each("id", row => row.Id >= row.TutorialInfoId, "a tutorial's steps start at its own id and rise")
            .Rises("id", row => row.Id, "a tutorial's steps start at its own id and rise");
        faults.Of(TableDataManager.dicDialogInfo)
            .OneOf("option1_condition", row => row.Option1Condition, [null, "", .. Enum.GetNames<eDialogConditionKey>()])
            .OneOf("option2_condition", row => row.Option2Condition, [null, "", .. Enum.GetNames<eDialogConditionKey>()]);
    }
}
