using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What a scene of the sea world is heard and seen with.</summary>
public static class SeaSenses
{
    /// <summary>What flies up from a beach.</summary>
    public static readonly Colour Sand = 0xE8CC94;

    public static IEnumerable<SceneObject> Create()
    {
        var (effects, bodies) = (Pickups(), new MinionPool());
        SceneObject[] senses =
        [
            .. Senses.With(ByTheSea, effects, Sand), new("Currents") { SeaWaters.Currents() },
            new("MinionPool") { bodies }, .. Deckhands.InReserve(effects, bodies), .. CrabBand.InReserve(bodies),
            Openers.OfTheSea(),
        ];
        SandTrail.KeepBeside(effects);
        return senses;
    }

    static KelmarEffects Pickups() => new()
    {
        GenericItemParticles = Sparkles.Gold, GenericDistanceEffect = Glimmers.Reach, GoldBagParticles = Sparkles.Gold, FlowerPurpleParticles = Sparkles.Purple,
        TropicalPlantParticles = Sparkles.Leaf, CrabEggParticles = Sparkles.Pearl, BottleMapParticles = Sparkles.Glass,
    };

    static List<SoundName> ByTheSea =>
    [
        new Alias("music_offgame", SeaMusic.Title),
        .. CommonSounds.Of(
            typeof(BeastCries), typeof(BeastBlows), typeof(EncounterSounds),
            typeof(WaterSounds), typeof(ShoreAir), typeof(TotemSounds), typeof(SeaMusic),
            typeof(FishingSounds), typeof(FishingMusic),
            typeof(CrabSounds), typeof(PirateSounds), typeof(KelmarCries))
            .Union(Meeting.CriesOf(SeaFighters.All)),
    ];
}
