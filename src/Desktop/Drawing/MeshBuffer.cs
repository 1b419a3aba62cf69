using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Vertices and triangles on their way to the renderer: what one call draws.</summary>
internal sealed class MeshBuffer
{
    private readonly GL gl;
    private readonly uint vertexArray, vertexBuffer, indexBuffer;
    private uint drawn;

    public unsafe MeshBuffer(GL gl)
    {
        this.gl = gl;
        vertexArray = gl.GenVertexArray();
        vertexBuffer = gl.GenBuffer();
        indexBuffer = gl.GenBuffer();
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
        var size = (uint)sizeof(DrawnVertex);
        for (uint i = 0; i < 4; i++) gl.EnableVertexAttribArray(i);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 1, VertexAttribPointerType.Short, true, size, (void*)12);
        gl.VertexAttribPointer(2, 2, VertexAttribPointerType.Byte, true, size, (void*)14);
        gl.VertexAttribPointer(3, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)16);
        gl.BindVertexArray(0);
    }

    public GrowingList<DrawnVertex> Vertices { get; } = new(16384);

    public GrowingList<uint> Triangles { get; } = new(65536);

    /// <summary>Four vertices to fill: two on one side, each followed by the one across.</summary>
    public Span<DrawnVertex> TakeQuad()
    {
        var first = (uint)Vertices.Count;
        var pieces = Triangles.Take(6);
        (pieces[0], pieces[1], pieces[2]) = (first, first + 1, first + 2);
        (pieces[3], pieces[4], pieces[5]) = (first + 2, first + 1, first + 3);
        return Vertices.Take(4);
    }

    /// <summary>Half of all triangles look away: they are left out here, where that is cheap.</summary>
    /// <param name="first">The model's first vertex, already placed.</param>
    /// <param name="facing">Says afterwards which ones were taken, if there is room.</param>
    public void AddFacing(ReadOnlySpan<uint> indices, int first, Span<bool> facing)
    {
        var vertices = Vertices.All[first..];
        var triangles = MemoryMarshal.Cast<uint, Triangle>(indices);
        var target = MemoryMarshal.Cast<uint, Triangle>(Triangles.Take(indices.Length));
        var used = 0;
        for (var i = 0; i < triangles.Length; i++)
        {
            var (a, b, c) = triangles[i];
            ref readonly var at = ref vertices[a].Place;
            ref readonly var one = ref vertices[b].Place;
            ref readonly var two = ref vertices[c].Place;
            var seen = (one.X - at.X) * (two.Y - at.Y) > (one.Y - at.Y) * (two.X - at.X);
            if (facing.Length > 0) facing[i] = seen;
            target[used] = new Triangle(a + first, b + first, c + first);
            used += Unsafe.BitCast<bool, byte>(seen); // without a branch, which would be guessed wrong half the time
        }
        Triangles.Return(indices.Length - 3 * used);
    }

    public unsafe void Draw()
    {
        drawn = (uint)Triangles.Count;
        if (drawn == 0) return;
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, Vertices.All, BufferUsageARB.StreamDraw);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, Triangles.All, BufferUsageARB.StreamDraw);
        gl.DrawElements(PrimitiveType.Triangles, drawn, DrawElementsType.UnsignedInt, (void*)0);
        Vertices.Clear();
        Triangles.Clear();
    }

    /// <summary>The same triangles once more.</summary>
    public unsafe void DrawAgain()
    {
        gl.BindVertexArray(vertexArray);
        gl.DrawElements(PrimitiveType.Triangles, drawn, DrawElementsType.UnsignedInt, (void*)0);
    }

    private readonly record struct Triangle(int A, int B, int C);
}
