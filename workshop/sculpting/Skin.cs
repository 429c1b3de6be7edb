using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>What a vertex has besides its place: normal, colour, shade, and the bones that it hangs on. All of it comes from the clay.</summary>
sealed class Skin(Sculptor sculptor, float cell)
{
    readonly Field all = new([.. sculptor.Clay]);
    readonly Shape[] soft = [.. sculptor.Clay.Where(s => !s.IsCarved && !s.IsHard)];
    readonly Rest rest = new(sculptor);

    public Vertex Vertex(Lump lump, Vector3 at, Vector3 normal)
    {
        var nearest = lump.Clay.Shapes.Where(s => !s.IsCarved).MinBy(s => s.Distance(at))!;
        var (colour, shine, glow) = lump.IsHard ? ((Vector4)nearest.Colour, nearest.Shine, nearest.Glow) : Blend(lump, at);
        foreach (var paint in lump.Paint)
        {
            var share = Math.Clamp(0.5f - paint.Distance(at) / paint.Blend, 0, 1) * Math.Clamp((normal.Y - paint.PaintsAbove) * 4 + 0.5f, 0, 1);
            colour = Vector4.Lerp(colour, paint.Colour, share);
            (shine, glow) = (float.Lerp(shine, paint.Shine, share), float.Lerp(glow, paint.Glow, share));
        }
        colour *= Shade(at, normal);
        Span<(int Bone, float Weight)> hangs = stackalloc (int, float)[4];
        if (nearest.IsHard) hangs[0] = (nearest.Bone, 1);
        else Hang(at, nearest.Bone, hangs);
        var way = rest.Way(hangs);
        normal = Vector3.Normalize(Vector3.TransformNormal(normal, way));
        var place = Vector3.Transform(at, way);
        var vertex = new Vertex
        {
            Position = place,
            NormalX = Signed(normal.X), NormalY = Signed(normal.Y), NormalZ = Signed(normal.Z),
            Red = Byte(colour.X), Green = Byte(colour.Y), Blue = Byte(colour.Z),
            Shine = Byte(shine), Glow = Byte(glow),
            Bone0 = (byte)hangs[0].Bone, Bone1 = (byte)hangs[1].Bone, Bone2 = (byte)hangs[2].Bone, Bone3 = (byte)hangs[3].Bone,
            Weight1 = Byte(hangs[1].Weight), Weight2 = Byte(hangs[2].Weight), Weight3 = Byte(hangs[3].Weight),
        };
        vertex.Weight0 = (byte)(255 - vertex.Weight1 - vertex.Weight2 - vertex.Weight3);
        return vertex;
    }

    (Vector4 Colour, float Shine, float Glow) Blend(Lump lump, Vector3 at)
    {
        var (colour, shine, glow, total) = (Vector4.Zero, 0f, 0f, 0f);
        foreach (var shape in lump.Clay.Shapes)
        {
            if (shape.IsCarved) continue;
            var weight = MathF.Exp(-MathF.Max(0, shape.Distance(at)) * 1.1f / lump.Cell);
            colour += (Vector4)shape.Colour * weight;
            shine += shape.Shine * weight;
            glow += shape.Glow * weight;
            total += weight;
        }
        return (colour / total, shine / total, glow / total);
    }

    /// <summary>Corners are darker: the clay is nearer there than the way one has gone from it.</summary>
    float Shade(Vector3 at, Vector3 normal)
    {
        var light = 1f;
        for (var i = 1; i <= 4; i++)
        {
            var way = 3 * cell * i;
            light -= MathF.Max(0, 1 - all.Distance(at + normal * way) / way) * 0.1f;
        }
        return Math.Clamp(light, 0.35f, 1);
    }

    /// <summary>A soft point hangs on the bone of its nearest shape, on that bone's parent and on its children.</summary>
    void Hang(Vector3 at, int nearest, Span<(int Bone, float Weight)> hangs)
    {
        var bones = sculptor.Bones;
        Span<float> weights = stackalloc float[bones.Count];
        foreach (var shape in soft)
        {
            var bone = shape.Bone;
            if (bone != nearest && bone != bones[nearest].Parent && bones[bone].Parent != nearest) continue;
            weights[bone] = MathF.Max(weights[bone], MathF.Exp(-26 * MathF.Max(0, shape.Distance(at))));
        }
        var total = 0f;
        for (var i = 0; i < hangs.Length; i++)
        {
            var heaviest = 0;
            for (var bone = 1; bone < weights.Length; bone++) if (weights[bone] > weights[heaviest]) heaviest = bone;
            hangs[i] = (heaviest, weights[heaviest]);
            total += weights[heaviest];
            weights[heaviest] = 0;
        }
        foreach (ref var hang in hangs) hang.Weight /= total;
    }

    static sbyte Signed(float value) => (sbyte)MathF.Round(value * 127);
    static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
