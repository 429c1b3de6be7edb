using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>What a scene of the fire world is heard and seen with.</summary>
public static class FireSenses
{
    /// <summary>What flies up from burnt ground.</summary>
    public static readonly Colour Ash = 0x6E6670;

    public static IEnumerable<SceneObject> Create()
    {
        var effects = Arrows.Effects();
        (effects.FX_Roar, effects.VolcanoMat, effects.VolcanoShiftMat) = (RoarWaves.Create(), Lava.Streaming, Lava.Falling);
        return [.. Senses.With(InTheCinders, effects, Ash), effects.FX_Roar, Fireballs.For(effects), Minions(), Openers.OfTheFire()];
    }

    /// <summary>The bodies of those who fight at somebody's sides.</summary>
    static SceneObject Minions()
    {
        var (hounds, pikemen) = (YoungHounds.InReserve(), Pikemen.InReserve());
        return new("Minions")
        {
            new MinionPool { typeALeft = hounds.Left, typeARight = hounds.Right, typeBLeft = pikemen.Left, typeBRight = pikemen.Right },
            hounds.Left, hounds.Right, pikemen.Left, pikemen.Right,
        };
    }

    static List<SoundName> InTheCinders =>
    [
        new Alias("music_offgame", FireMusic.Title),
        .. CommonSounds.Of(
            typeof(FireMusic), typeof(HoundsMusic), typeof(CinderAir), typeof(EmberSounds), typeof(HoundCries), typeof(ArcherySounds), typeof(WorksSounds), typeof(EncounterSounds),
            typeof(BeastCries), typeof(BeastBlows), typeof(KnightCries), typeof(SkaeCries)).Union(Meeting.CriesOf(FireFighters.All)),
    ];
}
