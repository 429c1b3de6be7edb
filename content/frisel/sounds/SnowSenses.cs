using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>What a scene of the snow world is heard and seen with.</summary>
public static class SnowSenses
{
    public static IEnumerable<SceneObject> Create() => Create(Pickups());

    /// <summary>The same where goblins fight, who need their bodies and their daggers.</summary>
    public static IEnumerable<SceneObject> WithGoblins()
    {
        var effects = Pickups();
        return [.. Create(effects), .. Throwers.InReserve(effects)];
    }

    static SceneObject[] Create(FriselEffects effects) => Senses.With(InTheSnow, effects, WorldEffects.Snow);

    static FriselEffects Pickups() => new()
    {
        GenericItemParticles = Sparkles.Gold, GenericDistanceEffect = Glimmers.Reach,
        BlueMushroomParticles = Sparkles.Blue, RedMushroomParticles = Sparkles.Red, FrostBerriesParticles = Sparkles.Frost,
    };

    static List<SoundName> InTheSnow =>
    [
        .. CommonSounds.Of(
            typeof(SnowMusic), typeof(SnowAir), typeof(PlaceAir), typeof(SnowSounds), typeof(SnowWorldSounds), typeof(BeastCries),
            typeof(BeastBlows), typeof(EncounterSounds), typeof(GoblinWhines), typeof(WolfPants)).Union(Meeting.CriesOf(SnowFighters.All)),
    ];
}
