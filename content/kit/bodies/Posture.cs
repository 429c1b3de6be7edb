using System.Numerics;
using Engine;

namespace Content;

/// <summary>
/// How a body is held, a limb a line, each from the trunk outwards. A negative pitch lifts an arm or a leg forward, a positive
/// one bends a knee. Joints that are left out keep moving between the postures that name them.
/// </summary>
public sealed record Posture
{
    public static readonly Posture AtEase = new();

    /// <summary>Where the hips are, in metres from their place at ease.</summary>
    public Vector3? Shift { get; init; }
    /// <summary>Hips, spine and chest.</summary>
    public Bend[] Trunk { get; init; } = [];
    /// <summary>Neck, head and jaw.</summary>
    public Bend[] Head { get; init; } = [];
    /// <summary>Shoulder, elbow and wrist.</summary>
    public Bend[] ArmL { get; init; } = [];
    public Bend[] ArmR { get; init; } = [];
    /// <summary>Hip, knee and ankle.</summary>
    public Bend[] LegL { get; init; } = [];
    public Bend[] LegR { get; init; } = [];
    public Bend[] Tail { get; init; } = [];
    /// <summary>A scarf or a cloak.</summary>
    public Bend? Cloth { get; init; }
    /// <summary>One of <see cref="Mien"/>.</summary>
    public (string Bone, Bend Bend)[] Face { get; init; } = [];
    /// <summary>What few bodies have: wings, claws, a lantern.</summary>
    public (string Bone, Bend Bend)[] Others { get; init; } = [];

    /// <summary>The right one, and the left as its mirror image.</summary>
    public Bend[] Arms { init => (ArmR, ArmL) = (value, Mirror(value)); }
    public Bend[] Legs { init => (LegR, LegL) = (value, Mirror(value)); }

    public Posture Mirrored => new()
    {
        Shift = Shift * new Vector3(-1, 1, 1),
        Trunk = Mirror(Trunk),
        Head = Mirror(Head),
        ArmL = Mirror(ArmR),
        ArmR = Mirror(ArmL),
        LegL = Mirror(LegR),
        LegR = Mirror(LegL),
        Tail = Mirror(Tail),
        Cloth = Cloth?.Mirrored,
        Face = Face,
        Others = [.. Others.Select(static other => (OtherSide(other.Bone), other.Bend.Mirrored))],
    };

    /// <summary>The same in another place.</summary>
    public Posture Moved(float right = 0, float up = 0, float ahead = 0) => this with { Shift = (Shift ?? default) + new Vector3(right, up, ahead) };

    /// <summary>The bone that is this one's mirror image.</summary>
    public static string OtherSide(string bone) => bone[^1] switch { 'L' => bone[..^1] + 'R', 'R' => bone[..^1] + 'L', _ => bone };

    internal Key At(float seconds, Ease ease)
    {
        var key = new Key(seconds, ease) { Shift = Shift };
        Set(Trunk, "hips", "spine", "chest");
        Set(Head, "neck", "head", "jaw");
        Set(ArmL, "armL", "foreL", "handL");
        Set(ArmR, "armR", "foreR", "handR");
        Set(LegL, "legL", "shinL", "footL");
        Set(LegR, "legR", "shinR", "footR");
        Set(Tail, "tail", "tailTip");
        if (Cloth is { } cloth) key["cloth"] = cloth;
        foreach (var (bone, bend) in Face.Concat(Others)) key[bone] = bend;
        return key;

        void Set(Bend[] limb, params ReadOnlySpan<string> bones)
        {
            for (var i = 0; i < limb.Length; i++) key[bones[i]] = limb[i];
        }
    }

    static Bend[] Mirror(Bend[] limb) => Array.ConvertAll(limb, static bend => bend.Mirrored);
}
