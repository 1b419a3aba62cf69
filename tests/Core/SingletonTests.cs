/*
 * Checks the rules of the singleton base classes: which instance wins, what happens to a second
 * one, and what outlives a scene. The constructor starts a fresh game and opens a scene, into
 * which Add puts each behaviour on an object of its own. The private classes do nothing but give
 * each base class a concrete type, apart from one that records its hooks.
 */
namespace LadleLane.Tests;

public class SingletonTests
{
    private sealed class SceneController : SceneSingletonCanDestroy<SceneController>;

    private sealed class LastingController : SceneSingletonPersistent<LastingController>;

    private sealed class Service : SceneSingleton<Service>;

    private sealed class Channel : SceneMultiton<Channel>;

    private sealed class HookedController : SceneSingletonLite<HookedController>
    {
        /// <summary>
        /// Both hooks append, so the text shows their order and would also show a hook that ran
        /// twice.
        /// </summary>
        public string Ran { get; private set; } = "";

        protected override void OnCreate() => Ran += "created ";

        protected override void OnBegin() => Ran += "begun";
    }

    private readonly SceneObject scene;

    public SingletonTests()
    {
        TestGame.Start();
        scene = Scenes.Open(new SceneObject("Test"));
    }

    private T Add<T>() where T : Behaviour, new() => scene.Add(new SceneObject(typeof(T).Name)).AddBehaviour<T>();

    [Fact]
    public void The_first_controller_of_a_scene_wins_and_goes_with_it()
    {
        var (first, second) = (Add<SceneController>(), Add<SceneController>());
        Assert.Equal((first, true, false), (SceneController.Instance, second.Object.IsDestroyed, second.IsRunning));
        // Closing the scene must also clear Instance, or the controller of the next scene would
        // count as the second and be destroyed.
        Scenes.Close(scene);
        Assert.Null(SceneController.Instance);
        var next = Scenes.Open(new SceneObject("Next")).AddBehaviour<SceneController>();
        Assert.Equal(next, SceneController.Instance);
    }

    [Fact]
    public void A_lasting_controller_outlives_its_scene()
    {
        var first = Add<LastingController>();
        Scenes.Close(scene);
        // Sits on a child object, since being second destroys the object that carries it.
        var second = Scenes.Open(new SceneObject("Next")).Add(new SceneObject()).AddBehaviour<LastingController>();
        Assert.Equal((first, true), (LastingController.Instance, second.Object.IsDestroyed));
    }

    [Fact]
    public void A_service_is_found_or_made_when_asked_for()
    {
        var made = Service.Instance;
        Assert.Equal((typeof(Service).FullName, made), (made.Name, Service.Instance));
        // Once the made one is destroyed, Instance must find the placed one and not hold on to the
        // old.
        made.Object.Destroy();
        var placed = Add<Service>();
        Assert.Equal(placed, Service.Instance);
    }

    [Fact]
    public void Only_the_one_instance_runs_its_hooks()
    {
        var (first, second) = (Add<HookedController>(), Add<HookedController>());
        // Gives the hooks time to run before they are compared; the second controller must show
        // neither.
        TestGame.Run(1);
        Assert.Equal(("created begun", ""), (first.Ran, second.Ran));
    }

    [Fact]
    public void Each_key_has_its_own_service_which_outlives_the_scene()
    {
        var news = Channel.GetInstance("news");
        Scenes.Close(scene);
        // The expected list is evaluated first, so asking for "chat" creates it before Instances
        // is read. It also shows that "news" is still the same object after the scene closed.
        Assert.Equal([Channel.GetInstance("news"), Channel.GetInstance("chat")], Channel.Instances);
        Assert.Equal(("news", false), (news.Object.Name, news.Object.IsDestroyed));
    }
}
