using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Makes an enemy's voice of his shouts and his cries of pain, with the noises that go with his weight. The blow has to be felt
/// first, so he is softer than the blade, and doesn't cry out each time.
/// </summary>
public static class Voices
{
    const float Shouts = 0.42f, Pains = 0.42f;
    const int HitsToACry = 3;

    public static BeastSounds Light(SoundName[] shouts, SoundName[] pains, SoundName block, bool isHard = false) => new()
    {
        beastGroan = shouts, beastHit = pains, beastBlock = block, groarCustomVolume = Shouts, hitCustomVolume = Pains, hitsToACry = HitsToACry,
        struck = isHard ? FightSounds.SwordHitsOnHard : [],
        beastSwish = FightSounds.FoesSwings, beastThrowSwish = FightSounds.FoesSwings, beastHitGroundVariants = BodySounds.Scuffs,
    };

    public static BeastSounds Heavy(SoundName[] shouts, SoundName[] pains, bool isHard = false) => new()
    {
        beastGroan = shouts, beastHit = pains, beastBlock = BeastBlows.Block, groarCustomVolume = Shouts, hitCustomVolume = Pains, hitsToACry = HitsToACry,
        struck = isHard ? FightSounds.SwordHitsOnHard : [],
        beastSwish = BeastBlows.Swishes, beastThrowSwish = BeastBlows.Throws, beastHitGroundVariants = BeastBlows.GroundHits,
    };
}
