using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class TutorialInfo
{
    [Key] public int Id { get; set; }
    public string TutorialConditionType { get; set; }
    public int TutorialConditionTypeNum { get; set; }

    public static Table<TutorialInfo> FromJson(string text) => Converter.Read<TutorialInfo>(text);
}

public sealed class TutorialSequence
{
    [Key] public int Id { get; set; }
    [RowOf(TableID.TutorialInfo)] public int TutorialInfoId { get; set; }
    public string ActionType { get; set; }
    public float OnEndDelay { get; set; }
    public int[] RewardId { get; set; }
    [RowOf(TableID.UnlockSystem)] public string[] UnlockSystemId { get; set; }
    [Picture] public string? UnlockSystemIconName { get; set; }
    [TextId] public string? UnlockSystemTextId { get; set; }
    [TextId] public string? DialogueTextId { get; set; }
    public string PointerType { get; set; }
    public string ObjectPath { get; set; }
    public string PopupPath { get; set; }
    public bool PauseCustomCallback { get; set; }
    public string? DialogueResource { get; set; }
    public string? DialogueLocation { get; set; }

    public static Table<TutorialSequence> FromJson(string text) => Converter.Read<TutorialSequence>(text);
}

public sealed class DialogInfo
{
    [Key] public string Id { get; set; }
    public int GroupId { get; set; }
    public int Index { get; set; }
    public int ResourecType { get; set; }
    public string ResourceId { get; set; }
    public string Animation { get; set; }
    [TextId] public string DialogId { get; set; }
    [TextId] public string Option1Id { get; set; }
    [TextId] public string? Option2Id { get; set; }
    public string? Option1Condition { get; set; }
    public string? Option2Condition { get; set; }

    public static Table<DialogInfo> FromJson(string text) => Converter.Read<DialogInfo>(text);
}
