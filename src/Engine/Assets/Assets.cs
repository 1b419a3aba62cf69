namespace LadleLane.Engine;

/// <summary>
/// Finds everything that the game reads by its address: the file's name without folders and ending.
/// Each kind has a folder below assets/ and a loader; code can provide an address too.
/// </summary>
public static class Assets
{
    private static readonly Dictionary<Type, Kind> kinds = [];
    private static readonly Dictionary<Type, Func<string, object?>> makers = [];
    private static readonly Dictionary<(Type, string), object> loaded = [];
    private static readonly HashSet<string> broken = [];

    public static string Root { get; private set; } = "";

    /// <summary>What the build has made ready lies beside the assets' folder, so that the game finds it wherever both are put.</summary>
    public static string BakedFolder => Path.Combine(Root, "..", "out", "baked");

    public static void Open(string root)
    {
        Root = root;
        loaded.Clear();
        LookAgain();
    }

    /// <summary>Files that were missing or broken may have been mended since.</summary>
    public static void LookAgain()
    {
        broken.Clear();
        foreach (var kind in kinds.Values) kind.Files = null;
    }

    /// <summary>Says how things of a type are read from the files of a folder.</summary>
    public static void Register<T>(string folder, Func<string, T> load) where T : class =>
        kinds[typeof(T)] = new Kind(folder, load);

    /// <summary>Makes things for addresses that have no file; none when it can't either.</summary>
    public static void RegisterMaker<T>(Func<string, T?> make) where T : class => makers[typeof(T)] = make;

    /// <summary>Puts something made by code at an address, over a file of the same name.</summary>
    public static void Provide<T>(string address, T thing) where T : class => loaded[(typeof(T), address)] = thing;

    public static bool Has<T>(string address) where T : class =>
        loaded.ContainsKey((typeof(T), address)) || FileOf<T>(address) is not null;

    public static IEnumerable<string> Addresses<T>() where T : class => FilesOf(typeof(T)).Keys;

    /// <summary>The addresses of everything in a folder, whichever folder that lies in.</summary>
    public static IEnumerable<string> AddressesIn<T>(string folder) where T : class => FilesOf(typeof(T))
        .Where(file => Path.GetRelativePath(Root, file.Value).Split(Path.DirectorySeparatorChar)[..^1].Contains(folder))
        .Select(file => file.Key);

    /// <summary>None when it is missing or broken: said once in the log, and the caller shows an empty stand-in.</summary>
    public static T? Load<T>(string address) where T : class => (T?)Load(typeof(T), address);

    public static object? Load(Type type, string address)
    {
        if (loaded.TryGetValue((type, address), out var known)) return known;
        var file = FileOf(type, address);
        if (file is not null && broken.Contains(file)) return null;
        try
        {
            var thing = file is null ? makers.GetValueOrDefault(type)?.Invoke(address) : kinds[type].Load(file);
            if (thing is not null) return loaded[(type, address)] = thing;
            Log.Once(LogLevel.Warning, $"There is no {type.Name} called '{address}'");
        }
        catch (Exception failed)
        {
            if (file is not null) broken.Add(file);
            Log.Once(LogLevel.Error, $"{file ?? address} can't be read: {failed.Message}");
        }
        return null;
    }

    public static void Release(object thing)
    {
        foreach (var (key, kept) in loaded)
            if (ReferenceEquals(kept, thing)) loaded.Remove(key);
    }

    public static string? FileOf<T>(string address) => FileOf(typeof(T), address);

    private static string? FileOf(Type type, string address) => FilesOf(type).GetValueOrDefault(address);

    private static Dictionary<string, string> FilesOf(Type type)
    {
        if (!kinds.TryGetValue(type, out var kind)) return [];
        return kind.Files ??= List(Path.Combine(Root, kind.Folder));
    }

    private static Dictionary<string, string> List(string folder)
    {
        var files = new Dictionary<string, string>();
        if (!Directory.Exists(folder)) return files;
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            if (!files.TryAdd(Path.GetFileNameWithoutExtension(file), file))
                Log.Once(LogLevel.Warning, $"{file}: another file of that kind has the same name");
        return files;
    }

    private sealed class Kind(string folder, Func<string, object> load)
    {
        public string Folder => folder;
        public Func<string, object> Load => load;
        public Dictionary<string, string>? Files { get; set; }
    }
}
