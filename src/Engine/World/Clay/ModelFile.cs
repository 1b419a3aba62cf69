using System.Runtime.InteropServices;

namespace LadleLane.Engine;

/// <summary>Models as they lie on the disk after baking, ready to draw; a clay file that isn't baked yet is made at once.</summary>
public static class ModelFile
{
    /// <summary>Raise it whenever the same clay gives another mesh, so that all is baked anew.</summary>
    public const int Version = 7;

    /// <summary>The loader for assets: takes the baked model of a clay file, or makes it.</summary>
    public static Model Load(string clayFile)
    {
        var name = Path.GetFileNameWithoutExtension(clayFile);
        var baked = BakedPath(name);
        return File.Exists(baked) ? Read(baked) : ClayFile.Read(name, other => File.ReadAllText(other == name ? clayFile : PieceOf(other)));
    }

    public static string BakedPath(string name) => Path.Combine(Assets.BakedFolder, name + ".model");

    private static string PieceOf(string name) => Path.Combine(Assets.Root, "pieces", name + ".clay");

    public static void Write(Model model, string path)
    {
        using var to = new BinaryWriter(File.Create(path));
        to.Write(Version);
        Write(to, model);
    }

    private static void Write(BinaryWriter to, Model model)
    {
        to.Write(model.Name);
        WriteAll(to, model.Bones, bone => { to.Write(bone.Name); to.Write(bone.Parent); Write(to, bone.At); });
        WriteAll(to, model.Slots, slot => { to.Write(slot.Name); to.Write(slot.Colour); });
        to.Write(model.Vertices.Length);
        to.Write(MemoryMarshal.AsBytes(model.Vertices.AsSpan()));
        to.Write(model.Indices.Length);
        to.Write(MemoryMarshal.AsBytes(model.Indices.AsSpan()));
        to.Write(model.DecalVertices);
        to.Write(model.Large is not null);
        if (model.Large is not null) Write(to, model.Large);
    }

    public static Model Read(string path)
    {
        using var from = new BinaryReader(File.OpenRead(path));
        if (from.ReadInt32() != Version) throw new InvalidDataException("it was baked by another version of the game");
        return Read(from, path);
    }

    private static Func<Model> ReadLater(string path, long position) => () =>
    {
        using var from = new BinaryReader(File.OpenRead(path));
        from.BaseStream.Position = position;
        return Read(from, path);
    };

    private static Model Read(BinaryReader from, string path) => new()
    {
        Name = from.ReadString(),
        Bones = ReadAll(
            from, () => new Bone(from.ReadString(), from.ReadInt32(), new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle()))),
        Slots = ReadAll(from, () => (from.ReadString(), from.ReadUInt32())),
        Vertices = ReadBlock<ModelVertex>(from),
        Indices = ReadBlock<uint>(from),
        DecalVertices = from.ReadInt32(),
        ReadLarge = from.ReadBoolean() ? ReadLater(path, from.BaseStream.Position) : null,
    };

    private static void Write(BinaryWriter to, Vector3 point)
    {
        to.Write(point.X);
        to.Write(point.Y);
        to.Write(point.Z);
    }

    private static void WriteAll<T>(BinaryWriter to, T[] all, Action<T> write)
    {
        to.Write(all.Length);
        foreach (var one in all) write(one);
    }

    private static T[] ReadAll<T>(BinaryReader from, Func<T> read)
    {
        var all = new T[from.ReadInt32()];
        for (var i = 0; i < all.Length; i++) all[i] = read();
        return all;
    }

    private static T[] ReadBlock<T>(BinaryReader from) where T : unmanaged
    {
        var all = new T[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(all.AsSpan()));
        return all;
    }
}
