using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.Kelmar.TitanMoves;

namespace Content.Kelmar;

/// <summary>
/// A reef on legs, with the keel of a boat on his back. His claws wear a shield out, unless that goes up in the last moment; then they
/// wear him out.
/// </summary>
public static class TitanCrab
{
    public static readonly Sculpt Figure = new("titan-crab", cell: 0.02f, triangles: 7000, TitanFigure.Crab.Describe);
    public static readonly Portrait Icon = new("titan-crab-icon", Figure) { Middle = new(0, 0.86f, 0.2f), Height = 1.35f, Yaw = 18, ShownAt = 80, IsInRing = true };

    /// <summary>Tobric's. It stays on the sand where he has gone under.</summary>
    public static Sculpt Keel => TitanFigure.Keel;
    /// <summary>Off his back it is as large as on it.</summary>
    public static float KeelSize => KeelBearer.Size * Fighter.Size;

    public static readonly Fighter Fighter = new(Character.ID.CrabBoss)
    {
        Figure = Figure, Icon = Icon, Size = 2.4f, Framing = new(Apart: 4, From: new(4, 2.3f, -3.4f), To: new(0, 1.7f, 2.2f), FieldOfView: 52),
        Measures = Crab.Measures with { Target = ("head", new(0, -0.13f, 0.08f)), Fist = new(0, 0, 0.95f), LeftFist = null, Crown = new(0, 0.75f, -0.2f) },
        Manner = TitanMoves.Manner with { Guard = TitanMoves.Manner.Guard with { Counter = SuddenSlam } }, Voice = CrabCries.TitanVoice, Strolls = 0.5f,
        Acts = [Peeps, Rises, Sinks], Sleeps = TitanMoves.Manner.Rest, Wears = KeelBearer.On,
        Burst = new("TitanBurst") { Puff(SeaSenses.Sand, 2, 20, 8, 1), Splinters(SeaSenses.Sand, 32, 9, 0.16f, 1.2f) },
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (23, 44), Pays = (90, 90, 1), Music = SeaMusic.GreatBattle, Begins = TitanScenes.Wakes,
        Rounds =
        [
            new Round
            {
                Health = 360, Poise = 55, Ends = Scripts.Rages,
                Sequences = [[Slam], [Reap], [Fell, Reap.Mirrored]],
            }.IsInAHurry(),
            new Round
            {
                Health = 550, Poise = 55, Ends = TitanScenes.GoesUnder,
                Sequences = [[Slam.AndAtOnce, SecondSlam.Mirrored], [LateSlam.Mirrored, Reap], [Fell, Reap.Mirrored]],
            }.TakesHisTime(),
        ],
    };

    /// <summary>For a daily task. By then he has found himself another boat, and is in no hurry.</summary>
    public static readonly Duel Again = Duel with
    {
        Damage = (15, 28),
        Rounds =
        [
            (Duel.Rounds[0] with { Health = 315, Poise = 40 }).TakesHisTime(),
            Duel.Rounds[1] with { Health = 485, Poise = 40, Pause = (0.3f, 0.5f), GuardsFor = (1.5f, 1.8f) },
        ],
    };
}
