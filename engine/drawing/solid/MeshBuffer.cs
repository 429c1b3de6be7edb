using Raylib_cs;

namespace Engine;

/// <summary>One level of a model on the graphics card.</summary>
sealed unsafe class MeshBuffer
{
    const int SignedByte = 0x1400, UnsignedByte = 0x1401, Float = 0x1406;

    readonly uint array, vertices, indices;
    readonly int count;

    public MeshBuffer(ModelLevel level)
    {
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* first = level.Vertices)
            vertices = Rlgl.LoadVertexBuffer(first, level.Vertices.Length * sizeof(Vertex), false);
        var at = 0;
        Describe(0, 3, Float, false, ref at);
        Describe(1, 3, SignedByte, true, ref at);
        Describe(2, 1, UnsignedByte, true, ref at);
        Describe(3, 4, UnsignedByte, true, ref at);
        Describe(4, 4, UnsignedByte, false, ref at);
        Describe(5, 4, UnsignedByte, true, ref at);
        fixed (ushort* first = level.Indices)
            indices = Rlgl.LoadVertexBufferElement(first, level.Indices.Length * sizeof(ushort), false);
        count = level.Indices.Length;
        Rlgl.DisableVertexArray();
    }

    static void Describe(uint place, int parts, int type, bool normalised, ref int at)
    {
        Rlgl.SetVertexAttribute(place, parts, type, normalised, sizeof(Vertex), at);
        Rlgl.EnableVertexAttribute(place);
        at += parts * (type == Float ? 4 : 1);
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(0, count, null);
    }

    public void Unload()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
    }
}
