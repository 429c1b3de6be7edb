using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>The roof of a cave: a dome over a room, whose edge is buried in the cliffs around it.</summary>
/// <param name="Eaves">Metres above the middle of the floor at its edge, and <paramref name="Crown"/> in its middle.</param>
/// <param name="Colour">Of its underside, at x and z.</param>
public sealed record Vault(string Name, Disc Over, float Eaves, float Crown, Func<float, float, Colour> Colour, Material Material)
{
    const float Thickness = 3.5f;

    internal Land Ceiling() => Sheet(Name, 0, Colour, isCeiling: true);

    internal Land Top(Colour cover) => Sheet(Name + "-top", Thickness, (_, _) => cover, isCeiling: false);

    Land Sheet(string name, float above, Func<float, float, Colour> colour, bool isCeiling)
    {
        var (floor, side) = (Over.Middle.OnGround(above).Y, MathF.Ceiling(Over.Radius / 3) * 3);
        return new(name, size: 2 * side, tile: side, step: 1.5f, Height, colour)
        {
            Middle = Over.Middle.Point,
            Reaches = (x, z) => Over.Away(x, z) < 0,
            IsCeiling = isCeiling,
            // Deeper, a roof would hang into the room below it.
            Hem = isCeiling ? null : Thickness - 1,
        };

        float Height(float x, float z)
        {
            var outwards = 1 + Over.Away(x, z) / Over.Radius;
            return floor + float.Lerp(Crown, Eaves, outwards * outwards) + 0.9f * Wave(x * 0.35f, z * 0.4f);
        }
    }
}
