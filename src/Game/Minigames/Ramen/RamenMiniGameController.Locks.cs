namespace LadleLane.Game;

/// <summary>The counter grows with the number of plays.</summary>
public sealed partial class RamenMiniGameController
{
    private static readonly (MenuOpenEnum From, int[] Dishes)[] menu =
    [
        (MenuOpenEnum.OPEN_MENU_BASIC, [1]),
        (MenuOpenEnum.OPEN_MENU_CHAR_CIU, [2]),
        (MenuOpenEnum.OPEN_MENU_ICE_TEA, [100]),
        (MenuOpenEnum.OPEN_MENU_EGG, [3, 4]),
        (MenuOpenEnum.OPEN_MENU_GREEN_TEA, [200]),
        (MenuOpenEnum.OPEN_SHRIMP_FRIED, [5, 6, 7, 8]),
    ];

    private List<int> MenuList = [];

    /// <summary>The play in which a piece comes.</summary>
    public enum RamenUIOpenEnum
    {
        OPEN_BASIC = 1, OPEN_CHARCIU = 2, OPEN_ICE_TEA_1 = 3, OPEN_LIKE = 5, OPEN_EGG = 7, OPEN_RAMEN_SLOT_2 = 9, OPEN_COMBO = 10,
        OPEN_ICE_TEA_2 = 12, OPEN_GREEN_TEA_MAIN = 15, OPEN_GREEN_TEA_2 = 20, OPEN_SHRIMP_FRIED = 25, OPEN_RAMEN_SLOT_3 = 30,
        OPEN_ICE_TEA_3 = 35, OPEN_GREEN_TEA_3 = 40,
    }

    /// <summary>The play from which guests order a dish.</summary>
    public enum MenuOpenEnum
    {
        OPEN_MENU_BASIC = 1, OPEN_MENU_CHAR_CIU = 2, OPEN_MENU_ICE_TEA = 3, OPEN_MENU_EGG = 7, OPEN_MENU_GREEN_TEA = 15,
        OPEN_SHRIMP_FRIED = 25,
    }

    /// <summary>What may be ordered in this play.</summary>
    public IReadOnlyList<int> MenuListInt => MenuList;

    private (RamenMinigameLockable Piece, RamenUIOpenEnum From)[] Schedule =>
    [
        (_transhCanCheck, RamenUIOpenEnum.OPEN_BASIC),
        (_ramenCookAreas[0], RamenUIOpenEnum.OPEN_BASIC),
        (_CharCiuBtnModule, RamenUIOpenEnum.OPEN_CHARCIU),
        (_iceTeaAreas[0], RamenUIOpenEnum.OPEN_ICE_TEA_1),
        (_EggBtnModule, RamenUIOpenEnum.OPEN_EGG),
        (_ramenCookAreas[1], RamenUIOpenEnum.OPEN_RAMEN_SLOT_2),
        (ComboModule, RamenUIOpenEnum.OPEN_COMBO),
        (_iceTeaAreas[1], RamenUIOpenEnum.OPEN_ICE_TEA_2),
        (_greenTeaPot, RamenUIOpenEnum.OPEN_GREEN_TEA_MAIN),
        (_greenTeaAreas[0], RamenUIOpenEnum.OPEN_GREEN_TEA_MAIN),
        (_greenTeaAreas[1], RamenUIOpenEnum.OPEN_GREEN_TEA_2),
        (_ShrimpBtnModule, RamenUIOpenEnum.OPEN_SHRIMP_FRIED),
        (_ramenCookAreas[2], RamenUIOpenEnum.OPEN_RAMEN_SLOT_3),
        (_iceTeaAreas[2], RamenUIOpenEnum.OPEN_ICE_TEA_3),
        (_greenTeaAreas[2], RamenUIOpenEnum.OPEN_GREEN_TEA_3),
    ];

    public static List<int> MenuOf(int playCount) => [.. menu.Where(row => playCount >= (int)row.From).SelectMany(row => row.Dishes)];

    /// <summary>Between two plays the worktop belongs to the hosts.</summary>
    public void HideLockableUI()
    {
        foreach (var (piece, _) in Schedule) piece.LockUIEvent();
    }

    private void InitMenuList(int playCount) => MenuList = MenuOf(playCount);

    private void LockUI(int playCount)
    {
        foreach (var seat in _gusetSlotArray) LockGuestLike(seat, playCount, RamenUIOpenEnum.OPEN_LIKE);
        foreach (var (piece, from) in Schedule) LockUIModule(piece, playCount, from);
    }

    private static void LockGuestLike(RamenMinigameGusetSlot seat, int playCount, RamenUIOpenEnum from) =>
        seat.SetGuestLikeLock(playCount < (int)from);

    private static void LockUIModule(RamenMinigameLockable piece, int playCount, RamenUIOpenEnum from)
    {
        if (playCount < (int)from || ArrivesNow(piece, playCount, from)) piece.LockUIEvent();
        else piece.UnLockUIEvent();
    }

    /// <summary>True when something has arrived.</summary>
    private bool LockUIJust(int playCount)
    {
        var arrivals = Array.FindAll(Schedule, row => ArrivesNow(row.Piece, playCount, row.From));
        foreach (var (piece, _) in arrivals) piece.UnLockJustUIEvent();
        return arrivals.Length > 0;
    }

    /// <summary>What comes in this very play and has a show for it stays hidden until the show.</summary>
    private static bool ArrivesNow(RamenMinigameLockable piece, int playCount, RamenUIOpenEnum from) =>
        playCount == (int)from && piece.UnLockEffectAni is not null;
}
