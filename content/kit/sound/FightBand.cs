using Workshop;

namespace Content;

/// <summary>Who plays while there is a fight. Each has a place of his own, so that a score only says how loud, and what.</summary>
public static class FightBand
{
    public static Stave Fiddles(Curve loudness, string notes) => new(new Fiddle(), notes) { Volume = 0.34f, Pan = -0.6f, Loudness = loudness };
    public static Stave Horns(Curve loudness, string notes) => new(new Horn(), notes) { Volume = 0.62f, Loudness = loudness };
    public static Stave Flutes(Curve loudness, string notes) => new(new Flute(), notes) { Volume = 0.78f, Loudness = loudness };
    public static Stave Bells(Curve loudness, string notes) => new(new Chimes(), notes) { Volume = 0.3f, Loudness = loudness };
    public static Stave Bellows(Curve loudness, string notes) => new(new Squeezebox(), notes) { Volume = 0.68f, Loudness = loudness };

    /// <summary>On both sides.</summary>
    public static Stave Lutes(Curve loudness, string notes) => new(new Lute(), notes) { Volume = 0.38f, IsWide = true, Loudness = loudness };

    /// <inheritdoc cref="Lutes"/>
    public static Stave Voices(Curve loudness, string notes) => new(new Choir(), notes) { Volume = 0.56f, IsWide = true, Loudness = loudness };

    public static Stave GreatDrum(Curve loudness, string notes) => new(new Drum(), notes) { Volume = 0.36f, Loudness = loudness };
    public static Stave SideDrum(Curve loudness, string notes) => new(new Drum(), notes) { Volume = 0.28f, Pan = -0.7f, Loudness = loudness };
    public static Stave HandDrums(Curve loudness, string notes) => new(new HandDrum(), notes) { Volume = 1, Pan = 0.8f, Loudness = loudness };
}
