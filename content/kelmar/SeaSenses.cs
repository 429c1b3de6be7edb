using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What a scene of the sea world is heard and seen with.</summary>
public static class SeaSenses
{
    /// <summary>What flies up from a beach.</summary>
    public static readonly Colour Sand = 0xE8CC94;

    public static IEnumerable<SceneObject> Create() => [.. Senses.With(ByTheSea, new KelmarEffects(), Sand), new("Currents") { SeaWaters.Currents() }];

    static List<SoundName> ByTheSea =>
        [.. CommonSounds.Of(typeof(BeastCries), typeof(BeastBlows), typeof(EncounterSounds), typeof(WaterSounds), typeof(FishingSounds), typeof(FishingMusic), typeof(SeaMusic)).Union(Meeting.CriesOf(SeaFighters.All))];
}
