namespace LadleLane.Game;

/// <summary>Everything the player owns, earned and unlocked: the named parts, loaded and saved together.</summary>
public static partial class UserData
{
    public static bool _isLoaded { get; private set; }

    /// <summary>The parts by name. Their order is the order of loading, saving and exporting.</summary>
    public static List<(string Name, UserBase Part)> AllUserBase { get; private set; } = [];

    /// <summary>Makes new, empty parts that have not read their files.</summary>
    public static void Init()
    {
        AllUserBase = [];
        _isLoaded = false;
        CreateParts();
    }

    public static void InitAllUserBase()
    {
        Init();
        AllUserBase.AddRange(NameParts());
    }

    /// <summary>Fails when the disk doesn't answer; then nothing is saved either, and it can be tried again.</summary>
    public static Task LoadAll()
    {
        _isLoaded = false;
        foreach (var (_, part) in AllUserBase) part.InitOrLoadData();
        _isLoaded = true;
        return Task.CompletedTask;
    }
}
