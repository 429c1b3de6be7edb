using Engine;
using Workshop;
using Wyrmbinder;
using static Content.SmallFolk;

namespace Content.Frisel;

/// <summary>A goblin with a club, under a fur hat that was somebody else's. His blows come in quick pairs.</summary>
public static class Marauder
{
    static readonly Colour fur = 0xE4DCCB, felt = 0x3F6FA8;

    public static readonly Sculpt Figure = new("marauder", cell: 0.009f, triangles: 4000, s =>
    {
        Goblin.Describe(s);
        s.Detail(0.011f, () =>
        {
            s.Ring("head", new(0, 1, 0.05f), 0.125f, 0.042f, fur).Turned(-10, 0, 5).Soft(0.012f);
            s.Strand("head", new(0, 1.02f, 0.04f), new(0, 1.25f, 0), new(0.14f, 1.19f, -0.1f), 0.115f, 0.025f, felt).Hard();
            s.Ball("head", new(0.17f, 1.16f, -0.12f), 0.05f, fur).Hard();
            s.BothSides((_, x) => s.Ball("chest", new(x * 0.14f, 0.705f, -0.005f), 0.075f, fur).Squashed(1.15f, 0.7f, 1.1f).Turned(0, 0, x * -25).Hard());
        });
    });

    public static readonly Portrait Icon = Goblin.Icon("marauder-icon", Figure);

    public static readonly Fighter Fighter = new(Character.ID.IceMarauder)
    {
        Figure = Figure, Icon = Icon, Size = 1.5f, Measures = Goblin.Measures, Framing = Framing.Close with { Apart = 2.55f },
        Manner = Goblin.Manner, Voice = GoblinCries.Voice,
        Wears = static body => GoblinArms.Give(body, GoblinArms.Club),
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (20.2f, 33.8f), Pays = (30, 20, 0), Music = SnowMusic.Battle,
        Rounds =
        [
            new()
            {
                Health = 810, Poise = 70, Pause = (1.3f, 2),
                Sequences = [[Swing.AndAtOnce, AndBack], [Backhand.AndAtOnce, AndForth], [Chop], [Leap]],
                WhenHard = [[Chop, Backhand.AndAtOnce, AndForth]],
            },
        ],
    };

    /// <summary>He has stars to sell, and nobody to share with: where others strike twice, he does so three times.</summary>
    public static readonly Duel StarSeller = Duel with
    {
        Damage = (13.8f, 23.3f),
        Rounds =
        [
            Duel.Rounds[0] with
            {
                Health = 870,
                Sequences = [[Swing.AndAtOnce, AndBack.AndAtOnce, AndForth], [Chop], [Backhand.AndAtOnce, AndForth.AndAtOnce, AndBack], [Chop, Leap]],
                WhenHard = [],
            },
        ],
    };

    /// <summary>He wants to try his edge on a shield, and on nothing else.</summary>
    public static readonly Duel FreshlySharpened = Duel with { Rounds = [Duel.Rounds[0] with { Sequences = [[Leap], [Leap], [Swing], [Leap]], WhenHard = [] }] };

    /// <summary>With a small friend, who throws until he loses his patience.</summary>
    public static readonly Duel WithAFriend = Duel with
    {
        Damage = (17.9f, 29.9f), Band = (1, 1), Adds = Throwers.JoinAndPounce,
        Rounds = [Duel.Rounds[0] with { Health = 890, Pause = (1.8f, 2.5f) }],
    };

    public static readonly Duel WithTwoFriends = WithAFriend with { Band = (2, 2) };
}
