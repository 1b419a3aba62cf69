namespace LadleLane.Game;

/// <summary>A button with a price: green when the player can have it, and a press that comes too early says what is missing.</summary>
public sealed class BuyButton : TextButton
{
    private readonly Func<StatusCode> check;
    private readonly Action buy;

    public BuyButton(string name, string text, Func<StatusCode> check, Action buy) : base(name, text)
    {
        (this.check, this.buy) = (check, buy);
        Clicked += OnPressed;
    }

    /// <summary>Turns green or grey by itself whenever the player becomes richer or poorer.</summary>
    public bool FollowsBalance { get; init; }

    /// <summary>Goes on buying while it is held.</summary>
    public bool Repeats
    {
        init
        {
            if (!value) return;
            Clicked -= OnPressed;
            AddBehaviour(new AutoClick { GoesOn = () => check() == StatusCode.OK }).onClick += OnPressed;
        }
    }

    /// <summary>As prices in gold are written; what costs nothing is "free".</summary>
    public double Gold { set => Price = "<size=40><sprite name=icon_gold></size>" + TextSpriteUtil.PriceInGold(value); }

    public void ShowIfAffordable() => Colour = check() == StatusCode.OK ? ButtonColour.Green : ButtonColour.Grey;

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        if (!FollowsBalance) return;
        UserData.Info.OnChangedGold -= ShowIfAffordable;
        UserData.Info.OnChangedCatPoint -= ShowIfAffordable;
        if (!IsActive) return;
        UserData.Info.OnChangedGold += ShowIfAffordable;
        UserData.Info.OnChangedCatPoint += ShowIfAffordable;
        ShowIfAffordable();
    }

    private void OnPressed()
    {
        var status = check();
        if (status == StatusCode.OK) buy();
        else MessagePopup.ShowString(StatusCodeUtil.GetStatusMessage(status));
    }
}
