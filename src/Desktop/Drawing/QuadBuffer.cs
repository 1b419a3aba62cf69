using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <param name="Spot">Where on the quad or in the picture this vertex is.</param>
/// <param name="Colour">Red first, alpha last.</param>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly record struct QuadVertex(Vector3 Place, Vector2 Spot, Vector2 Size, uint Colour);

/// <summary>Quads that are made anew in every frame.</summary>
internal sealed class QuadBuffer
{
    private const int Most = 4096;

    private readonly GL gl;
    private readonly uint vertexArray, vertexBuffer;
    private readonly QuadVertex[] waiting = new QuadVertex[Most * 4];
    private int used;

    public unsafe QuadBuffer(GL gl)
    {
        this.gl = gl;
        vertexArray = gl.GenVertexArray();
        vertexBuffer = gl.GenBuffer();
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        var size = (uint)sizeof(QuadVertex);
        for (uint i = 0; i < 4; i++) gl.EnableVertexAttribArray(i);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, size, (void*)12);
        gl.VertexAttribPointer(2, 2, VertexAttribPointerType.Float, false, size, (void*)20);
        gl.VertexAttribPointer(3, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)28);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, Triangles(), BufferUsageARB.StaticDraw);
        gl.BindVertexArray(0);
    }

    public bool IsEmpty => used == 0;

    /// <param name="right">From the middle to the right edge, and likewise upwards.</param>
    /// <param name="part">The part of the picture: left, bottom, right, top.</param>
    public void Add(Vector3 middle, Vector3 right, Vector3 up, Vector4 part, Vector2 size, uint colour)
    {
        if (used == waiting.Length) return;
        waiting[used++] = new QuadVertex(middle - right - up, new Vector2(part.X, part.Y), size, colour);
        waiting[used++] = new QuadVertex(middle + right - up, new Vector2(part.Z, part.Y), size, colour);
        waiting[used++] = new QuadVertex(middle + right + up, new Vector2(part.Z, part.W), size, colour);
        waiting[used++] = new QuadVertex(middle - right + up, new Vector2(part.X, part.W), size, colour);
    }

    public unsafe void Draw()
    {
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferData<QuadVertex>(BufferTargetARB.ArrayBuffer, waiting.AsSpan(0, used), BufferUsageARB.StreamDraw);
        gl.DrawElements(PrimitiveType.Triangles, (uint)(used / 4 * 6), DrawElementsType.UnsignedShort, (void*)0);
        used = 0;
    }

    private static ushort[] Triangles()
    {
        var all = new ushort[Most * 6];
        for (var i = 0; i < Most; i++)
            for (var j = 0; j < 6; j++) all[i * 6 + j] = (ushort)(i * 4 + (j < 3 ? j : (j - 1) % 4));
        return all;
    }
}
