using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>
/// A boat with a gap in the rail at both ends, and a step there that juts out a little, to fight from. Its bow lies along z, its deck
/// 0.18 above the water that it floats on.
/// </summary>
public sealed record Hull(string Name) : IHasParts
{
    /// <summary>Half of it.</summary>
    public required float Length { get; init; }
    public required float Width { get; init; }
    /// <summary>Above the water.</summary>
    public float Rail { get; init; } = 0.72f;
    public required Colour[] Planks { get; init; }
    public required Colour Trim { get; init; }
    public required Colour Deck { get; init; }
    /// <summary>Up to the water.</summary>
    public Colour? Tar { get; init; }

    /// <summary>Mast, sail, and what else stands about. It hangs on the bone that is given.</summary>
    public required Action<Sculptor, string> Carries { get; init; }
    /// <summary>What its bow looks like.</summary>
    public Action<Sculptor, string>? Figurehead { get; init; }

    /// <summary>Half of the ball that it is cut from. Its middle is as high as the rail.</summary>
    public Vector3 Belly => new(Width, Rail + 0.55f, Length);

    /// <summary>Where somebody stands who fights over the bow.</summary>
    public float Fighter => Length - 1.9f;

    public IEnumerable<object> Parts => [Whole, Bare, Ribs, Broken];

    public Sculpt Whole => field ??= new(Name, cell: 0.05f, triangles: 4200, s =>
    {
        s.Bone("root", null, default);
        s.Bone("mast", "root", new(0, 0.2f, 0));
        Build(s, "root", 1, -1);
        Carries(s, "mast");
        Figurehead?.Invoke(s, "root");
    });

    /// <summary>Not yet with anything on it.</summary>
    public Sculpt Bare => field ??= new(Name + "-bare", cell: 0.05f, triangles: 2600, s =>
    {
        Build(s, "root", 1, -1);
        Figurehead?.Invoke(s, "root");
    });

    /// <summary>What holds its planks.</summary>
    public Sculpt Ribs => field ??= new(Name + "-ribs", cell: 0.045f, triangles: 1200, s =>
    {
        Colour log = 0xB98A5A;
        foreach (var end in (float[])[-1, 1])
            s.Strand("root", new(0, -0.42f, 0), new(0, -0.45f, end * Length * 0.9f), new(0, Rail + 0.2f, end * (Length - 0.12f)), 0.1f, 0.08f, log).Hard();
        for (var i = -4; i <= 4; i++)
        {
            var z = i * Length * 0.2f;
            var wide = MathF.Sqrt(1 - z * z / Length / Length) * (Width - 0.08f);
            s.BothSides((_, x) => s.Strand("root", new(0, -0.42f, z), new(x * wide, -0.5f, z), new(x * wide, Rail - 0.08f, z), 0.07f, 0.05f, i % 2 == 0 ? log : 0x9A6E44).Hard());
        }
    });

    /// <summary>In two, with the mast by the board.</summary>
    public Sculpt Broken => field ??= new(Name + "-broken", cell: 0.06f, triangles: 4600, s =>
    {
        s.Bone("root", null, default);
        s.Bone("fore", "root", new(0, -0.3f, 0.5f));
        s.Bone("aft", "root", new(0, -0.3f, -0.5f));
        s.Bone("mast", "aft", new(0, 0.2f, 0));
        Half("fore", 1);
        Half("aft", -1);
        Carries(s, "mast");
        Figurehead?.Invoke(s, "fore");

        void Half(string bone, float end) => s.Detail(0.06f, () =>
        {
            Build(s, bone, end);
            s.Box(bone, new(0, 0, -end * (Length + 2)), new(5, 4, Length + 2), 0, Deck).Carving().Hard();
            for (var i = -3; i <= 3; i++) s.Gem(bone, new(i * Width * 0.3f, 0, 0), 0.75f + 0.2f * (i * i % 3), Deck).Squashed(0.3f, 1.4f, 1).Carving().Hard();
        });
    });

    void Build(Sculptor s, string bone, params float[] ends)
    {
        var middle = new Vector3(0, Rail, 0);
        s.Ball(bone, middle, 1, Planks[0]).Squashed(Belly.X, Belly.Y, Belly.Z).Soft(0.02f);
        s.Box(bone, new(0, Rail + 4, 0), new(6, 4, Length + 3), 0, Trim).Carving().Hard();
        s.Ball(bone, middle, 1, Planks[0]).Squashed(Width - 0.14f, Rail + 0.35f, Length - 0.16f).Carving().Hard();
        // Strakes, each of its own colour.
        for (var i = 0; i < 4; i++)
            s.Box(bone, new(0, Rail - 0.14f - i * 0.24f, 0), new(6, 0.1f, Length + 1), 0, Planks[(i + 1) % Planks.Length]).Painting().Soft(0.015f);
        if (Tar is { } tar) s.Box(bone, new(0, -1.82f, 0), new(6, 2, Length + 1), 0, tar).Painting().Soft(0.02f);
        // Its rim ends in the middle of the wall: it neither leaves a gap nor comes out on the other side.
        var wall = MathF.Sqrt(1 - MathF.Pow((Rail - 0.03f) / (Rail + 0.45f), 2));
        s.Ball(bone, new(0, 0.03f, 0), 1, Deck).Squashed(Width * wall, 0.15f, Length * wall).Hard();
        // Neither the strakes nor the tar are seen from inside.
        s.Box(bone, new(0, -0.1f, 0), new(Width, 0.36f, Length), 0, Deck).Painting().OnTop(0.35f).Hard();
        foreach (var x in (float[])[-0.5f, 0, 0.5f]) s.Box(bone, new(x * Width, 0, 0), new(Width * 0.125f, 0.25f, Length * 0.8f), 0, Colour.Mix(Deck, Planks[^1], 0.16f)).Painting().OnTop(0.35f).Hard();
        s.Ring(bone, middle, 1, 0.06f, Trim).Squashed(Width - 0.05f, 1.15f, Length - 0.05f).Hard();
        foreach (var end in ends)
        {
            // A gap in the rail, and the step in it.
            s.Box(bone, new(0, Rail + 0.05f, end * Length), new(0.5f, Rail - 0.14f, 0.7f), 0, Trim).Carving().Hard();
            s.Detail(0.05f, () =>
            {
                s.Box(bone, new(0, 0.11f, end * (Length - 0.6f)), new(0.46f, 0.07f, 1.1f), 0.03f, Deck).Hard();
                s.BothSides((_, x) =>
                {
                    s.Limb(bone, new(x * 0.52f, -0.1f, end * (Length - 0.35f)), new(x * 0.55f, Rail + 0.32f, end * (Length - 0.3f)), 0.08f, 0.07f, Trim).Hard();
                    s.Ball(bone, new(x * 0.55f, Rail + 0.36f, end * (Length - 0.3f)), 0.11f, Trim).Hard();
                });
            });
        }
    }
}
