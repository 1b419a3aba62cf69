// Holds pictures of the game against stored ones: pictures TAKEN STORED [anew]     Both are folders.
//   anew           stores those that were taken
// Where one looks different, both lie side by side in TAKEN/different.
using LadleLane.Pictures;

var (taken, stored) = (args[0], args[1]);
var different = Path.Combine(taken, "different");
if (args is [.., "anew"])
{
    Directory.Delete(stored, recursive: true);
    foreach (var name in NamesIn(taken)) Read(taken, name).Save(Path.Combine(stored, name));
    return 0;
}
var failed = 0;
foreach (var name in NamesIn(taken).Union(NamesIn(stored)))
{
    var (before, now) = (Read(stored, name), Read(taken, name));
    if (now.LooksLike(before)) continue;
    failed = 1;
    before.Beside(now).Save(Path.Combine(different, name));
    Console.WriteLine($"{name} looks different: {Path.Combine(different, name)} shows how it was and how it is.");
}
return failed;

static IEnumerable<string> NamesIn(string folder) =>
    Directory.EnumerateFiles(folder, "*.png").Select(file => Path.GetFileName(file)).Order();

static SmallPicture Read(string folder, string name) => SmallPicture.Read(Path.Combine(folder, name));
