namespace LadleLane.Game;

public sealed partial class GachaPopup
{
    /// <summary>Seconds into the show at which the balls land, and the first one opens.</summary>
    private static readonly float[] landings = [4, 5.5f, 6.5f];

    private const float FirstOpening = 5.25f;

    private CancellationTokenSource? show;

    public bool IsRolling => show is not null;

    /// <summary>By the gold of a computer that woke, or by the sleeping game. A touch there is no answer to the prize behind it.</summary>
    private static bool IsCovered => Popups.Up.Any(popup => popup.ComesUnasked);

    /// <summary>The prizes are granted and saved before the show, so that nothing is lost when it is cut short.</summary>
    public async Task Roll(int count)
    {
        var prizes = GachaUtil.ClaimRandomGacha(count);
        UserData.Info.gachaCount++;
        UserData.SaveAll().Forget();
        if (IsRolling || !IsVisible) return;
        using var running = show = CancellationTokenSource.CreateLinkedTokenSource(Alive);
        Lock(true);
        machine.Arrive();
        try
        {
            await Perform(prizes, running.Token);
        }
        finally
        {
            show = null;
            running.Cancel();
            Lock(false);
            Rest();
        }
    }

    private void Lock(bool locked)
    {
        GameEtcController.blockBackKey = locked;
        Popup.HidesOnOverlay = Popup.HidesOnBackButton = !locked;
        ShowControls(!locked);
    }

    private async Task Perform(List<(string itemId, int count)> prizes, CancellationToken token)
    {
        var slots = prizes.Count == 1 ? balls[1..2] : balls[..prizes.Count];
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i].Init(prizes[i].itemId, prizes[i].count);
            slots[i].Ball.Drop(landings[i], token).Forget();
        }
        ShowRemaining(slots.Length, slots.Length);
        suspense.SetActive(true);
        machine.Spin(token).Forget();
        for (var i = 0; i < slots.Length; i++)
        {
            await Open(slots[i], isFirst: i == 0, token);
            ShowAbility(prizes[i].itemId);
            ShowRemaining(slots.Length - i - 1, slots.Length);
            if (i > 0) await Wait.Unscaled(1, token);
            await WaitForTap(token);
            abilityPanel.SetActive(false);
            slots[i].Settle();
        }
    }

    private async Task Open(GachaItemClass slot, bool isFirst, CancellationToken token)
    {
        await Wait.Unscaled(isFirst ? FirstOpening - GachaBall.OpeningTime : 1 - GachaBall.OpeningTime, token);
        await slot.Ball.Open(token);
        machine.Cheer();
        slot.Reveal();
    }

    /// <summary>Escape can't close the show, so it moves it on as a tap does.</summary>
    private async Task WaitForTap(CancellationToken token)
    {
        var tapped = Input.IsDown && !IsCovered;
        void OnTouched(Vector2 point) => tapped |= !IsCovered;
        void OnKey(string key) => tapped |= key == "escape" && !IsCovered;
        Input.Touched += OnTouched;
        Input.KeyPressed += OnKey;
        tapHint.SetActive(true);
        try
        {
            await Wait.Until(() => tapped, token);
        }
        finally
        {
            Input.Touched -= OnTouched;
            Input.KeyPressed -= OnKey;
            tapHint.SetActive(false);
        }
    }
}
