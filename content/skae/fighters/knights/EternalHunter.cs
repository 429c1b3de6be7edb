/*
 * Makes the hunter out of a narrow Armour with hood, cloak and quiver, and gives him his spear,
 * his manner and his duels. The pieces build on one another: Figure goes into Icon and Fighter,
 * Fighter into Duel, and Duel into Again and the story duels of HunterDuels. Static fields are set
 * from top to bottom, so each must stay below those it reads.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Skae.SpearDrill;

namespace Content.Skae;

/// <summary>A hood with a light in it, and more spears than anybody needs. He fights from as far as he can.</summary>
public static class EternalHunter
{
    /// <summary>
    /// This Build replaces the default one whole, so a joint left out would not fall back on that
    /// of Armour. Hood, cloak and quiver have fixed coordinates and must be moved by hand when
    /// these heights change.
    /// </summary>
    static readonly Armour armour = new()
    {
        Steel = 0x9AA2B2, OldSteel = 0x6A7282, Trim = 0x9A7A48, Cloth = 0x9486C8, Girth = 0.78f,
        Build = new()
        {
            Hips = 0.92f, Waist = 1.02f, Chest = 1.18f, Neck = new(0, 1.5f, 0.02f), Head = new(0, 1.57f, 0.04f),
            Shoulder = new(0.26f, 1.42f, 0), UpperArm = 0.27f, Forearm = 0.28f, ArmsSpread = 50, ArmsAtEase = 14,
            Leg = new(0.115f, 0.88f, 0), Knee = new(0.14f, 0.51f, 0.015f), Ankle = new(0.15f, 0.12f, -0.01f),
        },
    };

    static readonly Colour cloak = 0x9486C8, lining = 0x4A4274, wood = 0x6B4A30, tip = 0xA4B2C2;

    public static readonly Sculpt Figure = new("eternal-hunter", cell: 0.014f, triangles: 4800, s =>
    {
        // Has to come first, as it makes the bones, among them the cloth bone that Cloak needs.
        armour.Describe(s);
        Hood(s);
        Cloak(s);
        Quiver(s);
    });

    public static readonly Portrait Icon = new("eternal-hunter-icon", Figure) { Middle = new(0, 1.68f, 0), Height = 0.95f, ShownAt = 80, IsInRing = true };

    /// <summary>
    /// Keeps the guard of the drill but for the two blows that answer from it. It is read by
    /// Fighter and so stands above it.
    /// </summary>
    static readonly Guard guard = SpearDrill.Manner.Guard with { Counter = Riposte, OtherCounter = ShaftFirst };

    public static readonly Fighter Fighter = new(Character.ID.EternalHunter)
    {
        DailyId = Character.ID.DailyEternalHunter,
        Figure = Figure, Icon = Icon, Size = 1.06f,
        Measures = EternalKnight.Measures with { Fist = KnightArms.SpearsPoint, Crown = new(0, 0.5f, 0), Thickness = 0.12f },
        Framing = new(Apart: 3.5f, From: new(3.4f, 2.15f, -2.5f), To: new(0, 1.15f, 1.6f), FieldOfView: 46),
        Manner = SpearDrill.Manner with { Guard = guard }, Voice = KnightCries.HuntersVoice, Strolls = 1.2f, Breathes = false,
        Wears = static body => body.Add(new MinionGfxHider { weaponToHide = KnightArms.Give(body, KnightArms.Spear) }),
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (19.2f, 29.4f), Pays = (40, 36, 0), Music = FireMusic.Battle, Adds = static (_, battle) => Spears.Arm(battle),
        Rounds =
        [
            new()
            {
                Health = 935, Poise = 70, Pause = (1.2f, 1.9f),
                Ends = KnightManner.LiesDown,
                Sequences = [[Throw], [Thrust], [Sweep], [Throw, Throw], [Thrust, Throw]],
                WhenHard = [[Sweep, Throw]],
            },
        ],
    };

    /// <summary>For a daily task, which doubles what he does to the hero.</summary>
    public static readonly Duel Again = Duel with { Damage = (11.6f, 17.7f) };

    static void Hood(Sculptor s)
    {
        s.Detail(0.015f, () =>
        {
            s.Ball("head", new(0, 1.74f, 0.03f), 0.195f, cloak).Squashed(1, 1.1f, 1.05f).Soft(0.03f);
            s.Strand("head", new(0, 1.83f, 0), new(0, 2.1f, -0.03f), new(0, 2.06f, -0.27f), 0.125f, 0.012f, cloak).Soft(0.05f);
            s.Limb("neck", new(0, 1.58f, 0.02f), new(0, 1.5f, 0), 0.15f, 0.21f, cloak).Squashed(1.25f, 1, 1).Soft(0.05f);
            s.Ball("head", new(0, 1.7f, 0.2f), 0.155f, lining).Squashed(0.86f, 1.12f, 1.1f).Carving().Hard();
        });
        // Lies in the hollow carved just before: the light reaches forward to about 0.15, the hood
        // to about 0.23, so the face stays in its shade.
        Armour.Face(s, new(0, 1.66f, 0.1f), size: 1.05f);
    }

    static void Cloak(Sculptor s) => s.Detail(0.018f, () =>
    {
        s.Limb("cloth", new(0, 1.46f, -0.08f), new(0, 0.62f, -0.24f), 0.2f, 0.3f, cloak).Squashed(1.15f, 1, 0.55f).Hard();
        // Carves the cloak hollow. Since it is set some 0.12 to 0.14 further forward than the
        // cloth, a shell remains behind him and the front is open.
        s.Limb("cloth", new(0, 1.5f, 0.04f), new(0, 0.5f, -0.1f), 0.19f, 0.27f, lining).Squashed(1.2f, 1, 0.6f).Carving().Hard();
        for (var i = -2; i <= 2; i++) s.Gem("cloth", new(0.15f * i, 0.36f + 0.05f * (i & 1), -0.3f), 0.17f, cloak).Squashed(0.42f, 1.2f, 4).Carving().Hard();
    });

    // Behind his right shoulder, spread like a hand.
    static void Quiver(Sculptor s)
    {
        s.Detail(0.012f, () => s.Limb("chest", new(-0.12f, 1.02f, -0.3f), new(0.14f, 1.4f, -0.29f), 0.062f, 0.078f, 0x4A2E20).Hard());
        for (var i = 0; i < 3; i++)
        {
            // All three start at one point and end at (0.2, 2.1), (0.37, 1.98) and (0.54, 1.86),
            // which spreads them. They are worked out outside the lambda so that each keeps its
            // own pair, as lambdas would share the loop's i.
            var (from, to) = (new Vector3(0.12f, 1.38f, -0.29f), new Vector3(0.2f + 0.17f * i, 2.1f - 0.12f * i, -0.33f));
            s.Detail(0.01f, () =>
            {
                s.Limb("chest", from, to, 0.014f, 0.014f, wood).Hard();
                // Normalized, the direction makes the tip 0.17 long however long the shaft is.
                s.Limb("chest", to, to + Vector3.Normalize(to - from) * 0.17f, 0.04f, 0.005f, tip).Squashed(1, 1, 0.4f).Hard().Shining(0.8f);
            });
        }
    }
}
