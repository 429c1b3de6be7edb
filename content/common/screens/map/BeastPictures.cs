/*
 * Sculpts the portraits of three beasts and of a ring out of simple solids, with a describing
 * function for each that is handed to Beast. Smaller z is nearer the viewer, so faces, teeth and
 * pupils have negative z. Parts inside BothSides multiply x by side to be mirrored, while those
 * outside it occur once, such as the ring on a horn. Beast gives the portraits their common size
 * and puts them on the sheet that the doors use too.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The three great beasts as they look out of their doors, none of whom has slept for a year. Seen from the front.</summary>
public static class BeastPictures
{
    /// <summary>
    /// The lower-case ring is the gold of the rings; the portrait is Ring. These colours stand
    /// above the portraits because static fields are set in the order of the text.
    /// </summary>
    static readonly Colour ivory = 0xEFE6CF, pupil = 0x14101C, ring = 0xE0A030;

    public static readonly Portrait Frisel = Beast("frisel-bust", static s =>
    {
        Colour fur = 0xD4DAE4, skin = 0x4C6482, ice = 0x6FC8E8;
        s.Ball("root", new(0, -0.45f, 0.4f), 0.62f, fur).Squashed(1.25f, 0.8f, 0.7f).Soft(0.1f);
        s.Ball("root", new(0, 0.04f, 0), 0.5f, fur).Soft(0.08f);
        s.Ball("root", new(0, -0.08f, -0.24f), 0.36f, skin).Squashed(1.05f, 1, 0.85f).Soft(0.02f);
        s.Ball("root", new(0, -0.27f, -0.36f), 0.24f, skin).Squashed(1.3f, 0.75f, 1).Soft(0.05f);
        s.Ball("root", new(0, -0.1f, -0.56f), 0.07f, 0x232C3A).Squashed(1.5f, 0.8f, 1).Hard();
        s.Limb("root", new(-0.18f, -0.3f, -0.55f), new(0.18f, -0.3f, -0.55f), 0.045f, 0.045f, 0x2A1A26).Hard();
        // Five tufts below the chin and five on the crown. The square of i shortens the outer
        // ones: below, the middle tip reaches y = -0.78 and the outermost -0.78 + 4 * 0.04 =
        // -0.62.
        for (var i = -2; i <= 2; i++)
        {
            s.Limb("root", new(i * 0.13f, -0.42f, -0.2f), new(i * 0.15f, -0.78f + i * i * 0.04f, -0.24f), 0.13f, 0.02f, fur).Soft(0.02f);
            s.Limb("root", new(i * 0.1f, 0.42f, -0.1f), new(i * 0.14f, 0.68f - i * i * 0.025f, -0.1f), 0.1f, 0.015f, fur).Soft(0.03f);
        }
        s.BothSides((_, side) =>
        {
            s.Ball("root", new(0.58f * side, -0.48f, 0.2f), 0.34f, fur).Soft(0.06f);
            s.Strand("root", new(0.36f * side, 0.3f, 0), new(0.92f * side, 0.3f, 0), new(0.72f * side, 0.9f, 0), 0.15f, 0.02f, ice).Hard().Shining();
            s.Limb("root", new(0.19f * side, -0.33f, -0.57f), new(0.23f * side, -0.13f, -0.62f), 0.05f, 0.012f, ivory).Hard();
            s.Limb("root", new(0.05f * side, 0.11f, -0.54f), new(0.32f * side, 0.21f, -0.42f), 0.055f, 0.075f, fur).Hard();
            Eye(s, new(0.16f * side, 0.04f, -0.49f), 0.075f);
        });
        // Outside BothSides, so only the horn at positive x wears a ring. Its place and tilt
        // follow the bend of that horn; if the strand above changes, move the ring with it.
        s.Ring("root", new(0.68f, 0.46f, 0), 0.115f, 0.04f, ring).Turned(0, 0, -35).Hard().Shining();
    });

    public static readonly Portrait Kelmar = Beast("kelmar-bust", static s =>
    {
        Colour scales = 0x1E8A84, belly = 0xC8D090, frill = 0xE0604C;
        // Neck, frill, skull and snout meet at this point, so moving it bends them together. The
        // eye, brow, jaw, teeth and horn have places of their own and would have to be moved by
        // hand.
        var head = new Vector3(0.02f, 0.3f, -0.1f);
        s.Strand("root", new(0.05f, -0.66f, 0), new(0.6f, -0.2f, 0), head, 0.27f, 0.2f, scales).Soft(0.04f).Shining(0.5f);
        s.Strand("root", new(-0.05f, -0.66f, -0.13f), new(0.42f, -0.2f, -0.14f), new(0, 0.12f, -0.16f), 0.19f, 0.1f, belly).Hard();
        s.Strand("root", new(-0.8f, -0.8f, 0.2f), new(-0.58f, -0.15f, 0.2f), new(-0.3f, -0.8f, 0.2f), 0.13f, 0.16f, scales).Hard().Shining(0.5f);
        for (var i = 0; i < 6; i++)
        {
            // A fan behind the head, which looks towards negative x. The angle is measured from
            // straight up and runs from -0.3 to 5 * 0.42 - 0.3 = 1.8, about -17 to 103 degrees.
            var way = new Vector3(MathF.Sin(i * 0.42f - 0.3f), MathF.Cos(i * 0.42f - 0.3f), 0.3f);
            s.Limb("root", head, head + way * 0.48f, 0.1f, 0.13f, frill).Squashed(1, 1, 0.5f).Hard();
            // The spines reach past the frill, 0.68 against 0.48, and their tips are drawn 0.14
            // forward so that they show in front of it.
            s.Limb("root", head, head + way * 0.68f - new Vector3(0, 0, 0.14f), 0.05f, 0.02f, 0xF0B060).Hard();
        }
        s.Ball("root", head, 0.29f, scales).Soft(0.04f).Shining(0.5f);
        s.Limb("root", head, new(-0.62f, 0.2f, -0.2f), 0.24f, 0.13f, scales).Soft(0.04f).Shining(0.5f);
        s.Limb("root", new(-0.02f, 0.08f, -0.14f), new(-0.52f, -0.14f, -0.2f), 0.14f, 0.065f, belly).Hard();
        s.Ball("root", new(-0.62f, 0.27f, -0.3f), 0.028f, pupil).Hard();
        for (var i = 0; i < 3; i++)
            s.Limb("root", new(-0.6f + i * 0.14f, 0.12f, -0.28f), new(-0.6f + i * 0.14f, -0.02f, -0.3f), 0.04f, 0.008f, ivory).Hard();
        Eye(s, new(-0.12f, 0.38f, -0.33f), 0.09f);
        s.Limb("root", new(-0.26f, 0.42f, -0.36f), new(0.02f, 0.49f, -0.35f), 0.04f, 0.055f, 0x14605E).Hard();
        // What he has found sits on his horn.
        s.Strand("root", new(0.02f, 0.5f, -0.3f), new(0.1f, 0.82f, -0.36f), new(0.36f, 0.86f, -0.36f), 0.07f, 0.015f, 0xF0B060).Hard().Shining();
        s.Ring("root", new(0.09f, 0.68f, -0.35f), 0.125f, 0.04f, ring).Turned(14, 0, -24).Hard().Shining();
        // Seven balls along the lower edge, by turns 0.14 and 0.17 in radius. i & 1 is 1 for
        // negative odd numbers too, where i % 2 would give -1 and shrink the balls on the left.
        for (var i = -3; i <= 3; i++) s.Ball("root", new(i * 0.24f, -0.84f, -0.25f), 0.14f + (i & 1) * 0.03f, 0xC8E8F0).Soft(0.05f);
    });

    public static readonly Portrait Skae = Beast("skae-bust", static s =>
    {
        Colour plumage = 0x9A2834, wine = 0x6A1C30, flame = 0xF0701C, blaze = 0xFFC040;
        s.BothSides((_, side) =>
        {
            var shoulder = new Vector3(0.2f * side, -0.25f, 0.15f);
            for (var i = 0; i < 6; i++)
            {
                // The feathers fan out from about 31 degrees off the vertical to 109, and shorten
                // from 1.22 to 1.22 - 5 * 0.11 = 0.67. The growing z sets each one further back
                // than the last.
                var way = new Vector3(MathF.Sin(0.55f + i * 0.27f) * side, MathF.Cos(0.55f + i * 0.27f), 0.05f * i) * (1.22f - i * 0.11f);
                s.Strand("root", shoulder, shoulder + way * new Vector3(1, 0.35f, 1), shoulder + way, 0.15f, 0.05f, i % 2 == 0 ? plumage : wine).Squashed(1, 1, 0.5f).Hard();
                // Two balls colour the feather's tip instead of adding to its shape. The smaller,
                // brighter one comes second so that it lies on top of the flame.
                s.Ball("root", shoulder + way, 0.34f, flame).Painting().Soft(0.12f).Glowing(0.2f);
                s.Ball("root", shoulder + way * 1.04f, 0.18f, blaze).Painting().Soft(0.1f).Glowing(0.4f);
                s.Limb("root", shoulder, shoulder + way * 0.5f - new Vector3(0, 0.06f, 0.08f), 0.14f, 0.08f, plumage).Hard();
            }
            Eye(s, new(0.125f * side, 0.27f, -0.35f), 0.07f);
            s.Limb("root", new(0.03f * side, 0.3f, -0.42f), new(0.27f * side, 0.42f, -0.28f), 0.035f, 0.025f, 0x3A1428).Hard();
        });
        s.Ball("root", new(0, -0.4f, 0), 0.36f, plumage).Squashed(1, 1.3f, 0.9f).Soft(0.08f);
        s.Ball("root", new(0, 0.22f, -0.12f), 0.28f, plumage).Soft(0.1f);
        s.Strand("root", new(0, 0.17f, -0.36f), new(0, 0.16f, -0.6f), new(0, -0.12f, -0.56f), 0.11f, 0.012f, 0xE8B040).Hard().Shining();
        for (var i = -1; i <= 1; i++)
        {
            // The middle plume is the tallest, 0.92 against 0.80. The added 0.04 shifts the tips
            // to one side, so the crest is not quite even.
            s.Strand("root", new(i * 0.08f, 0.42f, -0.1f), new(i * 0.1f, 0.68f, -0.1f),
                new(i * 0.28f + 0.04f, 0.92f - i * i * 0.12f, -0.1f), 0.1f, 0.012f, blaze)
                .Hard().Glowing(0.3f);
            s.Limb("root", new(i * 0.13f, -0.28f, -0.26f), new(i * 0.12f, -0.66f + i * i * 0.1f, -0.32f), 0.1f, 0.02f, flame).Hard().Glowing(0.1f);
        }
        // Left unturned, a ring lies flat, so this one goes round the neck as a collar.
        s.Ring("root", new(0, -0.1f, -0.04f), 0.27f, 0.045f, ring).Hard().Shining();
    });

    /// <summary>What each of them has found, and what Jory brings home.</summary>
    public static readonly Portrait Ring = Beast("wyrm-ring", static s =>
    {
        // Tipped by 62 degrees to show its opening. The upper rim then lies at about 0.64 * sin
        // 62° = 0.57, which is where the gem is set; change radius or angle and the gem must move.
        s.Ring("root", default, 0.64f, 0.15f, ring).Turned(62, 0, 0).Hard().Shining(0.9f);
        s.Gem("root", new(0, 0.58f, -0.45f), 0.34f, 0x3A5CE0).Hard().Shining(0.9f).Glowing(0.2f);
    });

    static void Eye(Sculptor s, Vector3 at, float radius)
    {
        // Three balls that scale with radius. The dark one sits 0.6 radii lower and a little
        // behind, so it shows as a shadow under the eye.
        s.Ball("root", at + new Vector3(0, -0.6f, 0.25f) * radius, radius * 1.1f, 0x3A2A50).Hard();
        s.Ball("root", at, radius, 0xFFC928).Hard().Glowing(0.4f);
        // The pupil has to stand out of the eyeball to be seen: 0.75 + 0.45 = 1.2 radii forward,
        // so 0.09 for an eye of 0.075.
        s.Ball("root", at - new Vector3(0, 0, 0.75f * radius), radius * 0.45f, pupil).Hard();
    }

    /// <summary>
    /// The sheet comes from DoorPictures, so the first use of a beast also sets up the static
    /// fields of that class.
    /// </summary>
    static Portrait Beast(string name, Action<Sculptor> describe) => new(name, describe)
    {
        IsFlat = true, Height = 2.1f, Pixels = (384, 384), ShownAt = 150, Sheet = DoorPictures.Sheet,
    };
}
