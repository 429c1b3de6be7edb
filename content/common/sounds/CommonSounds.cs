using System.Reflection;
using Engine;

namespace Content;

/// <summary>What the sound player of every world knows by name.</summary>
public static class CommonSounds
{
    public static List<SoundName> All => Of(
        typeof(InterfaceSounds), typeof(RewardSounds), typeof(FightSounds), typeof(WarningSounds), typeof(BodySounds),
        typeof(HeroVoice), typeof(PowerSounds), typeof(RuneSounds), typeof(ChestMusic), typeof(Footsteps),
        typeof(StepsAbroad), typeof(ThingSounds), typeof(TreasureSounds), typeof(CreatureSounds), typeof(StorySounds));

    /// <summary>All sounds of some groups, so that none can be forgotten.</summary>
    public static List<SoundName> Of(params Type[] groups) =>
    [
        .. from type in groups
           from field in type.GetFields(BindingFlags.Public | BindingFlags.Static)
           from sound in field.GetValue(null) is SoundName one ? [one] : (IEnumerable<SoundName>)field.GetValue(null)!
           select sound,
    ];
}
