namespace LadleLane.Game;

/// <summary>The player's gems, above the left corner of a card on which they can be spent.</summary>
public sealed class GemPurse : Widget
{
    public GemPurse() : base("purse")
    {
        Anchor = Anchor.TopLeft.WithPivot(0, 0.5f);
        Size = new Vector2(250, 80);
        Offset = new Vector2(14, -4);
        Add(new CurrencyPill("gems", GoodsType.Dia, Size.X)).Ground.Look = Looks.SolidPill;
    }

    /// <summary>True when the player has that many; else the player is told.</summary>
    public static bool Covers(int gems)
    {
        if (UserData.Info.Gem >= gems) return true;
        MessagePopup.Show("Insufficient_Gem");
        return false;
    }

    /// <summary>Asks whether that many gems may be spent. After a yes they are paid and the goods follow in the same frame.</summary>
    public static void Ask(int gems, LogData reason, Action deliver) =>
        Ask("ask_for_purchase_title", TextUtil.Format("ask_for_purchase_desc", gems), gems, reason, deliver);

    public static void Ask(string titleId, string question, int gems, LogData reason, Action deliver)
    {
        if (!Covers(gems)) return;
        YesOrNoPopupAsync.ShowWithString(Text(titleId), question, Text("Confirm"), Text("Cancel"), () => Pay(gems, reason, deliver));
    }

    private static string Text(string id) => TextUtil.GetLocalizingText(id);

    private static Task Pay(int gems, LogData reason, Action deliver)
    {
        if (!Covers(gems)) return Task.CompletedTask;
        RewardTransactor.Transact(new RewardData("gem", -gems), reason);
        deliver();
        return UserData.SaveAll();
    }
}
