/*
 * Plays a street for a while, starts the game again and compares its static fields with those of a
 * separate copy that was started just once. StaticFields turns both states into text by field
 * name, and a difference fails the test unless the field is listed in the caches with a reason. A
 * new static field that play changes must therefore be reset at the start or be added to that
 * list.
 */
namespace LadleLane.Tests;

public class SecondStartTests
{
    /// <summary>What may differ, because it says nothing about the game that ran before.</summary>
    private static readonly Dictionary<string, string> caches = new()
    {
        ["Engine.PathFinder.corners"] = "room to reckon in, written anew by each search",
        ["Engine.PathFinder.tolls"] = "room to reckon in, written anew by each search",
        ["Engine.PathFinder.costs"] = "room to reckon in, written anew by each search",
        ["Engine.PathFinder.cameFrom"] = "room to reckon in, written anew by each search",
        ["Engine.Behaviours.hooks"] = "what a class can do stays the same",
        ["Engine.BehaviourTypes.types"] = "what a class can do stays the same",
        ["Engine.BehaviourTypes.read"] = "what a class can do stays the same",
        ["Engine.Wait+Waiter.free"] = "waits that are over, kept to be used again",
        ["Engine.DesignCanvas.Window"] = "the window stays open",
        ["Engine.DesignCanvas.Scale"] = "the window stays open",
        ["Engine.Log.Sink"] = "belongs to the host, which outlives a restart",
        ["Engine.OffThread.OnTheSpot"] = "belongs to the host, which outlives a restart",
        ["Game.IntExtension.texts"] = "a number's text stays the same",
        ["Game.IntExtension.formatted"] = "a number's text stays the same",
        ["Game.TextUtil._sb"] = "every use begins by emptying it",
    };

    [Fact]
    public void A_second_start_finds_everything_as_the_first_did()
    {
        Street.Load();
        TimeUtil.Initialize().Forget();
        G.Initialize();
        Street.Open();
        Street.Run(60);
        TestGame.Start();
        var second = StaticFields.Now();
        // The copy gets the present game time, so that fields holding a time can agree. Names in
        // the caches lack the leading "LadleLane.", which is cut off before the lookup:
        // LadleLane.Game.TextUtil._sb is found as Game.TextUtil._sb.
        var changed = StaticFields.AfterFirstStart(Clocks.UtcNow, seed: 1)
            .Where(field => second[field.Key] != field.Value && !caches.ContainsKey(field.Key["LadleLane.".Length..]))
            .Select(field => $"{field.Key}: {field.Value} became {second[field.Key]}");
        // A field can hold a whole object tree, so each change is cut after 300 characters to keep
        // the message readable.
        Assert.True(!changed.Any(), string.Join('\n', changed.Select(change => change.Length > 300 ? change[..300] + "…" : change)));
    }
}
