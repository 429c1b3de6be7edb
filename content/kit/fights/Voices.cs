using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Makes an enemy's voice of his shouts and his cries of pain, with the noises that go with his weight.</summary>
public static class Voices
{
    public static BeastSounds Light(SoundName[] shouts, SoundName[] pains, SoundName block) => new()
    {
        beastGroan = shouts, beastHit = pains, beastBlock = block, groarCustomVolume = 0.7f,
        beastSwish = FightSounds.SwordSwings, beastThrowSwish = FightSounds.SwordSwings, beastHitGroundVariants = BodySounds.Scuffs,
    };

    public static BeastSounds Heavy(SoundName[] shouts, SoundName[] pains) => new()
    {
        beastGroan = shouts, beastHit = pains, beastBlock = BeastBlows.Block,
        beastSwish = BeastBlows.Swishes, beastThrowSwish = BeastBlows.Throws, beastHitGroundVariants = BeastBlows.GroundHits,
    };
}
