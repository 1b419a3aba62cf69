namespace LadleLane.Game;

/// <summary>Makes things from their templates and puts them into place.</summary>
public static class Props
{
    private static readonly Dictionary<string, ObjectTemplate> missing = [];

    /// <summary>A template that is missing was said in the log; an empty thing stands in, and the restaurant goes on.</summary>
    public static ObjectTemplate Template(string address) =>
        Assets.Load<ObjectTemplate>(address) ?? StandIn(address);

    public static SceneObject Make(string address, SceneObject parent) => parent.Add(Create(address));

    /// <summary>From the pool until the end of the scope. Without a template nothing is shown.</summary>
    public static Borrowed Borrow(ObjectTemplate? template, SceneObject parent) =>
        new(template is null ? null : Pool.Spawn(template, parent));

    /// <summary>Into a paw, onto a table: at the place's own origin, turned as the place is.</summary>
    public static void PutInto(this SceneObject thing, SceneObject place)
    {
        thing.SetParent(place);
        thing.LocalPosition = Vector3.Zero;
        thing.LocalRotation = Quaternion.Identity;
    }

    public static void Reset() => missing.Clear();

    private static SceneObject Create(string address)
    {
        var thing = Template(address).Create();
        thing.Name = address;
        return thing;
    }

    private static ObjectTemplate StandIn(string address)
    {
        if (!missing.TryGetValue(address, out var empty))
            missing[address] = empty = new ObjectTemplate(address, () => new SceneObject(address));
        return empty;
    }
}
