namespace LadleLane.Game;

/// <summary>The next thing to do. A tap leads to where it is done; once it is, a tap takes the reward.</summary>
[OnHud(HudPlace.GuideMission)]
public sealed partial class GuideMissionBtn
{
    private static GuideMissionBtn? _mainGuideMissionBtn;

    private GuideMission? _myGuideMission;

    /// <summary>For screens that fade it away while they play.</summary>
    public static Widget? CanvasGroup => _mainGuideMissionBtn;

    [FreshStart]
    public static void Reset() => _mainGuideMissionBtn = null;

    public void Init()
    {
        if (UserData.Info.GuidMissionIdx == 0) GuideMissionUtil.GetNextMission();
        _myGuideMission = GuideMissionUtil.GetMyGuideMissionData().mission;
        childCanvasGroup.SetActive(_myGuideMission is not null);
        if (_myGuideMission is not { } mission) return;
        QuestTitleText.SetCatText(TitleOf(mission));
        reward.Show(mission.RewardItemId, mission.RewardCount);
        Refresh();
    }

    /// <summary>Where more is counted than is asked for, only the last steps are shown.</summary>
    public new void Refresh()
    {
        if (_myGuideMission is not { } mission) return;
        var beyond = UserData.Info.GuideMissionCount - mission.MissionCount;
        ShowProgress(mission.RequireCount + beyond, mission.RequireCount);
        ShowFinished(beyond >= 0);
    }

    public void Receive()
    {
        if (_myGuideMission is not { } mission || !GuideMissionUtil.ReceiveReward())
        {
            MessagePopup.Show("guide_mission_not_completed");
            return;
        }
        EffectController.ShowEffect(mission.RewardItemId, mission.RewardCount, reward, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(eSFX.SFX_Reward_Mission, true);
    }

    public void OnClickMissionProgress()
    {
        if (_myGuideMission is not { } mission || !PopupOpenButton.CanOpen()) return;
        if (UIUtil.GetUIFilterType() == MainCanvasController.eUIFilterType.All) GuideRoutes.Follow(mission).Forget();
    }

    private static string TitleOf(GuideMission mission)
    {
        if (mission.UiType != "A")
            return TextUtil.GetFormatTextForSbWithExist(mission.MissionLocalizingName, mission.RequireCount).ToString();
        if (GuideMissionUtil.TypeOf(mission) is not { } type) return "";
        var target = GuideMissionUtil.GetMissionConditionLocalizingId(type, mission.MissionConditionId);
        return TextUtil.Format(mission.MissionLocalizingName, target, mission.RequireCount);
    }

    private void OnTap()
    {
        if (GuideMissionUtil.CanReceive()) Receive();
        else OnClickMissionProgress();
    }

    private sealed class Watch(GuideMissionBtn button) : Behaviour
    {
        protected override void OnEnabled()
        {
            _mainGuideMissionBtn = button;
            UserData.Info.OnChangedGuideMissionIdx += button.Init;
            UserData.Info.OnChangedGuideMissionCount += button.Refresh;
            AccountUtil.OnLanguageChanged += button.Init;
            button.Init();
        }

        protected override void OnDisabled()
        {
            UserData.Info.OnChangedGuideMissionIdx -= button.Init;
            UserData.Info.OnChangedGuideMissionCount -= button.Refresh;
            AccountUtil.OnLanguageChanged -= button.Init;
        }
    }
}
