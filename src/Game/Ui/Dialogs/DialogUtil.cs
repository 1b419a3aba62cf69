namespace LadleLane.Game;

/// <summary>The lines of the story's dialogs, and when an answer is offered.</summary>
public static class DialogUtil
{
    public enum DialogID { None, CottonCandy }

    private static Dictionary<int, List<DialogInfo>> dicListInfo = [];

    [StartsWithStreet(StreetStep.Features, 4)]
    public static void Initialize() => dicListInfo = TableDataManager.dicDialogInfo.Values
        .GroupBy(line => line.GroupId)
        .ToDictionary(dialog => dialog.Key, dialog => dialog.OrderBy(line => line.Index).ToList());

    /// <summary>None for a dialog without lines.</summary>
    public static List<DialogInfo>? GetDialogList(int id) => dicListInfo.GetValueOrDefault(id);

    public static bool IsConditionGood(string? conditionKey) => conditionKey switch
    {
        null or "" => true,
        nameof(eDialogConditionKey.LOCAL_PUSH_OFF) => !NotificationController.IsAllowedLocalPush(),
        nameof(eDialogConditionKey.LOCAL_PUSH_ON) => NotificationController.IsAllowedLocalPush(),
        _ => throw new ArgumentOutOfRangeException(nameof(conditionKey), conditionKey, "There is no such condition"),
    };

    [FreshStart]
    public static void Reset() => dicListInfo = [];
}
