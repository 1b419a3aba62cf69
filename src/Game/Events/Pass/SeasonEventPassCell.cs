namespace LadleLane.Game;

/// <summary>One step of the pass. It folds up once it is claimed.</summary>
public sealed partial class SeasonEventPassCell
{
    private readonly Festival festival;
    private UPassData _passData = null!;

    private PassDataInfo Info => _passData.Info!;

    public void Init(UPassData passData, bool isLast)
    {
        _passData = passData;
        Name = $"step {Info.PassIndex}";
        goNextArrow.SetActive(!isLast);
        goRewardedGroup.SetActive(passData.rewarded);
        goRewardGroup.SetActive(!passData.rewarded);
        if (passData.rewarded) ShowClaimed();
        else ShowUnclaimed(Festival.IsPaid(passData), passData.Rewardable);
    }

    public void OnClickReward()
    {
        if (Festival.IsPaid(_passData)) SeasonEvent_ProductDetailPopup.Show(Info.PaidId!, festival.Uid, _passData.Rewardable).Forget();
        else if (_passData.Rewardable) Claim();
        else MessagePopup.ShowString(TextUtil.Format("event_exchange_not_enough_level_toast", festival.Record.level));
    }

    private void Claim()
    {
        _passData.ClaimReward();
        if (!_passData.rewarded) return;
        SeasonEventRewardPopup.Show(festival, _passData).Forget();
        SoundController.PlaySfx(eSFX.SFX_TipGold, true);
        festival.Report("pass", ("id", Info.Id));
    }
}
