namespace LadleLane.Game;

/// <summary>The store's own question before a purchase. It lies above the busy indicator, which is up for the whole purchase.</summary>
[InstantPopup(StoreSheet.popupName)]
public sealed partial class StoreSheet : UIPopupCommon
{
    public const string popupName = "Store Sheet";

    private TaskCompletionSource<bool>? answer;

    /// <summary>True when the player buys; every other way out is a no.</summary>
    public static Task<bool> Ask(StoreProduct product)
    {
        var sheet = Popups.Get(popupName)!.Get<StoreSheet>()!;
        sheet.Describe(product);
        sheet.answer = new TaskCompletionSource<bool>();
        sheet.Popup.Show();
        return sheet.answer.Task;
    }

    protected override void OnHide()
    {
        base.OnHide();
        answer?.TrySetResult(false);
    }

    [Shown(popupName)]
    private static void ShowSample() => Ask(new StoreProduct("gem_1", "gem_1_title", 0.99m, StoreCatalogue.Currency)).Forget();

    private void OnClickBuy()
    {
        // It lies where the shop's own button was, and a slow store brings it late: who still taps on that gives no consent.
        if (!Popup.IsVisible) return;
        var asked = answer;
        answer = null;
        Popup.Hide();
        asked?.TrySetResult(true);
    }
}
