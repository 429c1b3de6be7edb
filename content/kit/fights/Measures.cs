using System.Numerics;

namespace Content;

/// <summary>The places of a body that a fight has to know, in metres of its figure as it stands at ease.</summary>
public sealed record Measures
{
    /// <summary>Where the hero's blade meets it: a bone, and the way from there to the skin.</summary>
    public required (string Bone, Vector3 Way) Target { get; init; }
    /// <summary>The right one and the left one, and the feet that stand out the farthest. Not every body has such.</summary>
    public string[] Hands { get; init; } = ["handR", "handL"];
    public string[] Feet { get; init; } = ["footR", "footL"];
    /// <summary>From the right wrist to the end of what it strikes with, and from the left one if that differs.</summary>
    public Vector3 Fist { get; init; }
    public Vector3? LeftFist { get; init; }
    /// <summary>From the head's bone to what it bites or butts with, and to its highest point.</summary>
    public required Vector3 Snout { get; init; }
    public required Vector3 Crown { get; init; }
    /// <summary>The radius of a forearm with all that is on it.</summary>
    public required float Thickness { get; init; }

    /// <summary>What sticks out the farthest.</summary>
    internal (string Bone, Vector3 Way)[] Ends =>
        [("head", Crown), ("hips", default), .. Feet.Select(static foot => (foot, default(Vector3))), .. Hands.Select(hand => (hand, EndOf(hand)))];

    /// <summary>From a bone to the end of the limb that it is the last of.</summary>
    internal Vector3 EndOf(string bone) => Array.IndexOf(Hands, bone) switch
    {
        0 => Fist,
        1 => LeftFist ?? Fist with { X = -Fist.X },
        _ => bone == "head" ? Snout : default,
    };
}
