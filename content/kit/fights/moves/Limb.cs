using System.Numerics;

namespace Content;

/// <summary>What a blow is struck with, and lights up before it: from one bone to the end of another.</summary>
public sealed record Limb(string From, string To)
{
    public static readonly Limb RightArm = new("foreR", "handR"), LeftArm = RightArm.Mirrored, Head = new("head", "head");

    /// <summary>For a belly, a tail or a boot, of which a fighter's <see cref="Measures"/> know nothing.</summary>
    public (Vector3 End, float Thickness)? Shape { get; init; }

    public Limb Mirrored => this with { From = Posture.OtherSide(From), To = Posture.OtherSide(To) };

    public override string ToString() => To;
}
