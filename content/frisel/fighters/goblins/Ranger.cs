using Engine;
using Workshop;
using Wyrmbinder;
using static Content.SmallFolkPoses;
using static Engine.Ease;

namespace Content.Frisel;

/// <summary>A goblin in a hood, with a poisoned dagger in each hand. He darts in from the side, and more daggers come from there.</summary>
public static class Ranger
{
    static readonly Colour cloak = 0x5B3A78, feather = 0xF1EAD8;

    public static readonly Sculpt Figure = new("ranger", cell: 0.009f, triangles: 4200, s =>
    {
        Goblin.Describe(s);
        s.Detail(0.01f, () =>
        {
            s.Ball("head", new(0, 0.915f, 0.05f), 0.185f, cloak).Squashed(1.08f, 1, 1).Soft(0.012f);
            s.Strand("head", new(0, 1, 0.03f), new(0, 1.2f, -0.03f), new(0, 1.2f, -0.26f), 0.11f, 0.01f, cloak).Hard(0.012f);
            s.Ball("head", new(0, 0.85f, 0.22f), 0.18f, cloak).Squashed(1.1f, 0.9f, 1).Carving().Hard();
        });
        s.Detail(0.007f, () => s.Strand("head", new(0.1f, 1.05f, 0.06f), new(0.17f, 1.2f, 0.03f), new(0.25f, 1.26f, -0.06f), 0.024f, 0.008f, feather).Hard());
        s.Detail(0.012f, () =>
        {
            s.Limb("chest", new(0, 0.66f, -0.05f), new(0, 0.4f, -0.11f), 0.125f, 0.175f, cloak).Squashed(1.3f, 1, 0.73f).Hard();
            s.Box("chest", new(0, 0.45f, 0.2f), new(0.4f, 0.4f, 0.25f), 0, cloak).Carving().Hard();
            for (var x = -0.18f; x < 0.2f; x += 0.12f) s.Gem("chest", new(x, 0.22f, -0.15f), 0.14f, cloak).Squashed(0.6f, 1, 3).Carving().Hard();
        });
    });

    public static readonly Portrait Icon = Goblin.Icon("ranger-icon", Figure);

    /// <summary>A hop far out to one side, and in from there.</summary>
    static readonly Blow dart = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Opening = 0.35f,
        WindUp = [(0, Ready), (0.18f, Leaping(0, 0.16f, 0).Moved(right: 0.25f), Out), (0.36f, Flanking(0.9f), In), (0.75f, Flanking(1))],
        Strike =
        [
            (0, Flanking(1)), (0.12f, Flanking(1.1f)), (0.31f, Armed(-0.2f, 0, 1.2f).Moved(right: 0.1f, ahead: 0.4f), In),
            (0.42f, Through, Out), (0.6f, Through),
        ],
        Return = [(0, Through), (0.3f, Leaping(0.3f, 0.16f, 0)), (0.7f, Ready)],
    };

    static readonly Blow bothDaggers = SmallFolk.Leap with { Pace = 1.2f, Dents = 2 };

    public static readonly Fighter Fighter = new(Character.ID.IceMarauderRanger)
    {
        DailyId = Character.ID.DailyMarauderRanger,
        Figure = Figure, Icon = Icon, Size = 1.45f, Framing = Framing.Close with { Apart = 2.55f },
        Measures = Goblin.Measures with { Fist = GoblinArms.DaggersPoint, LeftFist = null },
        Manner = Goblin.Manner, Voice = GoblinCries.Voice, Strolls = 1.4f,
        Wears = static body =>
        {
            GoblinArms.Give(body, GoblinArms.Dagger);
            GoblinArms.Give(body, GoblinArms.Dagger, "handL");
        },
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (15.9f, 23.9f), Poison = (40, Takes: 2), Pays = (28, 20, 0), Music = SnowMusic.Battle, Band = (1, 2), Adds = Throwers.Join,
        Rounds = [new() { Health = 725, Poise = 65, Pause = (1.9f, 2.6f), Sequences = [[dart], [dart.Mirrored], [dart, dart.Mirrored], [bothDaggers]] }],
    };

    /// <summary>Forgotten at his post, with one friend and cold fingers.</summary>
    public static readonly Duel LeftBehind = Duel with { Damage = (10.4f, 16), Band = (1, 1) };

    static Posture Flanking(float far) => Brandishing(0.1f, far).Moved(right: 0.45f * far, up: -0.04f);
    static Posture Through => Armed(-1.3f, -0.1f, 1.1f).Moved(right: -0.15f, ahead: 0.4f);
}
