/*
 * Checks that published messages reach their current listeners in order, and that the stored frame
 * rate is applied when the game initializes. Both tests start a fresh game and then call
 * G.Initialize before they use G.
 */
using R3;

namespace LadleLane.Tests;

public class MessageTests
{
    private readonly record struct Meow(int Times);

    [Fact]
    public void A_message_reaches_all_who_listen_now_in_their_order()
    {
        TestGame.Start();
        G.Initialize();
        // Nobody listens yet, and messages are not kept for later: no "first 1" may turn up in the
        // list.
        G.Msg.Publish(new Meow(1));
        var heard = new List<string>();
        var first = G.Msg.Receive<Meow>().Subscribe(meow => heard.Add($"first {meow.Times}"));
        using var second = G.Msg.Receive<Meow>().Subscribe(meow => heard.Add($"second {meow.Times}"));
        G.Msg.Publish(new Meow(2));
        first.Dispose();
        using var third = G.Msg.Receive<Meow>().Subscribe(meow => heard.Add($"third {meow.Times}"));
        G.Msg.Publish(new Meow(3));
        Assert.Equal(["first 2", "second 2", "second 3", "third 3"], heard);
    }

    [Fact]
    public void The_game_keeps_the_players_frame_rate()
    {
        TestGame.Start();
        G.Initialize();
        Assert.Equal(("Global", 60), (G.Instance!.Name, Clocks.FrameRate));
        // With nothing stored the rate is 60; a stored value counts from the next Initialize.
        Preferences.File.SetInt("FPS", 30);
        G.Initialize();
        Assert.Equal(30, Clocks.FrameRate);
    }
}
