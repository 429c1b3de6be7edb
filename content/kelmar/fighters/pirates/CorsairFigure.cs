/*
 * Sculpts the corsair; Corsair.Figure hands Describe to its Sculpt. Describe makes the bones first
 * and then hangs shapes on them by name, with y upwards and z to the front. Limbs, belt, tail and
 * eyes come from FishBody, while trunk, head and sail are shaped here.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>A swordfish with a sail on his head and somebody's waistcoat.</summary>
static class CorsairFigure
{
    static readonly Colour back = 0x24466E, silver = 0xC4D6E0, sail = 0x5A2E8C, bill = 0xE4EAF0, mouth = 0x2A1430,
        sash = 0xA8283C, breeches = 0xE8E0CE, boots = 0x8A5230, leather = 0x5A3420, brass = 0xE0A934, coat = 0x7A2038;

    /// <summary>
    /// Both Bones and Eyes get this point, so the joint of each lid lies in the middle of its
    /// eyeball and the lid can turn around it. It is given for one side; the other has -0.088.
    /// </summary>
    static readonly Vector3 eye = new(0.088f, 1.06f, 0.15f);

    public static void Describe(Sculptor s)
    {
        // This has to come first: "jaw", "tail", "tailTip" and the lids, which later shapes name,
        // are made here.
        FishBody.Bones(s, jaw: new(0, 0.93f, 0.06f), eye);
        Body(s);
        FishBody.Limbs(s, coat, back, breeches, boots);
        FishBody.Belt(s, 0.148f, leather);
        FishBody.Tail(s, back, sail);
        Head(s);
        Sail(s);
        FishBody.Eyes(s, eye, size: 0.052f, iris: 0x58D0C0, lid: back);
    }

    // Slim, in a waistcoat that is open over a silver belly.
    static void Body(Sculptor s)
    {
        s.Ball("hips", new(0, 0.46f, 0), 0.13f, breeches).Squashed(1.05f, 0.8f, 1).Soft(0.03f);
        s.Ball("spine", new(0, 0.57f, 0.005f), 0.145f, silver).Squashed(1, 1.05f, 0.95f).Soft(0.04f);
        s.Limb("chest", new(-0.06f, 0.69f, 0), new(0.06f, 0.69f, 0), 0.125f, 0.125f, silver).Soft(0.05f);
        s.Detail(0.01f, () =>
        {
            // The two boxes cut this coat, one opening its front and one ending it at 0.36 + 0.12
            // = 0.48. They share its Detail and not the belly's shapes, so the silver beneath
            // stays whole.
            s.Limb("chest", new(0, 0.71f, -0.01f), new(0, 0.53f, -0.005f), 0.17f, 0.165f, coat).Squashed(1.3f, 1, 1).Soft(0.02f);
            s.Box("chest", new(0, 0.6f, 0.2f), new(0.075f, 0.4f, 0.2f), 0.02f, coat).Carving().Hard();
            s.Box("chest", new(0, 0.36f, 0), new(0.4f, 0.12f, 0.4f), 0, coat).Carving().Hard();
        });
        s.Detail(0.01f, () =>
        {
            s.Strand("hips", new(0.12f, 0.47f, 0.08f), new(0.17f, 0.4f, 0.13f), new(0.16f, 0.27f, 0.13f), 0.03f, 0.05f, sash).Squashed(1, 1, 0.6f).Hard();
            s.Strand("hips", new(0.13f, 0.47f, 0.05f), new(0.2f, 0.42f, 0.07f), new(0.21f, 0.33f, 0.06f), 0.025f, 0.04f, sash).Squashed(1, 1, 0.6f).Hard();
        });
        FishBody.Epaulettes(s, 0.085f);
    }

    static void Head(Sculptor s)
    {
        s.Limb("neck", new(0, 0.74f, 0), new(0, 0.92f, 0.01f), 0.1f, 0.12f, back).Soft(0.04f);
        s.Ball("head", new(0, 1.01f, 0.04f), 0.15f, back).Squashed(0.92f, 0.9f, 1.2f).Soft(0.04f);
        s.Limb("head", new(0, 0.985f, 0.12f), new(0, 0.97f, 0.3f), 0.1f, 0.045f, back).Soft(0.04f);
        // It is wider than the head, 0.15 * 1.1 = 0.165 against 0.138, but adds no bulk, for it
        // only paints the throat silver.
        s.Ball("head", new(0, 0.88f, 0.1f), 0.15f, silver).Squashed(1.1f, 0.55f, 1.6f).Painting().Soft(0.03f);
        s.Limb("head", new(-0.2f, 0.925f, 0.2f), new(0.2f, 0.925f, 0.2f), 0.022f, 0.022f, mouth).Carving().Soft(0.01f);
        // Thicker than the groove just cut, 0.03 against 0.022, and set a little further back, so
        // that the colour covers the walls of the mouth too.
        s.Limb("head", new(-0.2f, 0.925f, 0.19f), new(0.2f, 0.925f, 0.19f), 0.03f, 0.03f, mouth).Painting().Hard();
        // Two thirds of a metre, and he keeps it sharp.
        s.Detail(0.007f, () =>
        {
            // The tip is known in two more places, as Snout in Corsair and as the nose in
            // CorsairMoves, both measured from the head: 0.76 + 0.225 and 0.03 + 0.86 give (0,
            // 0.985, 0.89), just short of it. Whoever changes the bill must change those with it,
            // or his blows will no longer fit what one sees.
            s.Limb("head", new(0, 0.972f, 0.26f), new(0, 0.995f, 0.95f), 0.05f, 0.006f, bill).Squashed(1.1f, 0.7f, 1).Hard().Shining(0.9f);
            s.Ring("head", new(0, 0.973f, 0.31f), 0.044f, 0.013f, brass).Turned(90, 0, 0).Hard().Shining();
        });
        s.Detail(0.009f, () => s.Limb("jaw", new(0, 0.885f, 0.1f), new(0, 0.905f, 0.34f), 0.07f, 0.012f, silver).Squashed(1.1f, 0.55f, 1).Hard());
        s.BothSides((_, x) =>
        {
            // Three gills on a side, at 0.07, 0.04 and 0.01; the next would be -0.02, which ends
            // the loop. The lambda shares the one variable of the loop, so this counts on Detail
            // running it at once. Run later, it would find -0.02 for all three.
            for (var gill = 0.07f; gill > 0; gill -= 0.03f)
                s.Detail(0.007f, () => s.Strand("head", new(x * 0.135f, 1.03f, gill - 0.02f), new(x * 0.16f, 0.98f, gill), new(x * 0.12f, 0.92f, gill - 0.01f), 0.008f, 0.005f, silver)
                    .Hard());
            FishBody.Fin(s, "head", sail, new(1, 1, 0.4f),
                (new(x * 0.11f, 0.97f, -0.04f), new(x * 0.27f, 1.01f, -0.16f)), (new(x * 0.11f, 0.95f, -0.04f), new(x * 0.22f, 0.95f, -0.16f)));
        });
    }

    // It stands up from the brow to the shoulders: one sees him coming by it, as by a ship's.
    static void Sail(Sculptor s) => FishBody.Fin(s, "head", sail, new(0.35f, 1, 1),
        (new(0, 1.11f, 0.1f), new(0, 1.4f, 0.09f)), (new(0, 1.13f, 0.05f), new(0, 1.5f, 0.01f)), (new(0, 1.13f, 0), new(0, 1.53f, -0.09f)),
        (new(0, 1.12f, -0.05f), new(0, 1.48f, -0.19f)), (new(0, 1.07f, -0.09f), new(0, 1.36f, -0.27f)), (new(0, 1, -0.11f), new(0, 1.2f, -0.31f)));
}
