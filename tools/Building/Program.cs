using LadleLane.Tools.Building;

// Writes the skeleton of a new cooking building as an object file, to be filled and placed by hand.
if (args is not [var number, var size, var file] || !int.TryParse(number, out var id)
    || !Enum.TryParse<BlockEnum>("blockBy" + size, out var block))
{
    Console.Error.WriteLine("Usage: dotnet run --project tools/Building -- ID 2x3 FILE.json   (footprints from 1x1 to 3x3)");
    return 2;
}
if (File.Exists(file))
{
    Console.Error.WriteLine($"{file} is there already.");
    return 1;
}
File.WriteAllText(file, new BuildingWindow(id, block).CreateBuilding());
return 0;
