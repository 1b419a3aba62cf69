namespace LadleLane.Tests;

/// <summary>A player on the street, with a data folder of their own, who can be killed and come back.</summary>
public abstract class ShopVisit : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    protected ShopVisit() => Load();

    protected static LocalStore Store => (LocalStore)StorePurchaser.Instance.Store;

    protected static string? Toast => TextOf("Message", "Text");

    protected static bool IsBusy => Popups.IsUp("Indicator");

    protected static IEnumerable<UMailData> Parcels => UserData.Mail.GetMailList().Where(mail => mail.isIap || mail.orderId != "");

    public void Dispose()
    {
        folder.Delete(true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Whatever was not saved is lost, as after a kill.</summary>
    protected void Load()
    {
        Street.Load(folder.FullName);
        Scenes.Persistent.Add(new SceneObject("Back Key")).AddBehaviour<UIBackButton>();
        TimeUtil.Initialize().Forget();
    }

    protected static GameController Enter()
    {
        var street = Street.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize, 30));
        return street;
    }

    protected static void OpenShop(ShopTabCategory tab)
    {
        ShopPopup.Show().Forget();
        Street.Run(0.5);
        Press($"Shop Popup/{tab}");
    }

    /// <summary>And waits until what it opens has arrived.</summary>
    protected static void Press(string path)
    {
        Finger.Press(path);
        Street.Run(0.5);
    }

    protected static Widget Find(string popup, params string[] names) =>
        (Widget)names.Aggregate((SceneObject)Popups.Get(popup)!, (above, name) => above.FindBelow(name)!);

    protected static string? TextOf(string popup, params string[] names) => Find(popup, names).Says;

    protected static string Text(string id) => TextUtil.GetLocalizingText(id);

    protected static void FilmsEnd(bool watched) => AdsMediator.Video = new ShortFilm(watched);

    private sealed class ShortFilm(bool watched) : IRewardedVideo
    {
        public bool IsReady => true;

        public void Load()
        {
        }

        public Task<bool> Show() => Task.FromResult(watched);
    }
}
