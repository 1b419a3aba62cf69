namespace LadleLane.Game;

/// <summary>One day of the board.</summary>
public sealed partial class AttendanceCell
{
    private int day;
    private AttendanceInfo? attendanceInfo;

    public bool CanClaimFree => AttendanceUtil.CanClaimFree(day);

    public bool CanClaimPass => AttendanceUtil.CanClaimPass(day);

    public bool CanClaimPassOnlyDayCheck => AttendanceUtil.CanClaimPassOnlyDayCheck(day);

    public static bool PurchasedPass => UserData.Info.AttendancePurchased;

    public void Refresh(int day)
    {
        this.day = day;
        if (UserData.Attendance.GetDayData(day) is not { } record) return;
        attendanceInfo = AttendanceUtil.GetDailyCheckGroup(record.dayIndex);
        if (attendanceInfo is not { } row) return;
        ShowDay(isTaken: record.freeReceivedDate != 0);
        freeRewards.Init(row.FreeItemId, row.FreeItemCount, record.freeReceivedDate != 0, isFree: true);
        foreach (var (cell, reward) in passRewards.Zip(UserAttendance.PassRewards(row)))
            cell.Init(reward.ItemId, (int)reward.ItemCount, record.paidReceivedDate != 0, isFree: false);
    }

    public void OnClickCellFree()
    {
        if (attendanceInfo is not { } row || !Claim(isFree: true)) return;
        Fly(new RewardData(row.FreeItemId, row.FreeItemCount), freeRewards);
    }

    public void OnClickCellPass()
    {
        if (!PurchasedPass) MessagePopup.Show("Purchase_First_Pass");
        if (attendanceInfo is not { } row || !Claim(isFree: false)) return;
        foreach (var (cell, reward) in passRewards.Zip(UserAttendance.PassRewards(row))) Fly(reward, cell);
    }

    private static void Fly(RewardData reward, Widget from) =>
        EffectController.ShowEffect(reward.ItemId, reward.ItemCount, from, EffectCameraType.OVERLAY_TO_CANVAS).Forget();

    private bool Claim(bool isFree)
    {
        if (!UserData.Attendance.Claim(isFree, day))
        {
            ScreenSound.Refusal();
            return false;
        }
        ButtonAnimationUtil.ButtonAnimation(this);
        SoundController.PlaySfx(eSFX.SFX_Egg_Rewarded, true);
        return true;
    }
}
