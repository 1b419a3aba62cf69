namespace LadleLane.Game;

public sealed partial class ShortCutBtn
{
    public enum eBtnType { Maneki, Thief, Seller, Cotton, RiceBall, Ramen }

    /// <summary>In the order of their types.</summary>
    private readonly List<BtnInfo> listBtnInfo =
    [
        new(eBtnType.Maneki, "hud_lucky_cat",
            () => TutorialUtil.IsUnlockedContents(Contents), IsLuckyCatWaiting, () => LuckyCat.Instance?.Object),
        new(eBtnType.Thief, "hud_thief_mole",
            () => AF_ThiefMole.IsActive, () => true, () => AF_ThiefMole.Instance?.Object),
        new(eBtnType.Seller, "hud_dealer",
            () => DealerCat.IsActive, () => UserData.Dealer.CanReset(), () => DealerCat.Instance?.Object),
        new(eBtnType.Cotton, "hud_cotton_candy",
            () => AF_CottonCandy.IsActive, AnimalFriendUtil.RewardableCottonCandyReward, () => AF_CottonCandy.Instance?.Object),
        new(eBtnType.RiceBall, "hud_riceball",
            () => IsUnlocked("RiceBall_Minigame_Open") && RiceBallPopupButton.IsActive,
            () => UserData.Info.riceballGameGameCoin > 0, () => RiceBallPopupButton.Instance),
        new(eBtnType.Ramen, "hud_ramen",
            () => IsUnlocked("Ramen_Minigame_Open") && RamemMiniGamePopupButton.IsActive,
            () => UserData.Info.ramenMiniGameGameCoin > 0, () => RamemMiniGamePopupButton.Instance),
    ];

    private int ShownCount => listBtnInfo.Count(info => info.IsActive);

    private static bool IsUnlocked(string game) => UserData.Info.UnlockedSystemIds.Contains(game);

    private static bool IsLuckyCatWaiting() => !LuckyCatUtil.CollectsByItself
        && (LuckyCat.Instance is { IsFull: true } || UserData.Info.LuckyCatGold > 0 && LuckyCatUtil.CanCollect);

    /// <summary>One button: when it is there, when it has a dot, and where it leads.</summary>
    private sealed class BtnInfo(eBtnType type, string sign, Func<bool> isThere, Func<bool> hasSomething, Func<SceneObject?> target)
    {
        private readonly RedDot goRedDot = new() { Size = new Vector2(36) };

        public Button goBtn { get; } = new(type.ToString()) { Size = new Vector2(ButtonSide) };

        public Func<SceneObject?> Target => target;

        public bool IsActive => goBtn.ActiveSelf;

        public bool IsRedDotActive => goRedDot.ActiveSelf;

        public Button Build()
        {
            goBtn.Add(new Picture("Sign", sign) { Size = new Vector2(ButtonSide - 6) });
            goBtn.Add(goRedDot);
            goBtn.SetActive(false);
            return goBtn;
        }

        public void UpdateActive()
        {
            goBtn.SetActive(isThere());
            UpdateRedDot();
        }

        private void UpdateRedDot() => goRedDot.SetActive(IsActive && hasSomething());
    }
}
