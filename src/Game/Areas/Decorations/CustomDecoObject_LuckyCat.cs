namespace LadleLane.Game;

/// <summary>A figure that pays gems every second and shows the lucky cat's gold. It is far too generous to be in the catalogue.</summary>
public sealed class CustomDecoObject_LuckyCat : CustomDecoObjectBase
{
    private const double MaxCollectGold = 10, Hour = 3600;
    private const long GemsASecond = 10, MostGems = int.MaxValue - 1;

    private CancellationTokenSource? display;

    public bool alreadyMax;
    public required WorldText gold;
    public required Animator animator;

    public void Refresh()
    {
        display?.Cancel();
        display = CancellationTokenSource.CreateLinkedTokenSource(Alive);
        ShowGold(0);
        Display(display.Token).Forget();
    }

    public void Collect()
    {
        alreadyMax = false;
        if (animator.State != "Idle") animator.Play("FullCharge_Up");
    }

    protected override void Start() => PayGems().Forget();

    private async Task PayGems()
    {
        await Wait.Until(() => isActive, Alive);
        while (true)
        {
            await Wait.Real(1, Alive);
            if (UserData.Info.Gem + GemsASecond > MostGems) continue;
            var reason = new LogData(nameof(LogData.Category.CUSTOM_DECO_LUCKY_CAT), "");
            RewardTransactor.Transact(new RewardData(LogData.ItemId.gem, GemsASecond, 0), reason);
        }
    }

    private async Task Display(CancellationToken token)
    {
        while (!GameController.Initialize) await Wait.Unscaled(1, token);
        while (true)
        {
            while (alreadyMax) await Wait.Unscaled(1, token);
            alreadyMax = UserData.Info.LuckyCatGold >= MaxCollectGold;
            if (!alreadyMax && animator.State is not ("Idle" or "FullCharge_Up")) animator.Play("Idle");
            if (alreadyMax && animator.State is not ("FullCharge_Down" or "FullCharge_Idle")) animator.Play("FullCharge_Down");
            ShowGold(UserData.Info.LuckyCatGold);
            await Wait.Unscaled(Hour, token);
        }
    }

    private void ShowGold(double amount)
    {
        gold.Object.SetActive(UserData.Info.LuckyCatGold > 0);
        gold.Text = TextUtil.ToCurrencyString(amount);
    }
}
