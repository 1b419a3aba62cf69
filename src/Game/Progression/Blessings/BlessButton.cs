namespace LadleLane.Game;

/// <summary>Wears a little mark for each blessing that runs, and a dot while none does.</summary>
[OnHud(HudPlace.Blessings)]
public sealed class BlessButton : PopupOpenButton
{
    private const float LookEvery = 3, MarkSize = 46;

    private readonly Picture waiter = Mark("waiter", 0), chef = Mark("chef", 1), customer = Mark("customer", 2);
    private readonly Twinkle goBlessedFx = new("goBlessedFx", 52) { Offset = new Vector2(0, -14) };

    protected override Task Open() => BlessInfoPopup.Show();

    protected override void Start()
    {
        Object.AddAll(goBlessedFx, waiter, chef, customer);
        Watch().Forget();
    }

    private async Task Watch()
    {
        while (true)
        {
            Refresh();
            await Wait.Unscaled(LookEvery, Alive);
        }
    }

    private void Refresh()
    {
        waiter.SetActive(BlessUtil.IsRunning("waiter_move_speed"));
        chef.SetActive(BlessUtil.IsRunning("chef_move_speed"));
        customer.SetActive(BlessUtil.IsRunning("customer_move_speed"));
        var isBlessed = waiter.ActiveSelf || chef.ActiveSelf || customer.ActiveSelf;
        goBlessedFx.SetActive(isBlessed);
        ShowDot(!isBlessed);
    }

    private static Picture Mark(string name, int place) => new(name, $"icon_bless_{name}")
    {
        Anchor = Anchor.TopLeft,
        Size = new Vector2(MarkSize),
        Offset = new Vector2(place == 1 ? -40 : -28, place * 34 - 14),
    };
}
