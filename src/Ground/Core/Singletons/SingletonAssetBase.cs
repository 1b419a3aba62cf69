namespace LadleLane.Game;

/// <summary>What an editing tool asks of settings files. They are written by hand, so the running game makes none.</summary>
public abstract class SingletonAssetBase
{
    public static bool IsExist(Type type) => true;

    public static bool IsExist(string path) => false;

    public static SingletonAssetBase? Make(Type type) => null;

    public static void MakeAll() { }
}
