using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.SmallFolk;
using static Content.SmallFolkPoses;
using static Engine.Ease;

namespace Content.Frisel;

/// <summary>
/// The chief of the goblins, and most of him is belly. He ducks behind his club while his band throws, and whoever strikes
/// at him then gets the belly.
/// </summary>
public static class Ulgrot
{
    static readonly Colour iron = 0x6C7684, gold = 0xD9A02E, bone = 0xE9DDBF, belt = 0x3E2618, paunch = 0x93B274, seal = 0x8FE0F6;

    public static readonly Sculpt Figure = new("ulgrot", cell: 0.009f, triangles: 5200, s =>
    {
        Goblin.Describe(s);
        Belly(s);
        Helmet(s, new(0, 0.95f, 0.055f));
    });

    public static readonly Portrait Icon = Goblin.Icon("ulgrot-icon", Figure);

    // He breathes in until the daggers have landed that were on their way, and stands there until who lies on his back can be up again before the next.
    static readonly Blow bump = new(Answer.Shield)
    {
        With = [new("spine", "spine") { Shape = (new(0, 0, 0.2f), 0.17f) }], IsHeavy = true, Dents = 14, Opening = 0.45f,
        WindUp = [(0, Guarding(1)), (0.35f, BellyOut(-0.1f, 0), Out), (0.7f, BellyOut(-0.05f, 0.03f)), (1.25f, BellyOut(-0.22f, 0), Out)],
        Strike =
        [
            (0, BellyOut(-0.22f, 0)), (0.12f, BellyOut(-0.28f, -0.05f)),
            (0.31f, BellyOut(0.95f, 0.18f), In), (0.6f, BellyOut(0.7f, 0), Out), (1.05f, BellyOut(0.7f, 0)),
        ],
        Return = [(0, BellyOut(0.7f, 0)), (0.35f, Leaping(0.3f, 0.1f, 0.1f)), (0.8f, Ready)],
    };

    static readonly Guard
        // It asks for the shield, as the daggers do that may be on their way.
        guard = SmallFolk.Manner.Guard with { Lasts = (0.5f, 0.75f), Counter = bump },
        cowers = guard with { Lasts = (1.4f, 1.9f) };

    public static readonly Fighter Fighter = new(Character.ID.GoblinChief)
    {
        Figure = Figure, Icon = Icon, Size = 1.9f, Framing = Framing.Close with { Apart = 3.05f },
        Measures = Goblin.Measures with { Target = ("spine", new(0, 0.03f, 0.24f)) },
        Manner = SmallFolk.Manner with
        {
            Guard = guard, Rests = SmallFolk.Manner.Stands,
            Walks = Walking.Steps.Under(Wobbling, seconds: 0.8f, reach: 0.8f, bent: 12, apart: 7), Runs = Running.Strides.Under(Wobbling, seconds: 0.42f),
        },
        Voice = GoblinCries.FatVoice, Strolls = 1.2f,
        Wears = static body => GoblinArms.Give(body, GoblinArms.Club),
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (16.6f, 27.8f), Pays = (50, 50, 0), Music = SnowMusic.Battle, Band = (2, 2),
        Adds = Throwers.Join,
        Rounds =
        [
            new()
            {
                Health = 800, Poise = 65, Pause = (1.4f, 2.2f), Breath = (0.6f, 1),
                Sequences = [[Chop], [Swing, Backhand], [cowers, Chop], [Leap, Backhand]],
            },
        ],
    };

    /// <summary>For a daily task: he hits harder, and has had enough sooner.</summary>
    public static readonly Duel Again = Duel.AtHisOwnPace() with
    {
        Damage = (15.5f, 28),
        Rounds =
        [
            Duel.Rounds[0] with
            {
                Health = 660, Pause = (1, 1.5f), Breath = (0.7f, 1.2f),
                Sequences = [[Chop, Backhand], [Swing, Backhand], [cowers, Chop, Swing], [Leap, Backhand]],
            },
        ],
    };

    /// <summary>He carries his belly before him, and it arrives first.</summary>
    static Posture Wobbling(float part)
    {
        var (step, bounce) = (MathF.Cos(MathF.Tau * part), MathF.Cos(2 * MathF.Tau * part));
        return Scurrying(part) with
        {
            Trunk = [(-4, 12 * step, 7 * step), (-6 + 5 * bounce, -6 * step, -7 * step), (-8 + 5 * bounce, -10 * step, -3 * step)],
            Head = [(8 - 5 * bounce, 2 * step, 0), (6 - 6 * bounce, 2 * step, 3 * step)],
        };
    }

    static Posture BellyOut(float ahead, float height) => new()
    {
        Shift = new(0, height - 0.05f, ahead),
        Trunk = [-16, -14, -10],
        Head = [14, 18],
        Arms = [(30, 0, 44), -30, 20],
        Legs = [(-4, 14, 8), 40, -20],
    };

    // He wears one of the two seals of Frisel's door as a buckle.
    static void Belly(Sculptor s)
    {
        s.Ball("spine", new(0, 0.49f, 0.075f), 0.195f, paunch).Squashed(1, 0.9f, 1).Soft(0.03f);
        s.Detail(0.008f, () =>
        {
            s.Ring("spine", new(0, 0.435f, 0.062f), 0.188f, 0.02f, belt).Squashed(1, 1.5f, 1.04f).Turned(8, 0, 0).Hard();
            s.Ring("spine", new(0, 0.42f, 0.275f), 0.056f, 0.014f, gold).Turned(104, 0, 0).Hard().Shining();
            s.Ball("spine", new(0, 0.42f, 0.275f), 0.054f, seal).Squashed(1, 1, 0.35f).Turned(14, 0, 0).Hard().Glowing(0.8f);
            s.BothSides((_, x) => s.Strand("spine", new(x * 0.04f, 0.465f, 0.285f), new(x * 0.1f, 0.47f, 0.285f), new(x * 0.095f, 0.53f, 0.285f), 0.017f, 0.005f, gold).Hard().Shining());
        });
    }

    // Half a helmet, two horns, and the gold rim of a plate.
    static void Helmet(Sculptor s, Vector3 at) => s.Detail(0.01f, () =>
    {
        s.Ball("head", at, 0.175f, iron).Squashed(1.05f, 0.92f, 1).Hard().Shining(0.6f);
        s.Box("head", at + new Vector3(0, -0.11f, 0), new(0.3f, 0.13f, 0.3f), 0, iron).Turned(-8, 0, 0).Carving().Hard();
        s.Ring("head", at + new Vector3(0, 0.026f, 0), 0.174f, 0.018f, gold).Squashed(1.05f, 1.3f, 1).Turned(-8, 0, 0).Hard().Shining();
        s.Limb("head", at + new Vector3(0, 0.15f, -0.02f), at + new Vector3(0, 0.22f, -0.03f), 0.03f, 0.008f, gold).Hard().Shining();
        s.BothSides((_, x) =>
            s.Strand("head", at + new Vector3(x * 0.14f, 0.07f, 0), at + new Vector3(x * 0.31f, 0.08f, 0), at + new Vector3(x * 0.3f, 0.29f, 0.02f), 0.048f, 0.008f, bone).Hard());
    });
}
