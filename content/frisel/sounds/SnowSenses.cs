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
        GenericItemParticles = new("GenericItemParticles") { EffectKit.Motes(0xFFE08A, 10, 0.4f) },
        GenericDistanceEffect = new("GenericDistanceEffect") { EffectKit.Motes(0xFFFFFF, 6, 0.5f, 1.4f) },
        BlueMushroomParticles = new("BlueMushroomParticles") { EffectKit.Motes(0x62B8FF, 10, 0.4f, 0.5f) },
        RedMushroomParticles = new("RedMushroomParticles") { EffectKit.Motes(0xFF6A5A, 10, 0.4f, 0.5f) },
        FrostBerriesParticles = new("FrostBerriesParticles") { EffectKit.Motes(0xA8C8FF, 10, 0.4f, 0.5f) },
    };

    static List<SoundName> InTheSnow =>
    [
        .. CommonSounds.Of(
            typeof(SnowMusic), typeof(SnowAir), typeof(PlaceAir), typeof(SnowSounds), typeof(SnowWorldSounds), typeof(BeastCries),
            typeof(BeastBlows), typeof(EncounterSounds), typeof(GoblinWhines), typeof(WolfPants)).Union(Meeting.CriesOf(SnowFighters.All)),
    ];
}
