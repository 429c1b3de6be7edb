/*
 * Builds the knight with sword and shield, a coarse sleeping statue of him, and his duels.
 * Describe puts a helmet on whichever Armour it is given, so the figure and the statue share it.
 * Figure goes into Icon and Fighter, Fighter into Duel, and the two other duels are copies of that
 * with a few values changed. As static fields are set from top to bottom, each must stay below
 * those it reads.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Skae.KnightBlows;

namespace Content.Skae;

/// <summary>Empty armour behind a tall shield, with an arrow that he never noticed. Before each blow he waits behind that, and who knocks at it gets it back.</summary>
public static class EternalKnight
{
    static readonly Armour armour = new();
    static readonly Colour dark = 0x1A2430, shaft = 0x8A6238, feather = 0xE9E2D0;

    public static readonly Sculpt Figure = new("eternal-knight", cell: 0.014f, triangles: 4600, s => Describe(s, armour));

    /// <summary>The same of one piece, as he kneels on his sword: for places where many sleep.</summary>
    public static readonly Sculpt Asleep = new("sleeping-knight", cell: 0.03f, triangles: 750, s =>
    {
        // Makes a lowered copy, so the armour of Figure stays as it is. The knees bend only in
        // Freeze, which leaves heights alone; without the 0.47 he would kneel in the air.
        var sunk = armour.Sunk(0.47f) with { IsPlain = true };
        Describe(s, sunk);
        sunk.Freeze(s, KnightPoses.Kneeling(1, 2.4f));
        KnightArms.Plant(s, new(0.16f, 0, 0.52f));
    });

    public static readonly Portrait Icon = new("eternal-knight-icon", Figure) { Middle = new(0, 1.68f, 0), Height = 0.95f, ShownAt = 80, IsInRing = true };

    /// <summary>
    /// The hunter takes these over too, except for Fist, Crown and Thickness, so a new Target or
    /// Snout changes him as well.
    /// </summary>
    public static readonly Measures Measures = new()
    {
        Target = ("chest", new(0, 0.08f, 0.26f)),
        Fist = KnightArms.SwordsPoint, LeftFist = new(0, -0.1f, 0), Snout = new(0, 0.15f, 0.2f), Crown = new(0, 0.42f, 0), Thickness = 0.13f,
    };

    public static readonly Fighter Fighter = new(Character.ID.EternalKnight)
    {
        Figure = Figure, Icon = Icon, Size = 1.08f, Measures = Measures, Framing = Framing.Close with { Apart = 2.9f },
        Manner = KnightManner.Manner with { Guard = KnightManner.Manner.Guard with { Counter = KnightBlows.Riposte } }, Voice = KnightCries.Voice, Strolls = 0.8f, Breathes = false,
        Wears = static body =>
        {
            KnightArms.Give(body, KnightArms.Sword);
            KnightArms.GiveShield(body);
        },
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (23.4f, 27.3f), Pays = (36, 30, 0), Music = FireMusic.Battle,
        Rounds =
        [
            new()
            {
                // Again and WithAFriend copy this round by its index and replace only what they
                // name. A new Poise or Pause here therefore reaches them too, but a new Health
                // does not.
                Health = 1375, Poise = 35, BlocksOneIn = 0, GuardsOneIn = 1, Pause = (0.8f, 1.3f),
                Ends = KnightManner.LiesDown,
                Sequences = [[Cut], [Bash], [Cleave], [Cut, Bash], [Ram]],
                WhenHard = [[Bash, Cut]],
            },
        ],
    };

    /// <summary>For a daily task, which doubles what he does to the hero.</summary>
    public static readonly Duel Again = Duel with { Damage = (16.4f, 19.1f), Rounds = [Duel.Rounds[0] with { Health = 1210 }] };

    /// <summary>With one of those who used to march behind him.</summary>
    public static readonly Duel WithAFriend = Duel with
    {
        Damage = (10.1f, 13.3f), Band = (1, 1), Adds = Pikemen.Join,
        Rounds = [Duel.Rounds[0] with { Health = 1110, Sequences = [[Cut, Bash], [Cleave], [Ram, Bash]], WhenHard = [] }],
    };

    // A bucket with a window. The top got its dent from a stair.
    static void Describe(Sculptor s, Armour armour)
    {
        // The parameter hides the field of the same name. Through it the helmet follows the sunken
        // Build as well: its joint drops from 1.58 to 1.11.
        armour.Describe(s);
        s.Detail(0.014f, () =>
        {
            s.Limb("head", At(0, 0.08f, 0), At(0, 0.28f, 0), 0.185f, 0.178f, armour.Steel).Squashed(1, 1, 1.06f).Hard(0.01f).Shining(0.5f);
            s.Box("head", At(0, 0.48f, -0.01f), new(0.3f, 0.12f, 0.3f), 0, armour.Steel).Turned(4, 0, -3).Carving().Hard(0.012f);
            s.Box("head", At(0, -0.11f, -0.01f), new(0.3f, 0.1f, 0.3f), 0, armour.OldSteel).Carving().Hard();
            // Opens the window from 0.02 ahead of the joint to beyond the front of the helmet at
            // about 0.196. The face is set at 0.06, so it burns inside.
            s.Box("head", At(0, 0.16f, 0.17f), new(0.125f, 0.1f, 0.15f), 0.05f, dark).Carving().Hard();
        });
        Armour.Face(s, At(0, 0.12f, 0.06f), size: 1.25f);
        s.Detail(0.01f, () =>
        {
            s.Ring("head", At(0, 0.005f, 0), 0.18f, 0.024f, armour.Trim).Squashed(1, 1.2f, 1.06f).Hard().Shining();
            s.Ring("head", At(0, 0.285f, 0), 0.178f, 0.022f, armour.Trim).Squashed(1, 1.2f, 1.06f).Hard().Shining();
            // A bar down the middle of the window, which is open from 0.06 to 0.26 and so is
            // spanned from edge to edge.
            if (!armour.IsPlain) s.Limb("head", At(0, 0.04f, 0.193f), At(0, 0.28f, 0.186f), 0.016f, 0.016f, armour.Trim).Hard().Shining();
        });
        s.Detail(0.009f, () =>
        {
            s.Limb("head", At(0.06f, 0.26f, -0.06f), At(0.33f, 0.56f, -0.21f), 0.012f, 0.012f, shaft).Hard();
            // Sits near the end of the shaft and leans with it: that goes 0.27 aside for 0.3 up,
            // which is 42 degrees from upright.
            s.Gem("head", At(0.3f, 0.525f, -0.19f), 0.075f, feather).Squashed(0.25f, 1, 0.9f).Turned(0, 0, -42).Hard();
        });

        // Counts from the head joint, so everything on the head moves with Build.
        Vector3 At(float x, float up, float ahead) => armour.Build.Head + new Vector3(x, up, ahead);
    }
}
