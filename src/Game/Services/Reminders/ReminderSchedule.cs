namespace LadleLane.Game;

/// <param name="Due">By the device's clock, in UTC.</param>
public sealed record Reminder(int Id, string Channel, string Title, string Text, DateTime Due);

/// <summary>The reminders that wait for their time. A desktop keeps no such list for us, so it ends with the game.</summary>
public sealed class ReminderSchedule
{
    private readonly Dictionary<string, (string Name, string Description)> channels = [];
    private readonly Dictionary<int, Reminder> waiting = [];

    public IReadOnlyCollection<Reminder> Waiting => waiting.Values;

    public void OpenChannel(string id, (string Name, string Description) about) => channels[id] = about;

    public void CloseChannel(string id) => channels.Remove(id);

    public bool Has(int id) => waiting.ContainsKey(id);

    public void Add(Reminder reminder) => waiting[reminder.Id] = reminder;

    public void Cancel(int id) => waiting.Remove(id);

    /// <summary>Who is looking at the game needs no reminder.</summary>
    public void PostDue()
    {
        foreach (var (id, reminder) in waiting)
        {
            if (reminder.Due > Clocks.UtcNow) continue;
            waiting.Remove(id);
            if (!Device.IsInFront && channels.ContainsKey(reminder.Channel)) Device.Notify(reminder.Title, reminder.Text);
        }
    }
}
