using Workshop;
using static Content.Airs;

namespace Content.Frisel;

/// <summary>The air of the places beside the great road.</summary>
public static class PlaceAir
{
    /// <summary>The tail of the storm, with snow hissing over the crust.</summary>
    public static readonly SoundEffect Trail = Loop("ambient_trail", Wind(260, 520, 1.2f), Whistle(392, 523, 0.35f), Hiss(7000, 0.14f));

    public static readonly SoundEffect Den = Loop("ambient_den", Wind(170, 260, 1.4f), Whistle(196, 233, 0.5f));

    /// <summary>Banners flap, and the bell hums to itself.</summary>
    public static readonly SoundEffect Ledge = Loop("ambient_ledge", Wind(380, 760, 1), Whistle(293, 294, 0.4f),
        new Noise { Volume = 0.3f, From = 120, UpTo = 900, Flutter = 9, Loudness = Breaths(0.3f, 1) });

    /// <summary>It rushes, and gurgles under the ice at its banks.</summary>
    public static readonly SoundEffect River = Loop("ambient_river", Wind(220, 320, 1),
        new Noise { Volume = 0.5f, From = 500, UpTo = 4200, Flutter = 3, Loudness = Breaths(0.9f, 1) },
        new Noise { Volume = 0.5f, Grains = 40, Strain = 0.3f, Resonances = [new(540, 9), new(880, 9, 0.7f), new(1350, 8, 0.5f)],
            Loudness = Breaths(1, 1) });

    /// <summary>Fires, and bones that rattle on their strings.</summary>
    public static readonly SoundEffect Goblins = Loop("ambient_goblins", Wind(200, 330, 1.2f),
        new Noise { Volume = 0.3f, From = 60, UpTo = 330, Flutter = 8, Loudness = Breaths(1, 1) },
        new Noise { Volume = 0.45f, Grains = 9, Strain = 0.2f, Resonances = [new(950, 12), new(1480, 12, 0.8f)],
            Loudness = Breaths(0.2f, 1) });

    public static readonly SoundEffect Lake = Loop("ambient_lake", Wind(140, 200, 2), Hiss(2500, 0.2f), Whistle(1175, 1319, 0.1f));

    /// <summary>The wind finds a chord between the stones.</summary>
    public static readonly SoundEffect Circle = Loop("ambient_circle", Wind(240, 420, 1.2f), Whistle(220, 221, 0.5f),
        Whistle(330, 331, 0.4f), Whistle(587, 588, 0.2f));

    /// <summary>The cave breathes.</summary>
    public static readonly SoundEffect Hollow = Loop("ambient_hollow", Wind(80, 150, 2.5f), Whistle(147, 156, 0.6f));

    /// <summary>No wind at all; it drips.</summary>
    public static readonly SoundEffect Hall = Loop("ambient_hall", Wind(90, 110, 3),
        new Noise { Volume = 0.5f, Grains = 1.2f, Strain = 0.1f, Resonances = [new(1568, 60), new(2093, 60, 0.6f)],
            Loudness = Breaths(1, 1) });

    /// <summary>One of the pack, and one who is much larger.</summary>
    public static readonly SoundEffect[] Howls = [Howl(0, 520), Howl(1, 330)];

    public static readonly SoundEffect Owl = new("ambient_owl")
    {
        Volume = 0.25f,
        Layers = [Hoot(0, 0.35f), Hoot(0.9f, 0.14f), Hoot(1.15f, 0.6f)]
    };

    static Noise Hoot(float at, float seconds) =>
        new() { At = at, Resonances = [new([(0, 410), (seconds, 370)], 70)],
            Loudness = [(0, 0), (0.05f, 1), (seconds, 0.7f), (seconds + 0.12f, 0)] };

    static SoundEffect Howl(int number, float pitch) => new($"ambient_howl{number}")
    {
        Volume = 0.25f,
        Layers =
        [
            new Noise
            {
                Resonances = [new([(0, pitch * 0.65f), (0.6f, pitch), (2, pitch * 0.94f), (3.2f, pitch * 0.7f)], 90)],
                Loudness = [(0, 0), (0.5f, 1), (2.2f, 0.85f), (3.2f, 0)],
            },
        ],
    };
}
