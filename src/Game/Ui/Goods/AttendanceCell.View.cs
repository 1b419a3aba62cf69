namespace LadleLane.Game;

public sealed partial class AttendanceCell : Widget
{
    private const float Height = 152, DayWidth = 170, FreeWidth = 300, PassWidth = 440, Gap = 14;

    /// <summary>Under a present that can be taken now.</summary>
    public static readonly PanelLook OpenLook = new(Tone.Of("grass"), 36) { Rim = 7, RimColour = Tone.Of("pine") };

    private static readonly Vector2 rowSize = new(DayWidth + FreeWidth + PassWidth + 2 * Gap, Height);
    private static readonly PanelLook freeLook = new(Tone.Of("sand"), 36), passLook = new(Tone.Of("butter"), 36);

    private readonly Panel badge = new("badge", freeLook) { Size = new Vector2(DayWidth, 92) };
    private readonly Label dayText = new("dayText") { Anchor = Anchor.Fill, Size = new Vector2(-20, -10), LetterSize = 38, Wraps = false };
    private readonly Panel freeField = new("free", freeLook) { Size = new Vector2(FreeWidth, Height) };
    private readonly Panel passField = new("pass", passLook) { Size = new Vector2(PassWidth, Height) };
    private readonly AttendanceMainCell freeRewards = new("freeRewards");
    private readonly AttendanceMainCell[] passRewards = [new("passReward 1"), new("passReward 2")];
    private readonly Button freeBtn = new("freeBtn") { Anchor = Anchor.Fill, Sinks = false };
    private readonly Button passBtn = new("passBtn") { Anchor = Anchor.Fill, Sinks = false };
    private readonly Label freeHint = Hint(), passHint = Hint();

    public AttendanceCell(int day) : base($"day {day}")
    {
        Size = rowSize;
        var row = Add(new Row("row") { Anchor = Anchor.Fill, Gap = Gap });
        row.Add(badge).Add(dayText);
        Fill(row.Add(freeField), [freeRewards, freeHint], freeBtn).Clicked += OnClickCellFree;
        Fill(row.Add(passField), [.. passRewards, passHint], passBtn).Clicked += OnClickCellPass;
        if (day == 1) freeBtn.Mark("touch_attendance_free");
    }

    /// <summary>The words above the columns.</summary>
    public static Row Headings()
    {
        var row = new Row("headings") { Size = rowSize with { Y = 56 }, Gap = Gap, Align = 1 };
        row.Add(new Label("free") { Size = new Vector2(FreeWidth, 56), LetterSize = 36 }).Localise("FREE");
        row.Add(new Label("pass") { Size = new Vector2(PassWidth, 56), LetterSize = 36 }).Localise("attendance_pass");
        return row;
    }

    private static Label Hint() =>
        new Label("hint") { Size = new Vector2(124, 110), LetterSize = 34, Colour = Tone.Of("seaweed") }.Localise("take");

    private static Button Fill(Panel field, Widget[] parts, Button button)
    {
        var row = field.Add(new Row("rewards") { Anchor = Anchor.Fill, Gap = Gap });
        foreach (var part in parts) row.Add(part);
        return field.Add(button);
    }

    private void ShowDay(bool isTaken)
    {
        dayText.SetCatText(TextUtil.Format("attendance_day", day));
        dayText.Colour = CanClaimFree ? Tone.White : Tone.Ink;
        badge.Look = new PanelLook(Tone.Of(CanClaimFree ? "brick" : isTaken ? "grass" : "straw"), 46);
        freeField.Look = CanClaimFree ? OpenLook : freeLook;
        passField.Look = CanClaimPass ? OpenLook : passLook;
        freeHint.SetActive(CanClaimFree);
        passHint.SetActive(CanClaimPass);
        freeBtn.SetActive(CanClaimFree);
        passBtn.SetActive(CanClaimPassOnlyDayCheck);
    }
}
