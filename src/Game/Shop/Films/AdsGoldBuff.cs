using System.Globalization;

namespace LadleLane.Game;

/// <summary>The golden hour: after a film every dish earns more for a while. Another film adds to the time that is left.</summary>
[OnHud(HudPlace.GoldBooster)]
public sealed partial class AdsGoldBuff : Button
{
    private const int FirstTutorial = 21000;

    public AdsGoldBuff() : base(nameof(AdsGoldBuff))
    {
        IsWeighty = true;
        Build();
    }

    public static double TotalBuffAmount => GoldBuff.Bonus;

    public static bool PlayingFirstTutorial => TutorialProcessor.CurrTutorialInfo?.Id == FirstTutorial;

    private static double TotalMinutes => FoodUtil.ApplyBonusPrice(
        (float)DefaultUtil.GetDefaultIntValue("ads_double_gold_keep_time"), BuffController.GetTotalAbilityValue("ads_earning_times"));

    private static string Multiplier => Math.Round(1 + TotalBuffAmount * 0.01, 2).ToString("N1", CultureInfo.InvariantCulture);

    public static TimeSpan GetRemainBuffTime() => GoldBuff.Left;

    /// <summary>With a ticket there is no film between two presses, and whoever taps on would spend one each time.</summary>
    public override string Purpose => $"{Name} until {UserData.Info.GoldBuffExpiredTimestamp}";

    public void AdsClaim()
    {
        var left = GetRemainBuffTime();
        var granted = TimeSpan.FromMinutes(TotalMinutes);
        UserData.Info.GoldBuffExpiredTimestamp = (TimeUtil.Now + (left > TimeSpan.Zero ? left : TimeSpan.Zero) + granted).ToTimestamp();
        UserData.SaveAll().Forget();
        MessagePopup.ShowString(TextUtil.Format("Ads_Increase_Time", ClockText.Minutes(granted), Multiplier));
        SoundController.PlaySfx(eSFX.SFX_GoldBuff, true);
        sparks.Play(0.8f);
        ShowState();
    }

    protected override void OnClick()
    {
        if (PlayingFirstTutorial) AdsClaim();
        else RewardedFilm.Show("AD_GOLD_BOOSTER", ClaimAfterFilm, regret: "Ads_Playback_Failed_Message");
        base.OnClick();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        TimeUtil.OnOneSecondAction -= ShowState;
        BuffController.OnChangedAbility -= OnChangedAbility;
        if (!IsActive) return;
        TimeUtil.OnOneSecondAction += ShowState;
        BuffController.OnChangedAbility += OnChangedAbility;
        RefreshAbility();
        ShowState();
    }

    private void OnChangedAbility(string abilityId)
    {
        if (abilityId is "ads_booster" or "ads_earning_times") RefreshAbility();
    }

    private void ClaimAfterFilm()
    {
        UserData.Info.AddCounter("ad_gold_booster");
        AdsClaim();
    }
}
