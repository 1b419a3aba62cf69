namespace LadleLane.Game;

internal static class VisitorFilm
{
    /// <summary>A film that isn't seen to its end gives nothing but a word of regret.</summary>
    /// <param name="ended">Comes first, either way.</param>
    public static void Show(string placement, Action seen, Action? ended = null, string regret = "Please_Try_Again_Message") =>
        AdsMediator.ShowVideoAds(placement, earned =>
        {
            ended?.Invoke();
            if (earned) seen();
            else MessagePopup.Show(regret);
        });
}
