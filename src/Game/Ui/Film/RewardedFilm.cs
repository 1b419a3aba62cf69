namespace LadleLane.Game;

/// <summary>
/// How every screen offers its reward for a film, which is saved at once: nobody should have to see it twice.
/// One that isn't seen to its end gives nothing but a word of regret.
/// </summary>
public static class RewardedFilm
{
    /// <param name="placement">What the reward is for.</param>
    /// <param name="seen">Gives the reward.</param>
    /// <param name="ended">Comes first, either way.</param>
    public static void Show(string placement, Action seen, Action? ended = null, string regret = "failed_ads_watch") =>
        AdsMediator.ShowVideoAds(placement, earned =>
        {
            ended?.Invoke();
            if (earned)
            {
                seen();
                AutoSaveController.SaveSoon();
            }
            else
            {
                MessagePopup.Show(regret);
            }
        });
}
