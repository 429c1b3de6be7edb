using Engine;

namespace Content.Skae;

/// <summary>What a scene of the fire world is heard and seen with.</summary>
public static class FireSenses
{
    /// <summary>What flies up from burnt ground.</summary>
    public static readonly Colour Ash = 0x6E6670;

    public static IEnumerable<SceneObject> Create() => Senses.With(InTheCinders, Arrows.Effects(), Ash);

    static List<SoundName> InTheCinders =>
        [.. CommonSounds.Of(typeof(BeastCries), typeof(BeastBlows), typeof(EncounterSounds), typeof(ArcherySounds), typeof(WorksSounds), typeof(HoundsMusic), typeof(FireMusic)).Union(Meeting.CriesOf(FireFighters.All))];
}
