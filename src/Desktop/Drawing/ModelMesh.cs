using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>A model in the renderer's memory, and those who show it in this frame.</summary>
public sealed class ModelMesh
{
    private readonly GL gl;
    private readonly uint shape, triangles;

    public unsafe ModelMesh(GL gl, Model model)
    {
        (this.gl, Model) = (gl, model);
        (Middle, Radius) = Ball(model);
        shape = gl.GenVertexArray();
        gl.BindVertexArray(shape);
        var outline = new OutlineShape(model);
        triangles = (uint)outline.Triangles.Length;
        Fill(BufferTargetARB.ArrayBuffer, Pack(outline));
        Fill(BufferTargetARB.ElementArrayBuffer, outline.Triangles);
        var size = (uint)sizeof(Corner);
        for (uint i = 0; i < 5; i++) gl.EnableVertexAttribArray(i);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 3, VertexAttribPointerType.Byte, true, size, (void*)12);
        gl.VertexAttribIPointer(2, 4, VertexAttribIType.UnsignedByte, size, (void*)16);
        gl.VertexAttribPointer(3, 3, VertexAttribPointerType.UnsignedByte, true, size, (void*)20);
        gl.VertexAttribPointer(4, 3, VertexAttribPointerType.Byte, true, size, (void*)24);
        gl.BindVertexArray(0);
    }

    public Model Model { get; }

    /// <summary>A ball around the model at rest, in its own space.</summary>
    public Vector3 Middle { get; }
    public float Radius { get; }

    public List<ModelView> Shown { get; } = [];

    /// <summary>Rows of data that one shown model takes: three for each bone, one for each colour.</summary>
    public int Rows => 3 * Math.Max(1, Model.Bones.Length) + Model.Slots.Length;

    public unsafe void Draw(int copies, bool asLine)
    {
        gl.BindVertexArray(shape);
        gl.DrawElementsInstanced(PrimitiveType.Triangles, asLine ? triangles : (uint)Model.Indices.Length, DrawElementsType.UnsignedInt, (void*)0, (uint)copies);
    }

    private void Fill<T>(BufferTargetARB target, ReadOnlySpan<T> content) where T : unmanaged
    {
        gl.BindBuffer(target, gl.GenBuffer());
        gl.BufferData(target, content, BufferUsageARB.StaticDraw);
    }

    private static (Vector3, float) Ball(Model model)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var corner in model.Vertices)
            (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        return model.Vertices.Length == 0 ? default : ((low + high) / 2, Vector3.Distance(low, high) / 2);
    }

    private static ReadOnlySpan<Corner> Pack(OutlineShape shape)
    {
        var corners = new Corner[shape.Corners.Length];
        for (var i = 0; i < corners.Length; i++) corners[i] = new Corner(shape.Corners[i], shape.Outwards[i]);
        return corners;
    }

    [StructLayout(LayoutKind.Sequential, Pack = 1)]
    private readonly struct Corner(in ModelVertex vertex, Vector3 outwards)
    {
        public readonly Vector3 Place = vertex.Position;
        public readonly Way Normal = new(vertex.Normal);
        public readonly byte Slot = vertex.Slot, Bone0 = vertex.Bone0, Bone1 = vertex.Bone1, Bone2 = vertex.Bone2;
        public readonly byte Weight0 = Share(vertex.Weight0), Weight1 = Share(vertex.Weight1), Weight2 = Share(vertex.Weight2), Gap = 0;
        public readonly Way Outwards = new(outwards);

        private static byte Share(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
    }

    /// <summary>A direction in four bytes.</summary>
    private readonly struct Way(Vector3 way)
    {
        public readonly sbyte X = Signed(way.X), Y = Signed(way.Y), Z = Signed(way.Z), Gap = 0;

        private static sbyte Signed(float value) => (sbyte)MathF.Round(Math.Clamp(value, -1, 1) * 127);
    }
}
