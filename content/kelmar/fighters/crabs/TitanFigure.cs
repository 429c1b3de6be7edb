/*
 * Shapes the Titan Crab and the wreck on his back. Crab is a CrabFigure with its own colours and
 * sizes, and its Wears hands the sculptor to Reef, which lays stone and moss on the shell and then
 * calls the helpers for corals, claws and starfish. What they add hangs on "hips" or on a hand,
 * and so moves with the body. Keel is a sculpt of its own with its own root, because KeelBearer
 * has to take it off him and leave it behind.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>A reef that has legs, and has not been told so. Whatever lives on it has the best view of the sea.</summary>
static class TitanFigure
{
    /// <summary>
    /// These must stand above Crab: static fields are filled from top to bottom, and Crab reads
    /// several of them at once.
    /// </summary>
    static readonly Colour rock = 0x84705E, dark = 0x5C4C44, moss = 0x6FA85C, sand = 0xD9C29A, barnacle = 0xEFE6D2,
        pink = 0xFF5C94, coral = 0xFF7A48, yellow = 0xF7CF5A, lilac = 0xB58CF0, sponge = 0x4FC4C0;

    /// <summary>
    /// Reef here is the method below, not the component of the same name.
    /// </summary>
    public static readonly CrabFigure Crab = new()
    {
        Shell = rock, Legs = dark, Belly = 0xF0C9B4, Claws = 0xA08A74, Tips = barnacle, Spots = moss, Eyes = 0x9CFF7A, RightClaw = 1.2f, LeftClaw = 1.2f, Stalks = 0.7f, Girth = 1.45f,
        Wears = Reef, Moss = moss,
    };

    /// <summary>What was Tobric's boat: the keel, its stem, and the ribs that still hold on to it.</summary>
    public static readonly Sculpt Keel = new("tobrics-keel", cell: 0.02f, triangles: 900, s =>
    {
        Colour wood = 0xB98A5A, wet = 0x7C5638, paint = 0x3E9CB0;
        s.Strand("root", new(0, 0.02f, -0.62f), new(0, -0.04f, 0), new(0, 0.04f, 0.5f), 0.05f, 0.05f, wood).Squashed(0.8f, 1, 1).Hard();
        // The stem starts at 0.48, a little before the keel ends at 0.5, so that the two grow
        // together without a gap.
        s.Strand("root", new(0, 0.04f, 0.48f), new(0, 0.08f, 0.78f), new(0, 0.5f, 0.86f), 0.055f, 0.04f, wood).Squashed(0.8f, 1, 1).Hard();
        s.Ball("root", new(0, 0.54f, 0.87f), 0.065f, paint).Hard();
        for (var i = 0; i < 5; i++)
        {
            var z = -0.5f + 0.22f * i;
            s.BothSides((_, x) =>
            {
                // One has been lost.
                if (i == 1 && x > 0) return;
                // The ribs are highest amidships: 0.42 for the middle one, 0.37 beside it, 0.32 at
                // the ends. The fourth on the side of negative x is broken off at 0.37 - 0.17 =
                // 0.2.
                var high = 0.42f - 0.05f * MathF.Abs(i - 2) - (i == 3 && x < 0 ? 0.17f : 0);
                s.Strand("root", new(0, 0.02f, z), new(x * 0.36f, 0.02f, z), new(x * 0.34f, high, z), 0.03f, 0.022f, i % 2 == 0 ? wood : wet).Hard();
            });
        }
        // Both planks are on the side of negative x, where no rib is missing. The upper one keeps
        // to the part before the broken rib, which would not reach up to it.
        s.Box("root", new(-0.335f, 0.2f, -0.08f), new(0.016f, 0.055f, 0.42f), 0.01f, paint).Turned(0, 0, 6).Hard();
        s.Box("root", new(-0.33f, 0.32f, -0.24f), new(0.016f, 0.05f, 0.24f), 0.01f, wood).Turned(3, 0, 3).Hard();
    });

    static void Reef(Sculptor s)
    {
        // Layers of stone, from wide to small, with sand in the hollows.
        s.Ball("hips", new(0.14f, 0.98f, -0.1f), 0.3f, rock).Squashed(1.35f, 0.5f, 1.1f).Turned(0, 20, -6).Soft(0.03f);
        s.Ball("hips", new(-0.28f, 0.95f, -0.04f), 0.24f, dark).Squashed(1, 0.7f, 1.2f).Turned(0, -15, 8).Soft(0.03f);
        s.Ball("hips", new(0.4f, 0.9f, 0.08f), 0.16f, dark).Squashed(1, 0.9f, 1).Soft(0.03f);
        // With a radius of 3 this ball takes in the whole crab, so it is OnTop that decides where
        // moss grows, not the ball. It has to be paint: as stone it would swallow him.
        s.Ball("hips", new(0, 1.1f, 0), 3, moss).Painting().Soft(0.03f).OnTop(0.86f);
        s.Ball("hips", new(-0.1f, 1.05f, 0.26f), 0.15f, sand).Painting().Soft(0.05f);
        Corals(s);
        // The wrist is given for one side, and x, 1 or -1, mirrors it for the other.
        s.BothSides((side, x) => OnTheClaw(s, "hand" + side, CrabLimbs.Wrist * new Vector3(x, 1, 1), x));
        Starfish(s);
        s.Detail(0.012f, () =>
        {
            foreach (var (x, y, z, size) in ((float, float, float, float)[])
            [
                (0.5f, 0.82f, 0.2f, 0.05f), (0.56f, 0.78f, 0.1f, 0.04f), (0.2f, 0.86f, 0.36f, 0.04f),
                (-0.52f, 0.84f, 0.18f, 0.055f), (-0.56f, 0.75f, 0.06f, 0.04f), (-0.24f, 0.87f, 0.34f, 0.045f),
            ])
            {
                // The foot is sunk by 0.02, so that none floats over the shell. Multiplying x and
                // z leans each barnacle outwards on its own side: 0.5 goes to 0.535, and -0.52 to
                // -0.556.
                s.Limb("hips", new(x, y - 0.02f, z), new(x * 1.07f, y + 0.05f, z * 1.1f), size, size * 0.6f, barnacle).Hard();
                s.Ball("hips", new(x * 1.09f, y + 0.075f, z * 1.12f), size * 0.5f, dark).Painting().Soft(0.008f);
            }
        });
    }

    // What doesn't mind being swung about.
    static void OnTheClaw(Sculptor s, string hand, Vector3 wrist, float x) => s.Detail(0.014f, () =>
    {
        foreach (var (up, ahead, size) in ((float, float, float)[])[(0.12f, 0.22f, 0.05f), (0.02f, 0.16f, 0.038f), (0.16f, 0.36f, 0.04f), (-0.1f, 0.5f, 0.036f), (0.05f, 0.3f, 0.03f)])
        {
            // Multiplied by x, 0.14 points away from the body on either claw, so that the
            // barnacles sit on the outer face.
            var skin = wrist + new Vector3(x * 0.14f, up, ahead);
            s.Limb(hand, skin, skin + new Vector3(x * 0.1f, 0.02f, 0), size, size * 0.6f, barnacle).Hard();
            s.Ball(hand, skin + new Vector3(x * 0.13f, 0.025f, 0), size * 0.5f, dark).Painting().Soft(0.008f);
        }
    });

    static void Starfish(Sculptor s) => s.Detail(0.012f, () =>
    {
        var middle = new Vector3(0.12f, 0.9f, 0.37f);
        for (var i = 0; i < 5; i++)
        {
            // First the arms are spread in an upright plane, at 12, 84, 156, 228 and 300 degrees,
            // then the whole star is tilted against the shell. The other way round, it would stay
            // upright.
            var arm = Vector3.Transform(Vector3.Transform(Vector3.UnitY, Angles.Rotation(0, 0, 72 * i + 12)), Angles.Rotation(-35, 20, 0));
            s.Limb("hips", middle, middle + arm * 0.13f, 0.035f, 0.014f, coral).Hard();
        }
    });

    static void Corals(Sculptor s)
    {
        s.Detail(0.014f, () =>
        {
            Branch(s, new(0.44f, 0.92f, 0.06f), 0.5f, 20, pink);
            Branch(s, new(-0.45f, 0.9f, -0.22f), 0.46f, 70, coral);
            Branch(s, new(0.36f, 0.92f, -0.3f), 0.34f, -30, lilac);
        });
        s.Detail(0.014f, () =>
        {
            // Tubes of a sponge, like chimneys.
            foreach (var (x, z, high) in ((float, float, float)[])[(-0.4f, 0.2f, 0.3f), (-0.5f, 0.12f, 0.2f), (-0.34f, 0.08f, 0.4f)])
            {
                s.Limb("hips", new(x, 0.95f, z), new(x * 1.08f, 0.95f + high, z), 0.05f, 0.068f, sponge).Hard();
                // The dark mouth is 0.06 above the end of the tube, less than the tube's 0.068
                // there, so that it lies on the tip and does not miss it.
                s.Ball("hips", new(x * 1.085f, 1.01f + high, z), 0.045f, dark).Painting().Soft(0.01f);
            }
        });
        s.Detail(0.014f, () =>
        {
            s.Ball("hips", new(0.28f, 1.05f, 0.2f), 0.12f, yellow).Squashed(1, 0.75f, 1).Hard();
            for (var i = 0; i < 7; i++)
            {
                // Seven times 51 is 357, near enough to a full turn that the gap at the end does
                // not show.
                var away = Vector3.Transform(Vector3.UnitZ, Angles.Turn(51 * i));
                s.Limb("hips", new Vector3(0.28f, 1.11f, 0.2f) + away * 0.06f, new Vector3(0.28f, 1.2f, 0.2f) + away * 0.12f, 0.02f, 0.016f, lilac).Hard();
            }
        });
    }

    /// <summary>
    /// Grows one coral from its foot. Heights and widths are shares of high, so a small coral keeps
    /// the form of a large one, but the thickness stays the same.
    /// </summary>
    static void Branch(Sculptor s, Vector3 foot, float high, float yaw, Colour colour)
    {
        var turn = Angles.Turn(yaw);
        // The first row is the stem; the others leave it at from, go aside, and then climb to top.
        // With high = 0.5 the second starts 0.125 up, bends 0.21 aside at a height of 0.185, and
        // ends at 0.4. The last goes to 1.08, a little above high.
        foreach (var (from, aside, top) in ((float, float, float)[])[(0, 0.04f, 1), (0.25f, 0.42f, 0.8f), (0.3f, -0.44f, 0.9f), (0.5f, 0.26f, 1), (0.55f, -0.22f, 1.08f)])
            s.Strand("hips", foot + new Vector3(0, from * high, 0), foot + Vector3.Transform(new(aside, from + 0.12f, 0.05f), turn) * high,
                foot + Vector3.Transform(new(aside, top, 0.08f * aside), turn) * high, 0.05f, 0.03f, colour).Hard();
    }
}
