namespace LadleLane.Game;

public static class StoreCheckout
{
    /// <summary>The screens wait while the store is asked. False, and the player is told so, when nothing was bought.</summary>
    public static async Task<bool> Buy(string productId, LoadingIndicatorFlag flag)
    {
        LoadingIndicator.Show(flag);
        try
        {
            await StorePurchaser.PurchaseProcess(productId);
            return true;
        }
        catch (Exception failed) when (failed is FailedIAPProcessPurchaseException or FailedIAPInitializeException or ServerRequestFailedException)
        {
            MessagePopup.Show("payment_cancel");
            return false;
        }
        finally
        {
            LoadingIndicator.Hide(flag);
        }
    }
}
