namespace LadleLane.Game;

/// <summary>The chosen node: what it gives, and the buttons that begin, shorten and complete its research.</summary>
public sealed partial class FishingResearchUpgradeStatus
{
    private int _id;

    /// <summary>With the id of the node that it shows now.</summary>
    public event Action<int>? Shown;

    private static int AdMinutes => DefaultUtil.GetDefaultIntValue("fishing_time_reduce_ad");

    private static int AdsAllowed => DefaultUtil.GetDefaultIntValue("fishing_ad_count");

    private UFishingResearch? Running => UserData.Research.GetResearchingData(_id) is { completeTime: not 0 } record ? record : null;

    private TimeSpan Remaining => FishingUtil.RemainingTime(_id);

    /// <param name="validationIgnore">Without it, a running research is not left for another node.</param>
    public void Refresh(int id, bool validationIgnore)
    {
        if (!validationIgnore && Running is not null) return;
        if (FishingUtil.GetFishingResearchData(id) is not { } node) return;
        _id = id;
        ShowNode(node);
        ShowProgress(node);
        Shown?.Invoke(id);
    }

    public void OnResearchClick()
    {
        if (!FishingUtil.StartResearching(_id)) return;
        SoundController.PlaySfx(eSFX.SFX_Upgrade_Education_Recipe, true);
        Changed();
    }

    public void OnReduceAdClick()
    {
        if (Running?.reduceAdTimeCount < AdsAllowed) RewardedFilm.Show("AD_FISH_LAB", Shorten);
    }

    public void OnImmediatelyCompleteClick()
    {
        var price = FishingUtil.GetImmediatelyDia(_id);
        if (!CanPay(price)) return;
        YesOrNoPopupAsync.Show("Immediate_Completion", TextUtil.Format("Required_Gem", price), "Confirm", "Cancel", () => Hurry(price));
    }

    public void OnResearchingCompleteClick(bool immediately)
    {
        if (Running is null || (!immediately && Remaining > TimeSpan.Zero)) return;
        UserData.Research.CompleteResearching();
        BuffController.Instance?.BuffRefreshImmediately();
        SoundController.PlaySfx(eSFX.SFX_LevelUp, true);
        joy.Play(0.7f);
        Changed();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        TimeUtil.OnOneSecondAction -= OnTick;
        if (IsActive) TimeUtil.OnOneSecondAction += OnTick;
    }

    private static bool CanPay(int gems)
    {
        if (UserData.Info.Gem < gems) MessagePopup.ShowString(StatusCodeUtil.GetStatusMessage(StatusCode.GOODS_LACK));
        return UserData.Info.Gem >= gems;
    }

    private void OnTick() => Refresh(_id, validationIgnore: true);

    private void Shorten()
    {
        if (Running is not { } record) return;
        UserData.Research.ReduceCurrentResearchingAdTime(record.completeTime - AdMinutes * 60);
        UserData.Info.AddCounter("ad_fishing_research");
        Changed();
    }

    /// <summary>A research that came due while the player thought it over costs nothing any more.</summary>
    private Task Hurry(int price)
    {
        if (Remaining == TimeSpan.Zero || !CanPay(price)) return Task.CompletedTask;
        RewardTransactor.Transact(new RewardData("gem", -price), new LogData("FISHING", "IMMEDIATE_COMPLETE"));
        Running!.completeTime = TimeUtil.NowUnixSeconds;
        Changed();
        return Task.CompletedTask;
    }

    private void Changed()
    {
        UserData.SaveAll().Forget();
        Refresh(_id, validationIgnore: true);
    }
}
