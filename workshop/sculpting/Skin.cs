using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Gives the points of a mesh their looks from the clay, hangs them on the bones and lets the limbs down.</summary>
sealed class Skin(Clay clay, Rest rest, float cell)
{
    public Look Look(Lump lump, Vector3 point, Vector3 normal)
    {
        var look = lump.Look(point, normal);
        return look with { Colour = look.Colour * Shade(point, normal) };
    }

    public Vertex Vertex(Vector3 point, Vector3 normal, Look look, Hold hold)
    {
        var way = rest.Way(hold);
        normal = Vector3.Normalize(Vector3.TransformNormal(normal, way));
        var vertex = new Vertex
        {
            Position = Vector3.Transform(point, way),
            NormalX = Signed(normal.X), NormalY = Signed(normal.Y), NormalZ = Signed(normal.Z),
            Red = Byte(look.Colour.X), Green = Byte(look.Colour.Y), Blue = Byte(look.Colour.Z), Shine = Byte(look.Shine), Glow = Byte(look.Glow),
            Bone0 = (byte)hold[0].Bone, Bone1 = (byte)hold[1].Bone, Bone2 = (byte)hold[2].Bone, Bone3 = (byte)hold[3].Bone,
            Weight1 = Byte(hold[1].Weight), Weight2 = Byte(hold[2].Weight), Weight3 = Byte(hold[3].Weight),
        };
        vertex.Weight0 = (byte)(255 - vertex.Weight1 - vertex.Weight2 - vertex.Weight3);
        return vertex;
    }

    /// <summary>Corners are darker: the clay is nearer there than the way one has gone from it.</summary>
    public float Shade(Vector3 point, Vector3 normal)
    {
        var light = 1f;
        for (var i = 1; i <= 4; i++)
        {
            var way = 3 * cell * i;
            light -= MathF.Max(0, 1 - clay.Distance(point + normal * way) / way) * 0.1f;
        }
        return Math.Clamp(light, 0.35f, 1);
    }

    internal static sbyte Signed(float value) => (sbyte)MathF.Round(value * 127);
    internal static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
