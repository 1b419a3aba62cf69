/*
 * Checks rigid bodies and tweens by running the game for a set time in fixed frames and comparing
 * positions, turns and values with worked-out numbers. The constructor starts a new game for each
 * test case, and things are put into the current scene, so no case meets the bodies of another.
 * Many expectations are taken halfway, because the end value alone would not show the easing, the
 * direction or the speed.
 */
namespace LadleLane.Tests;

public sealed class MotionTests
{
    public MotionTests() => TestGame.Start();

    /// <summary>
    /// At speed 1 for 5 seconds a free ball reaches 5. A blocked one stops at 1.7, the last step of
    /// 0.1 at which the centres are still more than one unit apart: 2.75 - 1.7 = 1.05.
    /// </summary>
    [Theory]
    [InlineData(false, 1.7f)]
    [InlineData(true, 5)]
    public void A_body_stops_at_a_box_unless_the_two_ignore_each_other(bool ignore, float reached)
    {
        var (ball, wall) = (Box(0), Box(2.75f));
        var body = ball.Object.AddBehaviour(new Rigidbody { Velocity = Vector3.UnitX });
        // Sets the pair to be ignored first, so that the next call with false has to undo it,
        // although it names the two in the other order.
        body.IgnoreCollision(true, wall, [ball]);
        body.IgnoreCollision(ignore, [ball], [wall]);
        TestGame.Run(5, frame: 0.1);
        Assert.Equal(reached, ball.Object.Position.X, 0.001f);
    }

    [Fact]
    public void A_body_is_steered_along_its_own_axes_and_rests_while_others_move_it()
    {
        var body = Box(0).Object.AddBehaviour(new Rigidbody
        {
            Velocity = new Vector3(1, 7, 2),
            AngularVelocity = Vector3.UnitY * MathF.PI / 4,
        });
        // Turned by 90 degrees, the body's own Z axis points along the world's X. Setting it to 5
        // therefore replaces the world X of 1, keeps the world Z of 2 and drops the upward 7.
        body.Object.Turn = 90;
        body.SetLocalVelocity_Z(5);
        Assert.Equal(0, Vector3.Distance(new Vector3(5, 0, 2), body.Velocity), 0.001f);

        // Two seconds pass in all, but the body may not move and may turn for just one of them: 45
        // degrees, from 90 to 135.
        body.SetKinematic(true);
        TestGame.Run(1, frame: 0.1);
        body.SetKinematic(false);
        body.ResetVelocity();
        TestGame.Run(1, frame: 0.1);
        Assert.Equal(Vector3.Zero, body.Object.Position);
        Assert.Equal(135, body.Object.Turn, 0.01f);
    }

    [Fact]
    public void Rolled_numbers_begin_where_they_are_told_to_and_arrive()
    {
        var (material, label) = (new Material("fur", new Dictionary<string, uint>()), Scenes.Current.Add(new Label("count")));
        TweenEx.TweenMatValue(material, "shine", 2, 6, 1);
        TweenEx.TweenTextInt(label, 10, 20, 1, count => $"{count} fish");
        // The first value must be set by the call itself, before any frame has run.
        Assert.Equal(2, material.Numbers["shine"]);
        TestGame.Run(0.5, frame: 0.1);
        // At half time the default easing has covered three quarters: 2 + 4 × 0.75 = 5, and 10 +
        // 10 × 0.75 = 17.5, which is cut to 17 rather than rounded.
        Assert.Equal(5, material.Numbers["shine"], 0.001f);
        Assert.Equal("17 fish", label.Text);
        TestGame.Run(1, frame: 0.1);
        Assert.Equal((6, "20 fish"), (material.Numbers["shine"], label.Text));
    }

    /// <summary>
    /// To takes the short way to 270 degrees, which is -90, and so stands at -45 halfway. By turns
    /// the whole 270 and stands at 135. Both end in the same direction, read as -90.
    /// </summary>
    [Theory]
    [InlineData(RotateMode.To, -45)]
    [InlineData(RotateMode.By, 135)]
    public void A_turn_takes_the_way_of_its_mode(RotateMode mode, float halfWay)
    {
        var thing = Box(0).Object;
        var turn = TweenManager.DoRotate(thing, new Vector3(0, 270, 0), 1, Ease.Linear, mode);
        TestGame.Run(0.5, frame: 0.1);
        Assert.Equal(halfWay, thing.Turn, 0.1f);
        Assert.False(turn.IsOver);
        TestGame.Run(0.6, frame: 0.1);
        Assert.Equal(-90, thing.Turn, 0.1f);
        Assert.True(turn.IsOver);
    }

    [Fact]
    public void Moves_along_one_axis_keep_their_speed_in_the_world_and_below_a_parent()
    {
        Func<SceneObject, float, float, Tween>[] moves =
        [
            TweenExtension.TweenMoveAtSpeedX, TweenExtension.TweenMoveAtSpeedY, TweenExtension.TweenMoveAtSpeedZ,
            TweenExtension.TweenLocalMoveAtSpeedX, TweenExtension.TweenLocalMoveAtSpeedY, TweenExtension.TweenLocalMoveAtSpeedZ,
        ];
        // The parent stands at 10 so that the two kinds of move part ways: a world target of 4
        // lies below the start, giving 10 - 2 = 8 after a second, while a local target of 4 lies
        // above it, giving 10 + 2 = 12.
        var parent = Scenes.Current.Add(new SceneObject("parent") { Position = new Vector3(10) });
        var things = moves.Select(_ => parent.Add(new SceneObject("thing"))).ToList();
        foreach (var (move, thing) in moves.Zip(things)) move(thing, 4, 2).Ease(Ease.Linear);
        TestGame.Run(1, frame: 0.125);
        Assert.Equal(
            [new(8, 10, 10), new(10, 8, 10), new(10, 10, 8), new(12, 10, 10), new(10, 12, 10), new(10, 10, 12)],
            things.Select(thing => Vector3.Round(thing.Position)));
    }

    [Fact]
    public void A_drop_ends_where_the_thing_stood_and_a_stopped_colour_stays_as_it_is_told()
    {
        var picture = Scenes.Current.Add(new Picture());
        // The given 8 is where the move begins, not where it ends: the picture jumps there at once
        // and comes back to its former 0.
        TweenManager.DoLocalMoveY(picture, 8, 1, Ease.Linear);
        Assert.Equal(8, picture.LocalPosition.Y);
        TestGame.Run(1.1, frame: 0.1);
        Assert.Equal(0, picture.LocalPosition.Y);
        TweenManager.DoColor(picture, Tone.Ink, 1, Ease.Linear);
        TestGame.Run(0.5, frame: 0.1);
        // Has to end the running tween as well as set the tint, or the next second would carry the
        // picture on to Ink.
        TweenManager.DoColorKill(picture, Tone.White);
        TestGame.Run(1, frame: 0.1);
        Assert.Equal(Tone.White, picture.Tint);
    }

    private static BoxCollider Box(float x) =>
        Scenes.Current.Add(new SceneObject("box") { Position = new Vector3(x, 0, 0) }).AddBehaviour(new BoxCollider());
}
