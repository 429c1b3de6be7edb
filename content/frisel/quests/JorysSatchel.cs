/*
 * Builds a satchel from boxes and strands, once with its strap arched above the bag and once with
 * the strap led round a horn. Bag and Strap serve both sculpts, so a change to either shows in
 * both. OnTheHornOf and Lying wrap the sculpts in scene objects that begin inactive, and the
 * caller has to show what they return.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>The satchel with the delivery note in it. It is hidden until a scene shows it.</summary>
public static class JorysSatchel
{
    static readonly Colour strap = 0x53301C;

    /// <summary>As post riders have them, with a strap over the shoulder. The note looks out.</summary>
    public static readonly Sculpt Model = new("post-satchel", cell: 0.011f, triangles: 900, static s =>
    {
        Bag(s);
        s.BothSides((_, x) => Strap(s, new(x * 0.31f, 0.34f, 0), new(x * 0.3f, 0.72f, 0), new(0, 0.86f, 0)));
    });

    /// <summary>One end of the strap comes down before the horn, the other behind it.</summary>
    public static readonly Sculpt Hung = new("post-satchel-hung", cell: 0.011f, triangles: 900, static s =>
    {
        Bag(s);
        // With x at 1 the strand ends at z -0.125, with x at -1 at 0.125. Those are the two ends
        // of the loop below, so the three strands read as one strap.
        s.BothSides((_, x) => Strap(s, new(x * 0.31f, 0.34f, 0), new(x * 0.16f, 0.62f, x * -0.15f), HornsMiddle + new Vector3(0, 0.02f, x * -0.125f)));
        Strap(s, HornsMiddle + new Vector3(0, 0, 0.125f), HornsMiddle + new Vector3(0, 0.23f, 0), HornsMiddle - new Vector3(0, 0, 0.125f));
    });

    /// <summary>
    /// A property has its value whenever Hung is sculpted. A static field down here would still be
    /// zero if that happened while the fields were being set.
    /// </summary>
    static Vector3 HornsMiddle => new(0, 0.84f, 0);

    static void Bag(Sculptor s)
    {
        Colour leather = 0xB06C34, flap = 0x84451E, brass = 0xE8B440, paper = 0xF6EED8;
        s.Box("root", new(0, 0.22f, 0), new(0.31f, 0.21f, 0.085f), 0.06f, leather).Soft(0.01f);
        s.Box("root", new(0.08f, 0.46f, -0.01f), new(0.13f, 0.09f, 0.012f), 0.005f, paper).Turned(0, 0, -8).Hard();
        s.Box("root", new(0, 0.42f, 0.01f), new(0.325f, 0.025f, 0.1f), 0.025f, flap).Hard();
        s.Box("root", new(0, 0.29f, 0.1f), new(0.325f, 0.15f, 0.018f), 0.018f, flap).Hard();
        foreach (var x in (float[])[-0.17f, 0.17f])
        {
            // Each layer lies further forward, or it would sink into the last: flap 0.1, strap
            // 0.115, buckle 0.13.
            s.Box("root", new(x, 0.22f, 0.115f), new(0.03f, 0.15f, 0.012f), 0.008f, strap).Hard();
            s.Box("root", new(x, 0.15f, 0.13f), new(0.045f, 0.035f, 0.014f), 0.01f, brass).Hard().Shining();
        }
    }

    static void Strap(Sculptor s, Vector3 from, Vector3 by, Vector3 to) => s.Strand("root", from, by, to, 0.026f, 0.026f, strap).Squashed(1, 1, 0.6f).Hard();

    public static SceneObject OnTheHornOf(SceneObject frisel)
    {
        var satchel = new SceneObject("Jory's satchel", active: false, angles: new(-18, 0, 6), scale: new(1.15f)) { new ModelView(Hung) };
        // Hung from the head, so it goes where the head goes.
        frisel.Place("head", new(-0.76f, -0.45f, 0.5f)).Add(satchel);
        return satchel;
    }

    public static SceneObject Lying(Spot spot) => new("Jory's satchel", spot.OnGround(), scale: new(0.8f), active: false)
    {
        new ModelView(Model) { IsLookedAt = true },
    };
}
