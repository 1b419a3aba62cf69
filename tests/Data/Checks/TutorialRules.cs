namespace LadleLane.Tests;

internal static class TutorialRules
{
    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicTutorialInfo)
            .OneOf("tutorial_condition_type", row => row.TutorialConditionType, "none", "open_chapter", "tutorial_clear", "tutorial_clear_self_start", "cat_point")
            .Each("id", row => TableDataManager.dicTutorialSequence.Values.Any(step => step.TutorialInfoId == row.Id), "has no steps");
        faults.Of(TableDataManager.dicTutorialSequence)
            .OneOf("action_type", row => row.ActionType, "touch_screen", "touch_button", "touch_3d_object", "hide_popup", "stage_clear", "focus")
            .OneOf("pointer_type", row => row.PointerType, "0", "up", "down", "left", "right")
            .OneOf("dialogue_location", row => row.DialogueLocation, null, "", "0", "top", "middle", "bottom")
            .Each("id", row => row.Id >= row.TutorialInfoId, "a tutorial's steps start at its own id and rise")
            .Rises("id", row => row.Id, "a tutorial's steps start at its own id and rise");
        faults.Of(TableDataManager.dicDialogInfo)
            .OneOf("option1_condition", row => row.Option1Condition, null, "", "LOCAL_PUSH_OFF", "LOCAL_PUSH_ON")
            .OneOf("option2_condition", row => row.Option2Condition, null, "", "LOCAL_PUSH_OFF", "LOCAL_PUSH_ON");
    }
}
