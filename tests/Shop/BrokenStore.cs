using System.Reflection;

namespace LadleLane.Tests;

/// <summary>A store that answers whatever it is asked with the same exception.</summary>
public class BrokenStore : DispatchProxy
{
    private Exception failure = null!;

    public static IStore Throwing(Exception failure)
    {
        var store = Create<IStore, BrokenStore>();
        ((BrokenStore)store).failure = failure;
        return store;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
        targetMethod!.Name == "get_Products" ? Array.Empty<StoreProduct>() : throw failure;
}
