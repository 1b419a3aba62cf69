namespace LadleLane.Game;

/// <summary>What floats over a cat's head: one bubble or the disc at a time.</summary>
public sealed partial class Cat
{
    /// <summary>Just above ears and hat.</summary>
    public SceneObject? loadingPivot;

    /// <summary>The bubble while it waits for somebody to take its order.</summary>
    public SceneObject? myCustomerOrderFoodWaitingTemplate;

    /// <summary>The bubble with the dish that it ordered.</summary>
    public SceneObject? myCustomerOrderFoodTemplate;
    public SpeechBubble? myCustomerOrderFoodSpriteRenderer;

    private CatLoadingIndicator? myLoadingIndicator;

    private void TakeIndicator()
    {
        if (EffectController.Instance?.CatLoadingIndicator is not { } template) return;
        myLoadingIndicator = Pool.Spawn(template, loadingPivot ?? Object).Get<CatLoadingIndicator>();
        myLoadingIndicator?.Object.SetActive(false);
    }

    private void RaiseIndicator(float by)
    {
        if (by > 0 && loadingPivot is not null) loadingPivot.Position += new Vector3(0, by, 0);
    }

    /// <summary>On a stool the cat is taller, so the disc takes the place of the bubbles.</summary>
    private Task CountDown(float seconds, CancellationToken token)
    {
        if (myLoadingIndicator is not { } indicator) return Wait.Unscaled(Math.Max(0, seconds), token).AsTask();
        indicator.Object.LocalPosition = HasSeat ? myCustomerOrderFoodTemplate?.LocalPosition ?? default : default;
        return indicator.WaitCookSecond(seconds, token);
    }

    private void ShowOrder(int cookingId)
    {
        HideBubbles();
        myCustomerOrderFoodTemplate?.SetActive(true);
        if (myCustomerOrderFoodSpriteRenderer is { } bubble)
            AssetAddressUtil.LoadBundleSpriteApply(bubble.Icon, CookingUtil.GetCookingData(cookingId)?.FoodOrderIconImage);
    }

    private void HideBubbles()
    {
        myCustomerOrderFoodWaitingTemplate?.SetActive(false);
        myCustomerOrderFoodTemplate?.SetActive(false);
    }
}
