namespace LadleLane.Game;

/// <summary>One run of a season event.</summary>
/// <param name="Hash">Its name: progress belongs to one edition only.</param>
public readonly record struct Edition(DateTime Start, DateTime End, string Hash)
{
    /// <summary>The one that runs or comes next. An event that doesn't return keeps its only one.</summary>
    public static Edition At(SeasonEventSchedule row, DateTime now)
    {
        var first = new Edition(SeasonEventUtil.ParseToTime(row.StartDate), SeasonEventUtil.ParseToTime(row.EndDate), row.Hash);
        if (row.ReturnDays == 0 || first.End >= now) return first;
        var years = now.Year - first.End.Year;
        if (first.End.AddYears(years) < now) years++;
        var end = first.End.AddYears(years);
        return new Edition(end.AddDays(-row.ReturnDays), end, $"{row.Hash}+{years}");
    }
}
