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
    /// <inheritdoc cref="Key.Under"/>
    public float Under { get; init; }
    /// <inheritdoc cref="Key.Floats"/>
    public bool Floats { get; init; }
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
        Under = Under,
        Floats = Floats,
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

    /// <summary>Where somebody gets who comes here from another posture and can't stop at once.</summary>
    public Posture Past(Posture from, float share = 0.15f)
    {
        return this with
        {
            Shift = (Shift ?? default) + ((Shift ?? default) - (from.Shift ?? default)) * share,
            Trunk = Further(Trunk, from.Trunk), Head = Further(Head, from.Head), Tail = Further(Tail, from.Tail),
            ArmL = Further(ArmL, from.ArmL), ArmR = Further(ArmR, from.ArmR), LegL = Further(LegL, from.LegL), LegR = Further(LegR, from.LegR),
        };

        Bend[] Further(Bend[] limb, Bend[] before) => [.. limb.Select((bend, i) => i < before.Length ? bend.Past(before[i], share) : bend)];
    }

    /// <summary>The same on legs that walk or run.</summary>
    /// <param name="reach">How long the steps become.</param>
    /// <param name="bent">So many degrees go into each knee, and the feet stay level.</param>
    /// <param name="apart">The same for feet that stand wide.</param>
    public Posture On(Posture legs, float reach = 1, float bent = 0, float apart = 0)
    {
        return this with { Shift = legs.Shift, LegL = Stepping(legs.LegL, -apart), LegR = Stepping(legs.LegR, apart) };

        Bend[] Stepping(Bend[] leg, float outward)
        {
            var further = (reach - 1) * leg[0].Pitch - bent;
            return
            [
                leg[0] with { Pitch = leg[0].Pitch + further, Roll = leg[0].Roll + outward }, leg[1] with { Pitch = leg[1].Pitch + 2 * bent },
                leg[2] with { Pitch = leg[2].Pitch - further - 2 * bent, Roll = leg[2].Roll - outward },
            ];
        }
    }

    /// <summary>The bone that is this one's mirror image.</summary>
    public static string OtherSide(string bone) => bone[^1] switch { 'L' => bone[..^1] + 'R', 'R' => bone[..^1] + 'L', _ => bone };

    /// <summary>Every joint that it names.</summary>
    public IEnumerable<(string Bone, Bend Bend)> Joints =>
    [
        .. Of(Trunk, "hips", "spine", "chest"), .. Of(Head, "neck", "head", "jaw"),
        .. Of(ArmL, "armL", "foreL", "handL"), .. Of(ArmR, "armR", "foreR", "handR"),
        .. Of(LegL, "legL", "shinL", "footL"), .. Of(LegR, "legR", "shinR", "footR"),
        .. Of(Tail, "tail", "tailTip"), .. Cloth is { } cloth ? [("cloth", cloth)] : ((string, Bend)[])[], .. Face, .. Others,
    ];

    internal Key At(float seconds, Ease ease)
    {
        var key = new Key(seconds, ease) { Shift = Shift, Under = Under, Floats = Floats };
        foreach (var (bone, bend) in Joints) key[bone] = bend;
        return key;
    }

    static IEnumerable<(string, Bend)> Of(Bend[] limb, params string[] bones) => bones.Zip(limb);

    static Bend[] Mirror(Bend[] limb) => Array.ConvertAll(limb, static bend => bend.Mirrored);
}
