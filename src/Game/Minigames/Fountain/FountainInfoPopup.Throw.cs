using static LadleLane.Game.MainCanvasController;

namespace LadleLane.Game;

public sealed partial class FountainInfoPopup
{
    private const double MissTime = 3.5, RiseTime = 1.2, UntilThePrize = 0.3, PrizeTime = 2;

    private CancellationTokenSource sliderMotion = new();

    /// <summary>The throw page is open; a coin is on its way.</summary>
    private bool isPlaying, isRolling;

    private (string ItemId, double Amount)? won;

    public void SetReady(bool isReady)
    {
        if (isReady && !HasCoinOrSaySo()) return;
        isPlaying = isReady;
        readyPage.SetActive(!isReady);
        throwPage.SetActive(isReady);
        throwBtn.Colour = ButtonColour.Blue;
        if (IsOnStage) GameController.Instance?.ControlAllSceneCanvas(isReady ? eUIFilterType.None : eUIFilterType.Fountain);
        if (isReady) Scene.TakeAim();
    }

    public void MoveFountainSlider()
    {
        var token = Newest.Renew(ref sliderMotion);
        LeftMoveFountain(token).Forget();
        RightMoveFountain(token).Forget();
    }

    public async Task GoldRoll()
    {
        if (isRolling || !HasCoinOrSaySo()) return;
        isRolling = true;
        won = null;
        sliderMotion.Cancel();
        Across.Punch();
        throwBtn.Colour = ButtonColour.Grey;
        try
        {
            await (Scene.Shoot(Across.Value, UpDown.Value) ? Hit(Visit) : Miss(Visit));
        }
        finally
        {
            isRolling = false;
            if (IsVisible) Refresh();
            adBtn.Rest().Forget();
        }
        Collect();
    }

    private Task LeftMoveFountain(CancellationToken token) => Across.Swing(firstSpeed: 0.5f, secondSpeed: 2, token);

    /// <summary>Slower than the other, so that the two never fall into step.</summary>
    private Task RightMoveFountain(CancellationToken token) => UpDown.Swing(firstSpeed: 0.4f, secondSpeed: 1.2f, token);

    private static SceneObject? CounterOf(string itemId) => EffectController.Instance?.Counters.GetValueOrDefault(itemId);

    private static bool HasCoinOrSaySo()
    {
        if (!FountainUtil.HasCoin) MessagePopup.Show("Insufficient_Coins");
        return FountainUtil.HasCoin;
    }

    private async Task Miss(CancellationToken token)
    {
        await Wait.Unscaled(FountainCoin.FlightTime, token);
        Scene.Sulk();
        await Wait.Unscaled(MissTime - FountainCoin.FlightTime, token);
    }

    private async Task Hit(CancellationToken token)
    {
        try
        {
            await Wait.Unscaled(FountainCoin.FlightTime, token);
            Scene.Rise();
            await Wait.Unscaled(RiseTime, token);
            Scene.Celebrate();
            await Wait.Unscaled(UntilThePrize, token);
        }
        finally
        {
            // A coin that was going to land pays also when the player leaves before it has.
            Pay();
        }
        await Wait.Unscaled(PrizeTime, token);
        prize.Shrink();
    }

    private void Pay()
    {
        won = FountainUtil.Redeem();
        if (won is not var (itemId, amount)) return;
        UserData.SaveAll().Forget();
        if (!IsOnStage) return;
        CounterOf(itemId)?.AddOrGetComponent<GoodsExpected>().Await((float)PrizeTime + IconStream.Flight);
        prize.Set(itemId, TextUtil.ToCurrencyString(amount));
        prize.AppearAt(Scene.prizeSpot, Ease.OutBack);
        PlaySfx("Take_Group_Of_Coins");
    }

    /// <summary>The counters are back, and the prize flies to its own, if that is among those shown here.</summary>
    private void Collect()
    {
        if (won is not var (itemId, amount) || CounterOf(itemId) is not { IsActive: true }) return;
        EffectController.ShowEffect(itemId, amount, prize, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(itemId == "gold" ? eSFX.SFX_RewardFX_Gold : eSFX.SFX_RewardFX_NotGold, true);
    }
}
