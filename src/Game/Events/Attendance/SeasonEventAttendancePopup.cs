namespace LadleLane.Game;

/// <summary>A present for each of the first days on which the player came to the event.</summary>
public abstract class SeasonEventAttendancePopup(Festival festival) : FestivalPopup(festival)
{
    private const int DaysInARow = 4;

    private readonly List<SeasonEventAttendanceCell> listCell = [];
    private readonly CountBar sliderDays = new("sliderDays", "textDays") { Size = new Vector2(860, 48) };

    public static Task Show(Festival festival) => Open(festival, $"{festival.Ordinal}SeasonEvent Attendance Popup");

    protected override void RefreshUI()
    {
        foreach (var cell in listCell) cell.RefreshUI();
        RefreshAttendanceSlider();
    }

    protected override void Build()
    {
        var board = AddPage("event_attendance_title", 1180, 300).Add(new Column("board") { Grow = 1, Gap = 30 });
        board.Add(sliderDays);
        foreach (var days in Festival.Days.Chunk(DaysInARow))
        {
            var row = board.Add(new Row("days") { Fit = true, Gap = 18 });
            foreach (var day in days) listCell.Add(row.Add(new SeasonEventAttendanceCell(Festival, day)));
        }
        board.Add(new Label("hint") { Size = new Vector2(860, 90), LetterSize = 34, Colour = Tone.Of("soil") })
            .Localise("event_attendance_text");
    }

    private void RefreshAttendanceSlider()
    {
        var attendance = Festival.Attendance;
        sliderDays.Show(Math.Min(attendance.day_counter, attendance.MaxDay), attendance.MaxDay);
    }
}
