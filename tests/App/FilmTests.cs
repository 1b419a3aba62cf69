namespace LadleLane.Tests;

public sealed class FilmTests
{
    private readonly List<bool> answers = [];

    public FilmTests() => Street.Load();

    [Fact]
    public void Watching_a_film_to_its_end_is_rewarded_and_counts()
    {
        AdsMediator.Instance.Init();
        Ask();
        TestGame.Run(5, 0.05);
        Assert.Equal((true, 0f), (AdsMediator.Instance.IsPlaying, Clocks.Scale));
        Assert.Empty(answers);
        Ask();
        TestGame.Run(8, 0.05);
        Assert.Equal([false, true], answers);
        Assert.Equal((false, 1f, 1), (AdsMediator.Instance.IsPlaying, Clocks.Scale, Watched));
        Assert.Null(OrthoCamera.Main);
        Assert.False(Popups.IsUp(CatCinema.popupName));
    }

    [Theory]
    [InlineData("YesorNo/yesBtn", false)]
    [InlineData("YesorNo/noBtn", true)]
    public void Who_wants_to_leave_is_asked_and_answered_once(string answer, bool rewarded)
    {
        AdsMediator.Instance.Init();
        Ask();
        TestGame.Run(2, 0.05);
        Assert.True(Sounds.VolumeOf("BGM") < 1);
        Finger.Press("Cat Cinema/closeBtn");
        TestGame.Run(0.5, 0.05);
        Finger.Press(answer);
        TestGame.Run(13, 0.05);
        Assert.Equal([rewarded], answers);
        Assert.Equal((rewarded ? 1 : 0, 1f), (Watched, Sounds.VolumeOf("BGM")));
    }

    [Fact]
    public void Two_films_that_overlap_leave_no_stage_behind()
    {
        AdsMediator.Instance.Init();
        Ask();
        TestGame.Run(3, 0.05);
        ScreenList.Show(CatCinema.popupName).Forget();
        TestGame.Run(16, 0.05);
        Assert.Equal([true], answers);
        Assert.Null(OrthoCamera.Main);
        Assert.Equal((1f, false), (Clocks.Scale, Popups.IsUp(CatCinema.popupName)));
    }

    [Fact]
    public void A_ticket_takes_the_place_of_a_film()
    {
        UserData.Inventory.AddAdsItem(1);
        Ask();
        Assert.Equal([true], answers);
        Assert.Equal((0, 1), (UserData.Inventory.GetAdsTicketCount(), Watched));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(false, false)]
    [InlineData(true, false)]
    public void Without_a_film_the_answer_is_no(bool ready, bool loads)
    {
        AdsMediator.Video = new TornFilm(ready, loads);
        Ask();
        TestGame.Run(6, 0.05);
        Assert.Equal([false], answers);
        Assert.Equal((0, 1f, false), (Watched, Clocks.Scale, Popups.IsUp(ImmediatelyIndicatorPopup.popupName)));
    }

    private static int Watched => UserData.DailyMission.GetState((int)MissionType.WatchMovieAds).count;

    private void Ask() => AdsMediator.ShowVideoAds("AD_TEST", answers.Add);

    private sealed class TornFilm(bool ready, bool loads) : IRewardedVideo
    {
        public bool IsReady => ready;

        public void Load()
        {
            if (!loads) throw new IOException("It is lost");
        }

        public Task<bool> Show() => throw new InvalidOperationException("It is torn");
    }
}
