using System.Runtime.InteropServices;

namespace LadleLane.Engine;

/// <summary>A named node of a scene with its children and behaviours. It is inactive until it belongs to a scene.</summary>
public partial class SceneObject(string name = "")
{
    private readonly List<SceneObject> children = [];
    private readonly List<Behaviour> behaviours = [];
    private CancellationTokenSource? alive;
    private bool isRoot, activeSelf = true;

    public string Name { get; set; } = name;

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>The same for loops that run in every frame: going through it leaves no garbage.</summary>
    internal ReadOnlySpan<SceneObject> EachChild => CollectionsMarshal.AsSpan(children);

    public IReadOnlyList<Behaviour> Behaviours => behaviours;

    /// <summary>What the camera, picking and checks sort things by, such as "Obj".</summary>
    public string Layer { get; set; } = "";

    public bool IsDestroyed { get; private set; }

    /// <summary>Its own switch; whether it takes part is <see cref="IsActive"/>.</summary>
    public bool ActiveSelf { get => activeSelf; set => SetActive(value); }

    /// <summary>In a scene, and switched on with everything above it.</summary>
    public bool IsActive { get; private set; }

    public CancellationToken Alive => (alive ??= NewAlive()).Token;

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public void SetActive(bool active)
    {
        if (activeSelf == active) return;
        activeSelf = active;
        RefreshActive();
    }

    /// <summary>Moves it, with all it holds, below another object; none takes it out of the scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (parent == Parent) return;
        var world = keepWorld ? (Position, Rotation, WorldScale) : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        Moved();
        if (keepWorld) (Position, Rotation, WorldScale) = world;
        RefreshActive();
        OnReordered();
    }

    public T Add<T>(T child) where T : SceneObject
    {
        child.SetParent(this, keepWorld: false);
        return child;
    }

    public void AddAll(params ReadOnlySpan<SceneObject> things)
    {
        foreach (var thing in things) Add(thing);
    }

    /// <summary>0 draws first, the last child on top.</summary>
    public void SetSiblingIndex(int index)
    {
        if (Parent is null) return;
        Parent.children.Remove(this);
        Parent.children.Insert(Math.Clamp(index, 0, Parent.children.Count), this);
        OnReordered();
    }

    public T AddBehaviour<T>() where T : Behaviour, new() => AddBehaviour(new T());

    public T AddBehaviour<T>(T behaviour) where T : Behaviour
    {
        behaviour.Object = this;
        behaviours.Add(behaviour);
        behaviour.Refresh();
        return behaviour;
    }

    public T? Get<T>() where T : class
    {
        foreach (var behaviour in behaviours)
            if (behaviour is T found) return found;
        return null;
    }

    /// <summary>The first one here or below, depth first.</summary>
    public T? GetBelow<T>() where T : class
    {
        if (Get<T>() is { } found) return found;
        foreach (var child in children)
            if (child.GetBelow<T>() is { } below) return below;
        return null;
    }

    /// <summary>The first one here or above.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>Every one here and below, depth first.</summary>
    public IEnumerable<T> GetAll<T>() where T : class =>
        behaviours.OfType<T>().Concat(children.ToArray().SelectMany(child => child.GetAll<T>()));

    /// <summary>A child by its path, such as "EFFECT/Icon".</summary>
    public SceneObject? Find(string path)
    {
        var current = this;
        foreach (var step in path.Split('/'))
        {
            current = step == ".." ? current.Parent : current.children.Find(child => child.Name == step);
            if (current is null) return null;
        }
        return current;
    }

    /// <summary>The first object of that name anywhere below.</summary>
    public SceneObject? FindBelow(string name)
    {
        foreach (var child in children)
            if (child.Name == name) return child;
        foreach (var child in children)
            if (child.FindBelow(name) is { } found) return found;
        return null;
    }

    public IEnumerable<SceneObject> Below() =>
        children.ToArray().SelectMany(child => child.Below().Prepend(child));

    public void Destroy()
    {
        if (IsDestroyed) return;
        foreach (var child in children.ToArray()) child.Destroy();
        SetActive(false);
        IsDestroyed = true;
        alive?.Cancel();
        foreach (var behaviour in behaviours.ToArray()) behaviour.RunDestroyed();
        Parent?.children.Remove(this);
        Parent = null;
    }

    public override string ToString() => Path;

    /// <summary>Called when the object starts or stops taking part in a scene.</summary>
    protected virtual void OnActiveChanged() { }

    /// <summary>Called when the object got another parent or another place among its siblings.</summary>
    protected virtual void OnReordered() { }

    internal void MakeRoot()
    {
        isRoot = true;
        RefreshActive();
    }

    private CancellationTokenSource NewAlive()
    {
        var source = new CancellationTokenSource();
        if (IsDestroyed) source.Cancel();
        return source;
    }

    private void RefreshActive()
    {
        var active = activeSelf && (isRoot || Parent is { IsActive: true });
        if (active == IsActive) return;
        IsActive = active;
        OnActiveChanged();
        foreach (var behaviour in behaviours.ToArray()) behaviour.Refresh();
        foreach (var child in children.ToArray()) child.RefreshActive();
    }
}
