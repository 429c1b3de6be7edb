/*
 * Fills a new EffectsManager with one scene object per effect, put together from the small parts
 * in EffectKit or made by FloatingTexts, Treasures and Pickups. The name is written out again
 * beside the field, so renaming one means renaming the other. The dust colour reaches five
 * effects, FX_Hit02, FX_PuffLittle and the three ground hits; the others look the same in every
 * world. Healing, levelling up and the light poff pass their rings, flares and glows through
 * AboveTheGround, which raises them in a child of their own, while motes and sparks stay at the
 * feet.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.EffectKit;

namespace Content;

/// <summary>All effects by name. Each is named like the field it stands in: that is how copies are found again.</summary>
public static class WorldEffects
{
    /// <summary>
    /// Colours Fx_Snow_puff and the puff of FX_IceRune_Hit, whatever the ground is made of. Being
    /// public, it can also be handed to Create as the dust; then FX_Hit02, FX_PuffLittle and the
    /// ground hits throw up the same white as Fx_Snow_puff. The two Alt explosions stay sandy even
    /// then, since they take their colour from the palette below.
    /// </summary>
    public static readonly Colour Snow = 0xEEF4FF;

    /// <summary>
    /// One palette for many effects, so a change here shows in several places: ice tints the
    /// charged hit, the ice rune and the glitter of GemCoin, and gold the critical hit, the
    /// level-up and the glitter of Coin. The floating texts carry their own numbers and do not
    /// follow; whoever changes gold must look at CriticalText and ExperienceText as well. Strength
    /// is told by size and amount more than by colour: FX_Hit01 and its small brother share hot,
    /// but the flare goes from 1.2 to 0.45, the sparks from 20 to 8, and the glow is left out.
    /// </summary>
    static readonly Colour ash = 0x6A6470, sand = 0xE0C08A, smoke = 0x8C8894, water = 0xBFEBFF,
        steel = 0xFFB038, hot = 0xFF7420, ice = 0x52C4FF, shard = 0xCDEEFF, gold = 0xFFC83C, blood = 0xFF5040, life = 0x7CF08A, magic = 0xB890FF, light = 0xFFF0C0;

    /// <param name="dust">What lies on the ground of the world, and flies up from it.</param>
    public static EffectsManager Create(Colour dust) => new()
    {
        // Blows.
        FX_Hit01 = new("FX_Hit01") { Flare(hot, 1.2f), Sparks(hot, 20, 4.5f, 0.055f), Glow(blood, 0.7f) },
        FX_Hit01_small = new("FX_Hit01_small") { Flare(hot, 0.45f), Sparks(hot, 8, 3, 0.035f) },
        FX_Hit02 = new("FX_Hit02") { Flare(steel, 1.9f), Sparks(steel, 26, 6.5f, 0.06f), Puff(dust, 0.4f, 6, 1.2f, 0.5f) },
        FX_CriticalHit = new("FX_CriticalHit") { Flare(gold, 2.1f, 0.22f), Ring(gold, 1.8f), Sparks(gold, 34, 8, 0.06f, 0.55f), Glow(hot, 1.5f) },
        FX_ChargedHit = new("FX_ChargedHit") { Flare(ice, 3, 0.28f), Ring(ice, 3, 0.38f), Ring(Colour.White, 1.8f, 0.26f), Sparks(ice, 48, 10, 0.07f, 0.7f), Glow(ice, 2.2f, 0.35f), Shards(shard, 16, 6) },
        FX_PerfectBlock = new("FX_PerfectBlock") { Ring(light, 1.6f), Flare(Colour.White, 1.5f, 0.2f), Sparks(steel, 24, 6) },
        FX_FireRune_Hit = new("FX_FireRune_Hit") { Flash(hot), Glow(hot, 1.2f, 0.35f), Sparks(hot, 24, 4, 0.07f, 0.7f), Puff(smoke, 0.5f, 6) },
        FX_IceRune_Hit = new("FX_IceRune_Hit") { Flash(ice), Glow(ice, 1.2f, 0.35f), Shards(shard, 18), Puff(Snow, 0.5f, 6) },
        FXLeechRune_Hit = new("FXLeechRune_Hit") { Flash(blood), Glow(blood, 1.1f, 0.4f), Motes(blood, 40, 0.5f, 1.6f, 0.22f, 0.4f) },

        // Numbers and words.
        DamageText = FloatingTexts.Number("DamageText", 0xFFF3C8),
        CriticalText = FloatingTexts.BigNumber("CriticalText", 0xFFB21E),
        PlayerChargedText = FloatingTexts.BigNumber("PlayerChargedText", 0x8FE4FF, 0.85f),
        FireDmgText = FloatingTexts.Number("FireDmgText", 0xFF8038, 0.38f),
        IceDmgText = FloatingTexts.Number("IceDmgText", 0x86DCFF, 0.38f),
        PlayerDamageText = FloatingTexts.Number("PlayerDamageText", 0xFF5548),
        ShieldText = FloatingTexts.Number("ShieldText", 0xA9C8FF, 0.4f),
        AbsorbText = FloatingTexts.Number("AbsorbText", 0xC6F4FF, 0.34f),
        FadeLittleText = FloatingTexts.InWorld("FadeLittleText", Colour.White),
        HealText = FloatingTexts.Words("HealText", 0x84F090),
        ExperienceText = FloatingTexts.Words("ExperienceText", 0xFFD45E),
        CollectText = FloatingTexts.Words("CollectText", Colour.White, isShort: true),
        HintText = FloatingTexts.Words("HintText", Colour.White),
        CurseText = FloatingTexts.Words("CurseText", 0xC792FF, isShort: true),

        // Ground, air and water.
        Fx_Snow_puff = new("Fx_Snow_puff") { Puff(Snow, 0.5f, 14), Splinters(Snow, 8, 2.5f, 0.05f) },
        FX_PuffLittle = new("FX_PuffLittle") { Puff(dust, 0.28f, 8, 1, 0.6f) },
        Fx_AshPuff_effect = new("Fx_AshPuff_effect") { Puff(ash, 0.45f, 12) },
        Fx_Ground_Smash = new("Fx_Ground_Smash") { Puff(dust, 1.1f, 22, 3.6f, 1.1f), Splinters(dust, 20, 6, 0.12f) },
        Fx_GroundHit_effect = new("Fx_GroundHit_effect") { Puff(dust, 0.9f, 16, 2.6f, 0.9f), Splinters(dust, 12, 4.5f) },
        Fx_GroundHit_Big_effect = new("Fx_GroundHit_Big_effect") { Puff(dust, 1.9f, 30, 5.5f, 1.6f), Splinters(dust, 30, 8.5f, 0.17f, 1.4f), Shards(dust, 16, 7.5f, 0.45f, 1.3f) },
        AltGroundExplosion = new("AltGroundExplosion") { Puff(sand, 1, 18, 3, 1), Splinters(sand, 14, 5) },
        AltBigGroundExplosion = new("AltBigGroundExplosion") { Puff(sand, 2, 32, 5.5f, 1.8f), Splinters(sand, 30, 8, 0.16f, 1.4f) },
        FX_ExplosionBig = new("FX_ExplosionBig") { Glow(light, 4, 0.25f), Flare(light, 6, 0.25f), Sparks(hot, 50, 12, 0.1f, 0.9f), Puff(hot, 1.6f, 16, 4.5f, 0.6f), Puff(smoke, 2.2f, 26, 4, 1.9f, -0.6f), Shards(0x8A5A38, 24, 9, 0.5f, 1.5f) },
        FX_WaterSplash = new("FX_WaterSplash") { Splinters(water, 30, 6, 0.09f), Puff(water, 0.8f, 14, 2.5f) },
        FX_WaterSplashLittle = new("FX_WaterSplashLittle") { Splinters(water, 12, 3, 0.05f, 0.6f), Puff(water, 0.3f, 6, 1.2f, 0.5f) },

        // What can be won, and how it is won.
        Coin = Treasures.Thrown("Coin", Treasures.Coin, gold, isGem: false),
        GemCoin = Treasures.Thrown("GemCoin", Treasures.Gem, ice),
        PotionCoin = Treasures.Thrown("PotionCoin", Treasures.Potion, blood),
        ItemCoin = Treasures.Thrown("ItemCoin", Treasures.Relic, magic),
        Mold = Pickups.Mold(),
        FX_CritterTap = new("FX_CritterTap") { Ring(light, 0.7f), Sparks(light, 10, 3, 0.035f) },

        // Life, death and magic.
        FX_Heal = new("FX_Heal") { Motes(life, 30, 0.8f, 1.5f, 0.26f, 2.2f), AboveTheGround(Glow(life, 1.6f, 0.5f)) },
        Fx_LevelUp = new("Fx_LevelUp") { AboveTheGround(Ring(gold, 3.2f, 0.5f), Flare(light, 2.6f, 0.4f), Glow(gold, 2.4f, 0.6f)), Motes(gold, 60, 1, 2.6f, 0.3f, 1.6f) },
        Fx_LightPoff = new("Fx_LightPoff") { AboveTheGround(Glow(light, 2, 0.4f), Ring(magic, 2.2f, 0.4f)), Sparks(magic, 26, 4, 0.06f, 0.8f), Motes(light, 30, 0.8f, 1.2f, 0.22f, 0.5f, follows: false) },
        FX_MonstersDeath = new("FX_MonstersDeath") { Puff(smoke, 2.3f, 26, 2.8f, 1.7f, -0.5f), Motes(magic, 26, 1.2f, 1.8f, 0.29f, 2.6f, follows: false) },
    };

    // At somebody's feet the ground would cut it off.
    static SceneObject AboveTheGround(params SceneObject[] lights) => new("Above", PropKit.Up(1)) { lights };
}
