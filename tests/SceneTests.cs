using System.Runtime.CompilerServices;

namespace LadleLane.Tests;

public class SceneTests
{
    public SceneTests() => TestGame.Start();

    [Fact]
    public void A_pooled_thing_comes_back_and_hears_each_step_of_its_life_in_order()
    {
        var diary = new Diary();
        var template = new ObjectTemplate("Bowl", () => new SceneObject("Bowl").AddBehaviour(diary).Object);
        var scene = Scenes.Open(new SceneObject("Street"));

        var first = Pool.Spawn(template);
        TestGame.Run(1);
        Pool.Despawn(first);
        TestGame.Run(1);
        Assert.Same(first, Pool.Spawn(template));
        TestGame.Run(1);
        Scenes.Close(scene);

        Assert.Equal(
            "awake enabled spawned start update late despawned disabled enabled spawned update late disabled destroyed", diary.ToString());
    }

    [Fact]
    public void A_pooled_thing_that_goes_with_its_parent_leaves_the_memory()
    {
        var template = new ObjectTemplate("Bowl", () => new SceneObject("Bowl"));
        var bowl = SpawnAndDestroy(template);
        GC.Collect();
        Assert.False(bowl.IsAlive);
        Assert.False(Pool.Spawn(template).IsDestroyed);
    }

    [Fact]
    public void What_is_made_persistent_outlives_its_scene_and_keeps_its_place()
    {
        var scene = Scenes.Open(new SceneObject("Street") { LocalPosition = new Vector3(5, 0, 0), Turn = 90 });
        var (kept, lost) = (scene.Add(new SceneObject { LocalPosition = Vector3.UnitZ }), scene.Add(new SceneObject()));
        var flow = Wait.Seconds(100, lost.Alive).AsTask();

        kept.SetParent(Scenes.Persistent);
        Scenes.Close(scene);

        Assert.Equal((true, true, true), (kept.IsActive, lost.IsDestroyed, flow.IsCanceled));
        Assert.Equal(6, kept.Position.X, 3);
    }

    [Fact]
    public void A_fine_model_is_in_memory_only_while_its_thing_is_active()
    {
        var file = Path.GetTempFileName();
        ModelFile.Write(ClayFile.Read("Bowl", _ => "detail 1 2\nred ball 0 0 0 1"), file);
        var usual = ModelFile.Read(file);
        var view = Scenes.Persistent.Add(new SceneObject("Bowl")).AddBehaviour(new ModelView { Model = usual });

        view.Refine();
        var seen = view.Model;
        view.Object.SetActive(false);
        var putAway = view.Model;
        view.Object.SetActive(true);

        Assert.Equal((usual.Large, usual, usual.Large), (seen, putAway, view.Model));
        File.Delete(file);
    }

    /// <summary>Apart from the test, whose own variables would keep the bowl.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference SpawnAndDestroy(ObjectTemplate template)
    {
        var table = Scenes.Persistent.Add(new SceneObject("Table"));
        var bowl = Pool.Spawn(template, table);
        table.Destroy();
        return new WeakReference(bowl);
    }

    private sealed class Diary : Behaviour, IPooled
    {
        private readonly List<string> entries = [];

        public void OnSpawn() => entries.Add("spawned");

        public void OnDespawn() => entries.Add("despawned");

        public override string ToString() => string.Join(' ', entries);

        protected override void Awake() => entries.Add("awake");

        protected override void OnEnabled() => entries.Add("enabled");

        protected override void Start() => entries.Add("start");

        protected override void Update() => entries.Add("update");

        protected override void LateUpdate() => entries.Add("late");

        protected override void OnDisabled() => entries.Add("disabled");

        protected override void OnDestroyed() => entries.Add("destroyed");
    }
}
