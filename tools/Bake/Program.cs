// Makes the models that clay files describe, readies the drawings and lists the tables: bake ASSETS. Files that haven't changed are
// left alone.
using System.Security.Cryptography;
using System.Text;

Palette.Lend();
Assets.Open(Path.GetFullPath(args[0]));
var models = Path.Combine(Assets.Root, "models");
var files = Directory.EnumerateFiles(models, "*.clay", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();
var pieces = Directory.EnumerateFiles(Path.Combine(Assets.Root, "pieces"), "*.clay");
var texts = files.Concat(pieces).ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);
var failed = 0;
Directory.CreateDirectory(Assets.BakedFolder);
Parallel.ForEach(files, Bake);
foreach (var drawing in Directory.EnumerateFiles(Path.Combine(Assets.Root, "pictures"), "*.svg", SearchOption.AllDirectories))
    DrawingFile.Bake(drawing);
ListTables(Path.Combine(Assets.Root, "tables"));
return failed == 0 ? 0 : 1;

// The start looks whether a file of a table's folder has got lost.
void ListTables(string tables) => File.WriteAllLines(
    Path.Combine(Assets.BakedFolder, "tables.txt"),
    from folder in Directory.EnumerateDirectories(tables)
    from file in Directory.EnumerateFiles(folder, "*.json")
    select $"{Path.GetFileName(folder)}/{Path.GetFileName(file)}");

void Bake(string file)
{
    var name = Path.GetFileNameWithoutExtension(file);
    var (baked, stamp) = (ModelFile.BakedPath(name), ModelFile.BakedPath(name) + ".stamp");
    var now = Stamp(name);
    try
    {
        if (!File.Exists(baked) || !File.Exists(stamp) || File.ReadAllText(stamp) != now) Make(name, baked, stamp, now);
    }
    catch (Exception wrong)
    {
        File.Delete(baked);
        Interlocked.Increment(ref failed);
        Console.Error.WriteLine($"{file} : error CLAY: {wrong.Message}");
    }
}

void Make(string name, string baked, string stamp, string now)
{
    var model = ClayFile.Read(name, other => texts[other]);
    ModelFile.Write(model, baked);
    File.WriteAllText(stamp, now);
    Console.WriteLine($"{name}: {model.Indices.Length / 3} triangles");
}

// Of the file itself and of all that it uses.
string Stamp(string name)
{
    var text = new StringBuilder().Append(ModelFile.Version);
    var open = new Queue<string>([name]);
    while (open.TryDequeue(out var next))
    {
        if (!texts.TryGetValue(next, out var lines)) continue;
        text.Append(lines);
        foreach (var line in lines.Split('\n'))
            if (line.TrimStart().StartsWith("use ")) open.Enqueue(line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)[1]);
    }
    return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
}
