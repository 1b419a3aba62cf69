namespace LadleLane.Tests;

public class TimelineTests
{
    [Fact]
    public void Cues_reach_the_bound_animator_and_the_objects_of_their_name_in_time()
    {
        TestGame.Start();
        Assets.Provide("Drop", new Clip { Name = "Drop", Length = 1 });
        Assets.Provide("Arrival", new TimelineScript(2, [new("Cat_Ani", [(0.5f, "Drop")]), new("Smoke", [(0, "hide"), (1, "show")])]));
        var scene = Scenes.Open(new SceneObject("Scene"));
        var animator = scene.Add(new SceneObject("Cat")).AddBehaviour<Animator>();
        var effect = scene.Add(new SceneObject("Effect"));
        var smoke = effect.Add(new SceneObject("Smoke"));
        var timeline = effect.AddBehaviour(new Timeline { Script = "Arrival" });
        timeline.Bind("Cat_Ani", animator);

        Assert.False(smoke.IsActive);
        TestGame.Run(0.4, 0.1);
        Assert.Equal("", animator.State);
        TestGame.Run(0.2, 0.1);
        Assert.Equal("Drop", animator.State);
        TestGame.Run(0.5, 0.1);
        Assert.True(smoke.IsActive && timeline.IsPlaying);
        TestGame.Run(1, 0.1);
        Assert.False(timeline.IsPlaying);
    }

    [Fact]
    public void An_effect_gives_off_its_particles_and_ends_without_touching_chance()
    {
        TestGame.Start();
        var coins = Scenes.Open(new SceneObject("Coins")).AddBehaviour(
            new Particles { Effect = new ParticleEffect { Burst = 3, Rate = 10, Seconds = 1, Life = [0.5f, 0.5f] } });
        TestGame.Run(0.1, 0.1);
        Assert.Equal(4, coins.Count);
        TestGame.Run(2, 0.1);
        Assert.Equal(0, coins.Count);
        var next = Chance.Value;
        TestGame.Start();
        Assert.Equal(next, Chance.Value);
    }
}
