using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>A corner of a flat thing: where it is in the world and in its picture, its colour, and two values for its shader.</summary>
struct Corner(Vector3 position, Vector2 at, uint colour, uint shape = 0)
{
    public Vector3 Position = position;
    public Vector2 At = at;
    public uint Colour = colour;
    public uint Shape = shape;

    /// <summary>A colour multiplied by its alpha, as the blending wants it. Light that glows adds to what is behind it.</summary>
    public static uint Mix(Vector4 colour, float glow = 0)
    {
        colour = Vector4.Clamp(colour, Vector4.Zero, Vector4.One);
        var mixed = new Vector4(colour.X, colour.Y, colour.Z, 1 - glow) * (colour.W * 255) + new Vector4(0.5f);
        return (uint)mixed.X | (uint)mixed.Y << 8 | (uint)mixed.Z << 16 | (uint)mixed.W << 24;
    }

    /// <summary>Two values from 0 to 1 for the shader.</summary>
    public static uint Values(float x, float y) => (uint)(Math.Clamp(x, 0, 1) * 65535) | (uint)(Math.Clamp(y, 0, 1) * 65535) << 16;

    public static Corner Lerp(in Corner a, in Corner b, float share) => new(
        Vector3.Lerp(a.Position, b.Position, share), Vector2.Lerp(a.At, b.At, share), Lerp(a.Colour, b.Colour, share), a.Shape);

    static uint Lerp(uint a, uint b, float share)
    {
        if (a == b) return a;
        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
            mixed |= (uint)float.Lerp(a >> shift & 255, b >> shift & 255, share) << shift;
        return mixed;
    }

    /// <summary>Tells the graphics card what the bytes mean.</summary>
    public static void Describe()
    {
        const int Byte = 0x1401, Short = 0x1403, Float = 0x1406;
        var at = 0;
        void Next(uint place, int parts, int type, int bytes)
        {
            Rlgl.SetVertexAttribute(place, parts, type, type != Float, Unsafe.SizeOf<Corner>(), at);
            Rlgl.EnableVertexAttribute(place);
            at += bytes;
        }
        Next(0, 3, Float, 12);
        Next(1, 2, Float, 8);
        Next(2, 4, Byte, 4);
        Next(3, 2, Short, 4);
    }
}
