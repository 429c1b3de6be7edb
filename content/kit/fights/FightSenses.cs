using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.EffectKit;

namespace Content;

/// <summary>What fighters sound and look like when they strike and are struck: components for their objects.</summary>
public static class FightSenses
{
    public static PlayerSounds Jory() => new()
    {
        humanEffort = HeroVoice.Efforts, humanOuch = HeroVoice.Cries, humanDodge = BodySounds.Dodges,
        playerHit = BodySounds.HitsOnArmour, playerFall = BodySounds.Falls, hitByProjectile = BodySounds.HitsOfProjectiles, groundMovements = BodySounds.Scuffs,
        swordSwish = FightSounds.SwordSwings, swordHit = FightSounds.SwordHitsOnFur, hitShield = FightSounds.ShieldBlock, brokenShield = FightSounds.ShieldBreaks,
        potion = InterfaceSounds.Potion, rallenty = PowerSounds.Rallenty,
    };

    /// <summary>Giants differ in their voices only.</summary>
    public static BeastSounds Giant(SoundName[] groans, SoundName[] pains) => new()
    {
        beastGroan = groans, beastHit = pains, beastSwish = BeastBlows.Swishes, beastThrowSwish = BeastBlows.Throws,
        beastHitGroundVariants = BeastBlows.GroundHits, beastBlock = BeastBlows.Block,
    };

    public static BeastSounds Wolf() => new()
    {
        beastGroan = MinionCries.WolfGrowls, beastHit = MinionCries.WolfYelps, beastSwish = FightSounds.SwordSwings,
        beastHitGroundVariants = BodySounds.Scuffs, beastBlock = BeastBlows.Block, groarCustomVolume = 0.7f,
    };

    public static BeastSounds Goblin() => new()
    {
        beastGroan = MinionCries.GoblinShouts, beastHit = MinionCries.GoblinCries, beastSwish = FightSounds.SwordSwings, beastThrowSwish = FightSounds.SwordSwings,
        beastHitGroundVariants = BodySounds.Scuffs, beastBlock = FightSounds.ShieldBlock, groarCustomVolume = 0.7f,
    };

    /// <summary>The power that gathers in a sword.</summary>
    public static SwordChargeFX Charge(SceneObject? sword) => new()
    {
        SwordController = sword,
        FX_PowerAttackLv1 = new("FX_PowerAttackLv1") { Power(0x6FD2FF, 30, 0.3f) },
        FX_PowerAttackLv2 = new("FX_PowerAttackLv2") { Power(0xFFC23C, 45, 0.42f) },
        FX_PowerAttackLv3 = new("FX_PowerAttackLv3") { Power(0xFF6A3C, 70, 0.55f), Ring(0xFF6A3C, 1.8f, 0.35f) },
    };

    /// <summary>Sparks, claws and flashes of a beast.</summary>
    /// <param name="chest">Where blows land on the body.</param>
    public static BeastEffects Struck(SceneObject body, Vector3 chest, SceneObject? rightHand = null, SceneObject? leftHand = null)
    {
        var place = new SceneObject("Chest", at: chest);
        body.Add(place);
        return new()
        {
            beastTr = place,
            attackEffect1 = new("attackEffect1") { Puff(0xEEF4FF, 0.8f, 14, 2.4f, 0.8f), Splinters(0xEEF4FF, 10, 4) },
            BeastTrailEffectRH = Claws(rightHand), BeastTrailEffectLH = Claws(leftHand),
        };
    }

    // Born only while the hand strikes.
    static SceneObject? Claws(SceneObject? hand)
    {
        if (hand == null) return null;
        var trail = new SceneObject("Claws")
        {
            new Particles { Emits = false, Rate = 160, Life = (0.14f, 0.26f), From = Source.Ball(0.16f), Size = (0.16f, 0.4f), Growth = 0.2f, Colour = new(0.85f, 0.94f, 1, 0.5f), Glow = 0.3f, FadeOut = 0.8f },
        };
        hand.Add(trail);
        return trail;
    }

    static SceneObject Power(Colour colour, float rate, float size) => new("Power")
    {
        new Particles { Rate = rate, From = Source.Box(0.1f, 0.1f, 0.6f), Cone = 25, Speed = (0.1f, 0.6f), Life = (0.2f, 0.45f), Size = (size * 0.3f, size * 0.6f), Growth = 0.3f, Speck = Speck.Star, Glow = 0.5f, Colour = colour, Follows = true },
        new SceneObject("Halo") { new Particles { Rate = 12, Life = 0.25f, Size = size * 2.2f, Glow = 0.6f, Colour = colour.WithAlpha(0.35f), FadeIn = 0.3f, Follows = true } },
    };
}
