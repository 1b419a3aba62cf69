namespace LadleLane.Engine;

/// <summary>
/// Finds everything that the game reads by its address: the file's name without folders and ending.
/// Each kind has a folder below assets/ and a loader; code can provide an address too.
/// </summary>
public static class Assets
{
    private static readonly Dictionary<Type, Kind> kinds = [];
    private static readonly Dictionary<(Type, string), object> loaded = [];

    public static string Root { get; private set; } = "";

    public static void Open(string root)
    {
        Root = root;
        loaded.Clear();
        foreach (var kind in kinds.Values) kind.Files = null;
    }

    /// <summary>Says how things of a type are read from the files of a folder.</summary>
    public static void Register<T>(string folder, Func<string, T> load) where T : class =>
        kinds[typeof(T)] = new Kind(folder, load);

    /// <summary>Puts something made by code at an address, over a file of the same name.</summary>
    public static void Provide<T>(string address, T thing) where T : class => loaded[(typeof(T), address)] = thing;

    public static bool Has<T>(string address) where T : class =>
        loaded.ContainsKey((typeof(T), address)) || FileOf<T>(address) is not null;

    public static IEnumerable<string> Addresses<T>() where T : class => FilesOf<T>().Keys;

    /// <summary>None when it is missing or broken: said once in the log, and the caller shows an empty stand-in.</summary>
    public static T? Load<T>(string address) where T : class
    {
        if (loaded.TryGetValue((typeof(T), address), out var known)) return (T)known;
        if (FileOf<T>(address) is not { } file)
        {
            Log.Once(LogLevel.Warning, $"There is no {typeof(T).Name} called '{address}'");
            return null;
        }
        try
        {
            var thing = ((Func<string, T>)kinds[typeof(T)].Load)(file);
            loaded[(typeof(T), address)] = thing;
            return thing;
        }
        catch (Exception failed)
        {
            Log.Once(LogLevel.Error, $"{file} can't be read: {failed.Message}");
            return null;
        }
    }

    public static void Release<T>(string address) where T : class => loaded.Remove((typeof(T), address));

    private static string? FileOf<T>(string address) => FilesOf<T>().GetValueOrDefault(address);

    private static Dictionary<string, string> FilesOf<T>()
    {
        if (!kinds.TryGetValue(typeof(T), out var kind)) return [];
        return kind.Files ??= List(System.IO.Path.Combine(Root, kind.Folder));
    }

    private static Dictionary<string, string> List(string folder)
    {
        var files = new Dictionary<string, string>();
        if (!Directory.Exists(folder)) return files;
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            if (!files.TryAdd(System.IO.Path.GetFileNameWithoutExtension(file), file))
                Log.Once(LogLevel.Warning, $"{file}: another file of that kind has the same name");
        return files;
    }

    private sealed class Kind(string folder, object load)
    {
        public string Folder => folder;
        public object Load => load;
        public Dictionary<string, string>? Files { get; set; }
    }
}
