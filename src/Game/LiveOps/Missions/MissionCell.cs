namespace LadleLane.Game;

public enum MissionGroupType { DAILY, ACHIEVE }

/// <summary>One daily mission, or the step that a chain of achievements has reached.</summary>
public sealed partial class MissionCell
{
    private MissionGroupType missionGroupType;
    private int missionIdx;

    private bool IsDaily => missionGroupType == MissionGroupType.DAILY;

    private MissionProgress Progress =>
        IsDaily ? MissionUtil.GetMyDailyMissionProgress(missionIdx) : MissionUtil.GetMyAchieveMissionProgress(missionIdx);

    public void Init(MissionGroupType missionGroup, int idx)
    {
        missionGroupType = missionGroup;
        missionIdx = idx;
        Name = $"mission {idx}";
        AssetAddressUtil.LoadBundleSpriteApply(sign, IsDaily ? MissionSigns.Of((MissionType)idx) : MissionSigns.OfAchievement(idx));
        Refresh();
    }

    public new void Refresh()
    {
        if (FindGoal() is { } goal) Show(goal, Progress);
    }

    public void Receive()
    {
        if (!Progress.CanClaim || FindGoal() is not { Reward: var reward }) return;
        ButtonAnimationUtil.ButtonAnimation(this);
        if (!(IsDaily ? UserData.DailyMission.Claim(missionIdx) : UserData.Achieve.Claim(missionIdx))) return;
        EffectController.ShowEffect(reward.ItemId, reward.ItemCount, receiveBtn, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(eSFX.SFX_Mission_Receive, true);
        if (!IsDaily) missionIdx = MissionUtil.GetAchieveWithStartAchievementId(missionIdx)?.AchievementId ?? missionIdx;
        Refresh();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.DailyMission.OnChangedMissionData -= Refresh;
        UserData.Achieve.OnChangedMissionData -= Refresh;
        if (!IsActive) return;
        UserData.DailyMission.OnChangedMissionData += Refresh;
        UserData.Achieve.OnChangedMissionData += Refresh;
    }

    private void Refresh(int changedId) => Refresh();

    private Goal? FindGoal()
    {
        if (IsDaily && MissionUtil.GetDailyMissionInfo(missionIdx) is { } daily)
            return new Goal(daily.ContentText, daily.DailyMissionCount, new RewardData(daily.RewardItemId, daily.RewardItemCount));
        if (!IsDaily && MissionUtil.GetAchievementInfo(missionIdx) is { } step)
            return new Goal(step.ContentText, step.AchievementCount, new RewardData(step.RewardItemId, step.RewardItemCount));
        return null;
    }

    private sealed record Goal(string TextId, int Count, RewardData Reward);
}
