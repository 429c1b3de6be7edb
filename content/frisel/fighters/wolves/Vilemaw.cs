using Workshop;
using static Content.HoundBlows;

namespace Content.Frisel;

/// <summary>Murkjaw's brother, who comes for the daily task: as black, with a mane like rust and poisonous teeth. His chains begin with a feint.</summary>
public static class Vilemaw
{
    public static readonly Sculpt Figure = new("vilemaw", cell: 0.014f, triangles: 5000,
        (Murkjaw.Hound with { Back = 0x5A2A1C, Pale = 0x6E5A4C, Eyes = 0x9CFF5A, Girth = 0.95f, Mane = 1.65f, Ears = 0.8f, Fangs = 2.4f }).Describe);

    public static readonly Portrait Icon = Hound.Icon("vilemaw-icon", Figure);

    /// <summary>His brother would throw himself on who strikes at his guard. He reaches round.</summary>
    static readonly Blow claw = SecondSweep with { Name = nameof(claw), IsHeavy = true, Pace = 0.75f };

    static readonly Guard guard = Hounds.Manner.Guard with { Counter = claw, OtherCounter = claw.Mirrored };

    public static readonly Fighter Fighter = Murkjaw.Fighter with
    {
        Title = "", Figure = Figure, Icon = Icon, Manner = Hounds.Manner with { Guard = guard },
    };

    public static readonly Duel Duel = Murkjaw.Duel.AtHisOwnPace() with
    {
        Fighter = Fighter, Damage = (10.8f, 17.5f), Poison = (40, Takes: 2),
        Rounds =
        [
            Murkjaw.Duel.Rounds[0] with
            {
                Health = 940,
                WhenHard = [[Feint.AndAtOnce, SecondSweep.Mirrored.AndAtOnce, SuddenSlam], [Feint.Mirrored.AndAtOnce, SecondSweep]],
            },
        ],
    };
}
