/*
 * Squeezes the floats of a point into the small numbers of a vertex; the first hold's weight isn't
 * read, since its byte is what the other three leave of 255.
 */
using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Packs what is known of a point into a vertex.</summary>
static class Vertices
{
    public static Vertex Make(Vector3 place, Vector3 normal, Look look, Hold hold)
    {
        var vertex = new Vertex { Position = place };
        (vertex.NormalX, vertex.NormalY, vertex.NormalZ) = (Signed(normal.X), Signed(normal.Y), Signed(normal.Z));
        (vertex.Red, vertex.Green, vertex.Blue) = (Byte(look.Colour.X), Byte(look.Colour.Y), Byte(look.Colour.Z));
        (vertex.Shine, vertex.Glow) = (Byte(look.Shine), Byte(look.Glow));
        (vertex.Bone0, vertex.Bone1, vertex.Bone2, vertex.Bone3) = ((byte)hold[0].Bone, (byte)hold[1].Bone, (byte)hold[2].Bone, (byte)hold[3].Bone);
        (vertex.Weight1, vertex.Weight2, vertex.Weight3) = (Byte(hold[1].Weight), Byte(hold[2].Weight), Byte(hold[3].Weight));
        // Whatever the rounding did, they make one.
        vertex.Weight0 = (byte)(255 - vertex.Weight1 - vertex.Weight2 - vertex.Weight3);
        return vertex;
    }

    /// <summary>
    /// Needs -1 to 1, as in a unit normal, since nothing is clamped here: -1 becomes -127 and 1
    /// becomes 127.
    /// </summary>
    static sbyte Signed(float value) => (sbyte)MathF.Round(value * 127);
    /// <summary>
    /// The half added before the cut rounds to the nearest: 0.5 gives 128, not 127.
    /// </summary>
    static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
