namespace Content;

/// <summary>What a blow is struck with, and lights up before it: from one bone to the end of another.</summary>
public sealed record Limb(string From, string To)
{
    public static readonly Limb RightArm = new("foreR", "handR"), LeftArm = RightArm.Mirrored, Head = new("head", "head");

    public Limb Mirrored => new(Posture.OtherSide(From), Posture.OtherSide(To));
}
