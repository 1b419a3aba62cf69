namespace LadleLane.Tests;

/// <summary>What guests do with decorations, and what becomes of them when one is taken away.</summary>
public sealed class DecorationGuestTests
{
    private const int Claw = 9, Sofa = 26, FootBath = 37, SmallSlot = 101, OtherSmallSlot = 102, SquareSlot = 104, LongSlot = 105;

    private readonly GameController street;

    /// <summary>With nothing to cook, the guests stay in their line until a test says that they have eaten.</summary>
    public DecorationGuestTests()
    {
        Street.Load();
        Street.InviteGuestsUpTo(4);
        street = Street.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize && Queue.Count == 4, 60));
    }

    private static List<InteractiveBase> Registry => InteractiveDecoController.Instance!._interactiveBases;

    private List<Cat> Queue => street.AllSpawnCats.FindAll(cat => cat.catState == CatState.WAIT_FOR_LINE);

    [Fact]
    public void Of_three_guests_one_gets_the_claw_machine_however_often_it_was_moved()
    {
        UserData.CustomDeco.Equip(SmallSlot, Claw);
        for (var (from, to, moves) = (SmallSlot, OtherSmallSlot, 0); moves < 5; (from, to, moves) = (to, from, moves + 1))
            UserData.CustomDeco.Move(from, to, Claw);
        var machine = (WatchedDecoration)Assert.Single(Registry);

        var guests = Queue.Take(3).ToList();
        var home = CountWhoGoesHome();
        guests.ForEach(FinishMeal);
        Street.Run(0.2);
        Assert.Equal(2, home.Count);
        Assert.True(Street.RunUntil(() => guests[0].Object.Parent == machine.pos[0], 20));
        Street.Run(2.9);
        Assert.Equal(2, home.Count);
        Street.Run(1.5);
        Assert.Equal((3, false), (home.Count, machine.busy[0]));
        Assert.DoesNotContain(Log.Recent(), line => line.Contains("Error") || line.Contains("Catch in"));
    }

    [Theory]
    [InlineData(Claw, SmallSlot, true)]
    [InlineData(Claw, SmallSlot, false)]
    [InlineData(Sofa, LongSlot, true)]
    [InlineData(FootBath, SquareSlot, true)]
    public void A_guest_on_or_on_the_way_to_what_is_taken_away_goes_home_and_comes_again(int deco, int slot, bool hasArrived)
    {
        UserData.CustomDeco.Equip(slot, deco);
        var (guest, decoration, home) = (Queue[0], Registry[0], CountWhoGoesHome());
        FinishMeal(guest);
        if (hasArrived) Assert.True(Street.RunUntil(() => guest.Object.GetAbove<InteractiveBase>() is not null, 20));
        Street.Run(0.6);

        UserData.CustomDeco.Remove(slot);
        Street.Run(0.2);
        Assert.True(guest.IsRunning && decoration is not InteractiveDeco_Sofa { isBusy: true });
        Assert.Empty(Registry);
        Assert.Single(home);
        Assert.True(Street.RunUntil(() => Queue.Count == 4 && street.AllSpawnCats.Count == 5, 40), Street.Describe(street));
    }

    [Fact]
    public void The_sofa_is_taken_until_its_guest_has_sat_and_stood_up()
    {
        UserData.CustomDeco.Equip(LongSlot, Sofa);
        var (guest, sofa) = (Queue[0], (InteractiveDeco_Sofa)Registry[0]);
        FinishMeal(guest);
        Assert.True(Street.RunUntil(() => guest.Object.Parent == sofa.Cha_point_start, 20));
        Street.Run(5);
        Assert.Equal((true, "Sit_Idle"), (sofa.isBusy, guest.anim!.State));
        Street.Run(1.2);
        Assert.False(sofa.isBusy);
    }

    [Fact]
    public void The_lucky_figure_pays_while_it_stands_and_never_past_the_most()
    {
        DecoUtil.ShapeOf(DecoUtil.GetDecoData(Claw)!).AtypeShapeResourceName = "Deco_Lucky_Cat";
        UserData.Info.Gem = 0;
        UserData.CustomDeco.Equip(SmallSlot, Claw);
        UserData.CustomDeco.Move(SmallSlot, OtherSmallSlot, Claw);
        Street.Run(3.6);
        Assert.Equal(30, UserData.Info.Gem);
        UserData.Info.Gem = 2_147_483_636;
        Street.Run(3);
        Assert.Equal(2_147_483_646, UserData.Info.Gem);
        UserData.Info.Gem = 0;
        UserData.CustomDeco.Remove(OtherSmallSlot);
        Street.Run(2);
        Assert.Equal(0, UserData.Info.Gem);
    }

    private static List<int> CountWhoGoesHome()
    {
        var gone = new List<int>();
        R3.ObservableSubscribeExtensions.Subscribe(G.Msg.Receive<GlobalMsg.OnDespawnCat>(), message => gone.Add(message.catIdx));
        return gone;
    }

    private void FinishMeal(Cat guest)
    {
        street._waittingTrans.Find(spot => spot.waitCat == guest)!.waitCat = null;
        guest.EndEatAction(CancellationToken.None).Forget();
    }
}
