namespace LadleLane.Game;

public sealed partial class UserAttendance
{
    /// <summary>Puts up a new board once the old one is full and its last day is over.</summary>
    public bool ResetIfCan()
    {
        if (Records.Count > 0 && !IsOver()) return false;
        var missed = UserData.Info.AttendancePurchased ? MissedPassRewards() : [];
        Records = NextBoard();
        if (missed.Count > 0) UserData.Mail.AddMail(missed);
        UserData.Info.ResetAttendance();
        return true;
    }

    protected override void InitData()
    {
        base.InitData();
        ResetIfCan();
    }

    private bool IsOver()
    {
        var next = UserData.Info.NextAttendanceTimestamp;
        return GetLastFreeReceiveData() == BoardDays && next != 0 && DailyReset.IsDue(next);
    }

    private List<UAttendanceData> NextBoard()
    {
        var row = Records.Count == 0 ? 0 : Records[^1].dayIndex;
        var last = AttendanceUtil.GetMaxIndex();
        var board = new List<UAttendanceData>();
        for (var day = 1; day <= BoardDays; day++)
        {
            row = row + 1 > last ? 1 : row + 1;
            board.Add(new UAttendanceData { day = day, dayIndex = row });
        }
        return board;
    }

    /// <summary>What was paid for must not be lost with the old board.</summary>
    private List<UMailData> MissedPassRewards() =>
    [
        .. from record in Records
           where record.paidReceivedDate == 0
           let row = AttendanceUtil.GetDailyCheckGroup(record.dayIndex)
           where row is not null
           from reward in PassRewards(row)
           select MissedRewardMail(record.day, reward),
    ];

    private static UMailData MissedRewardMail(int day, RewardData reward) => UMailData.LeftBehind(
        string.Format(TextUtil.GetLocalizingText("daily_missing_reward_content"), day), reward, TimeUtil.Now.AddDays(30));
}
