using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.PirateMoves;
using static Content.Kelmar.ReefgrinMoves;

namespace Content.Kelmar;

/// <summary>The captain, from where the sea is darkest. He shows a light on one side, and strikes from the other.</summary>
public static class Reefgrin
{
    public static readonly Sculpt Figure = new("reefgrin", cell: 0.011f, triangles: 7600, ReefgrinFigure.Describe);

    public static readonly Portrait Icon = new("reefgrin-icon", Figure) { Middle = new(0, 1.05f, 0.1f), Height = 1.15f, ShownAt = 80, IsInRing = true };

    public static readonly Fighter Fighter = new(Character.ID.FishPirateCaptain)
    {
        Figure = Figure, Icon = Icon, Size = 1.9f, Framing = Framing.Close,
        Measures = FishBody.Measures with { LeftFist = new(0, -0.2f, 0.1f), Snout = new(0, 0.06f, 0.36f), Crown = new(0, 0.75f, 0) },
        Manner = ReefgrinMoves.Manner, Acts = [Baits], Voice = PirateCries.DeepVoice, Strolls = 1.2f,
        Wears = static body =>
        {
            PirateArms.GiveCutlass(body);
            body.Place("lureTip", new(0, -0.12f, 0)).Add(new Lamp { Colour = ReefgrinFigure.Light, Reach = 3.5f });
        },
    };

    /// <summary>He has everything that pirates have, and a crew.</summary>
    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (15.3f, 22.1f), Pays = (70, 70, 1), Music = SeaMusic.PiratesBattle, Band = (2, 2), Begins = ReefgrinScenes.Comes, Adds = Deckhands.Join,
        Rounds =
        [
            new Round
            {
                Health = 505, Poise = 80, Ends = Scripts.Rages,
                Sequences = [[Slash], [Lure], [Slash.Mirrored], [Kick]],
            }.IsInAHurry(),
            // Now he means it.
            new Round
            {
                Health = 535, Poise = 80, Ends = ReefgrinScenes.SitsDown,
                Sequences = [[Gulp], [Lure], [Slash.AndAtOnce, AndBack], [Cleave]],
            }.IsInAHurry(),
        ],
    };

    /// <summary>For a daily task, which finds him at his worst, but not for as long.</summary>
    public static readonly Duel Again = Duel.AtHisOwnPace() with
    {
        Damage = (14.3f, 21.4f), Rounds = [.. Duel.Rounds.Select(static round => round with { Health = round.Health * 0.81f })],
    };
}
