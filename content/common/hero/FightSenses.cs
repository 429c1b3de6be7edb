using Engine;
using Wyrmbinder;
using static Content.EffectKit;

namespace Content;

/// <summary>What the hero sounds and looks like when he strikes and is struck: components for his object.</summary>
public static class FightSenses
{
    public static PlayerSounds Jory() => new()
    {
        humanEffort = HeroVoice.Efforts, humanOuch = HeroVoice.Cries, humanDodge = BodySounds.Dodges,
        playerHit = BodySounds.HitsOnArmour, playerFall = BodySounds.Falls,
        hitByProjectile = BodySounds.HitsOfProjectiles, groundMovements = BodySounds.Scuffs,
        swordSwish = FightSounds.SwordSwings, swordHit = FightSounds.SwordHitsOnFur,
        hitShield = FightSounds.ShieldBlock, brokenShield = FightSounds.ShieldBreaks,
        potion = InterfaceSounds.Potion, rallenty = PowerSounds.Rallenty,
    };

    /// <summary>The power that gathers in a sword.</summary>
    public static SwordChargeFX Charge(SceneObject sword) => new()
    {
        SwordController = sword,
        FX_PowerAttackLv1 = new("FX_PowerAttackLv1") { Power(0x2FAEFF, 30, 0.3f) },
        FX_PowerAttackLv2 = new("FX_PowerAttackLv2") { Power(0xFFC23C, 45, 0.42f) },
        FX_PowerAttackLv3 = new("FX_PowerAttackLv3") { Power(0xFF6A3C, 70, 0.55f), Ring(0xFF6A3C, 1.8f, 0.35f) },
    };

    // Snow and sand are so bright that light alone would not show there.
    static SceneObject Power(Colour colour, float rate, float size) => new("Power")
    {
        new Particles { Rate = rate, From = Source.Box(0.1f, 0.1f, 0.6f), Cone = 25, Speed = (0.1f, 0.6f), Life = (0.2f, 0.45f), Size = (size * 0.3f, size * 0.6f), Growth = 0.3f, Speck = Speck.Star, Glow = 0.2f, Colour = colour, Follows = true },
        new SceneObject("Halo") { new Particles { Rate = 12, Life = 0.25f, Size = size * 2.2f, Glow = 0.15f, Colour = colour.WithAlpha(0.5f), FadeIn = 0.3f, Follows = true } },
    };
}
