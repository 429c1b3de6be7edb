using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Murkjaw when the seal is off his throat: worn out, and a good deal less angry.</summary>
public static class MurkjawFreed
{
    static readonly Moment[] falls = [.. Hounds.Manner.Dies];

    public static readonly Sculpt Figure = new("murkjaw-freed", cell: 0.014f, triangles: 5200, Murkjaw.Hound.Describe);

    public static readonly Act Lies = new([(0, falls[^1].Posture!), (2, falls[^1].Posture!)]) { Loops = true, IsAbrupt = true };
    /// <summary>As he fell, only the other way and slower.</summary>
    public static readonly Act GetsUp = new([(0, falls[^1].Posture!), (0.5f, falls[5].Posture!), (1, falls[4].Posture!), (1.7f, Hounds.Manner.Rests.First)]);

    public const string Beaten = "Murkjaw where he fell";

    /// <summary>As he lies there until somebody takes it off him.</summary>
    public static SceneObject StillBound() => (Murkjaw.Fighter with { Acts = [Lies] }).Body(Beaten, begins: Lies);

    public static readonly Fighter Fighter = Murkjaw.Fighter with { Figure = Figure, Acts = [Lies, GetsUp] };
}
