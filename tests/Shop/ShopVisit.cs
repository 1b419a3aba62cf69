namespace LadleLane.Tests;

/// <summary>A player who can go shopping, be killed and come back.</summary>
public abstract class ShopVisit : OpenStreetTests
{
    protected ShopVisit() => Load();

    protected static LocalStore Store => (LocalStore)StorePurchaser.Instance.Store;

    protected static bool IsBusy => Popups.IsUp("Indicator");

    protected static IEnumerable<UMailData> Parcels => UserData.Mail.GetMailList().Where(mail => mail.isIap || mail.orderId != "");

    protected static void OpenShop(ShopTabCategory tab)
    {
        ShopPopup.Show().Forget();
        Street.Run(0.5);
        Press($"Shop Popup/{tab}");
    }

    protected static void FilmsEnd(bool watched) => AdsMediator.Video = new InstantFilm(watched);
}
