namespace LadleLane.Game;

/// <summary>Everything the player owns, earned and unlocked: the named parts, loaded and saved together.</summary>
public static partial class UserData
{
    /// <summary>Every part has been loaded; before that nothing is saved, so no file is ever written over unread.</summary>
    public static bool _isLoaded { get; private set; }

    /// <summary>The parts by name. Their order is the order of loading, saving and exporting.</summary>
    public static List<(string Name, UserBase Part)> AllUserBase { get; private set; } = [];

    /// <summary>Makes new, empty parts that have not read their files.</summary>
    public static void Init()
    {
        _isLoaded = false;
        AllUserBase = [];
        CreateParts();
    }

    /// <summary>Also forgets how the last save went.</summary>
    [FreshStart(Last = true)]
    public static void FirstReset()
    {
        Init();
        diskRefused = false;
    }

    public static void InitAllUserBase()
    {
        FirstReset();
        AllUserBase.AddRange(NameParts());
    }

    /// <summary>Fails when the disk doesn't answer. It can be tried again, and nothing is saved until it has worked.</summary>
    public static Task LoadAll()
    {
        _isLoaded = false;
        foreach (var (_, part) in AllUserBase) part.InitOrLoadData();
        _isLoaded = true;
        TimeAway.Remember();
        TellOfDamage();
        var parts = AllUserBase;
        Task.Run(() => WarmUp(parts)).Forget();
        return Task.CompletedTask;
    }

    public static void MendTimes()
    {
        foreach (var (_, part) in AllUserBase) part.MendTimes();
    }

    /// <summary>
    /// The first serialisation of each part is slow. Doing it once on empty parts, off the game's thread, spares a frame later.
    /// </summary>
    private static void WarmUp(List<(string Name, UserBase Part)> parts)
    {
        foreach (var (_, part) in parts) _ = Activator.CreateInstance(part.GetType())!.ToString();
    }
}
