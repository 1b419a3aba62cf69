using System.Runtime.InteropServices;

namespace LadleLane.Engine;

public static partial class ModelFile
{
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
        WriteAll(to, model.Drawings, drawing => Write(to, drawing));
        WriteForm(to, model.Small);
        WriteForm(to, model.Large);
    }

    /// <summary>With its length before it, so that a reader can pass it over.</summary>
    private static void WriteForm(BinaryWriter to, Model? form)
    {
        using var bytes = new MemoryStream();
        if (form is not null) Write(new BinaryWriter(bytes), form);
        to.Write((int)bytes.Length);
        to.Write(bytes.ToArray());
    }

    private static void Write(BinaryWriter to, Drawing drawing)
    {
        to.Write(drawing.First);
        to.Write(drawing.Count);
        to.Write(drawing.Slot);
        to.Write(drawing.Ground.Length);
        to.Write(drawing.Ground);
        to.Write(drawing.Bone);
        Write(to, drawing.Outwards);
        to.Write(drawing.Height);
        to.Write(drawing.Layer);
    }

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
}
