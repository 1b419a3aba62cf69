namespace LadleLane.Game;

/// <summary>Lets the store ask the player what they think of the game, once in its life.</summary>
public static class ReviewController
{
    private const string Asked = "GOOGLE_REVIEW";

    public static void RequestReview() => PlatformServices.Store.PrepareReview();

    /// <summary>It counts as asked even if the store then shows nothing.</summary>
    public static void AskAfterOpening(int area)
    {
        if (area < CloudServicesController.inAppReviewArea || Crypto.GetInt(Asked) != 0) return;
        Crypto.SetInt(Asked, 1);
        Crypto.Save();
        RequestReviewFlow().Forget();
    }

    public static async Task RequestReviewFlow()
    {
        if (await PlatformServices.Store.RequestReviewFlow() is { } flow) await PlatformServices.Store.LaunchReview(flow);
    }
}
