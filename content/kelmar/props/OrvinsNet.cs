/*
 * Models a landing net as one sculpt: a handle that ends at the foot of an upright hoop, then five
 * cords running down and five across.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>What the wizard brings against a serpent: a very large landing net.</summary>
public static class OrvinsNet
{
    const float Middle = 2.5f, Hoop = 0.95f;

    static readonly Colour cane = 0x8A6038, cord = 0xF0E0BC;

    public static readonly Sculpt Model = new("orvins-net", cell: 0.02f, triangles: 1500, s =>
    {
        s.Limb("root", Up(-0.3f), Up(Middle - Hoop), 0.055f, 0.045f, cane).Hard();
        s.Ring("root", Up(Middle), Hoop, 0.05f, cane).Turned(90, 0, 0).Hard();
        for (var i = -2; i <= 2; i++)
        {
            // Both cords of a turn end on the hoop, because half is half the chord at the distance
            // aside: 0.95 for i = 0, about 0.66 for i = 2. A third step would lie 1.02 out, beyond
            // Hoop, and the root would be NaN.
            var (aside, half) = (i * 0.34f, MathF.Sqrt(Hoop * Hoop - i * i * 0.34f * 0.34f));
            // It hangs through behind the hoop.
            s.Strand("root", new(aside, Middle + half, 0), new(aside * 0.5f, Middle - 0.3f, -1.5f), new(aside, Middle - half, 0), 0.02f, 0.02f, cord).Hard();
            s.Strand("root", new(-half, Middle + aside, 0), new(0, Middle + aside * 0.6f - 0.3f, -1.5f), new(half, Middle + aside, 0), 0.02f, 0.02f, cord).Hard();
        }
    });
}
