/*
 * Works out what the hero's runes and emblem do to a blow. The runes of fire, ice and leech each
 * keep their own ChanceRune, which remembers misses and the time of the last success, so each
 * check changes the odds of the next and belongs to one blow. The runes of the fighter and the
 * fencer involve no chance and share Sharpen. The emblem draws afresh each time, without a memory.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.EffectsManager;

namespace Wyrmbinder;

/// <summary>Now and then the hero's sword burns.</summary>
public static class RuneOfFire
{
    /// <summary>
    /// Misses are compared with a draw from 12 to 17, so 13 misses add one chance in six and 18
    /// make it certain, except within 1.5 seconds of the last success. A success refused by that
    /// pause counts as a miss too.
    /// </summary>
    static readonly ChanceRune rune = new(ArtifactTypes.RuneOfFire, mostMisses: 17, pause: 1.5f);

    static RuneOfFire() => Game.Forgotten += rune.Forget;

    /// <summary>What it adds to a blow.</summary>
    public static int CheckActivation(Character whoIsHit, int powerChargeLevel, Vector3 textPosition)
    {
        if (rune.Strike(powerChargeLevel) is not { } damage) return 0;
        // The cast drops the fraction: 15 becomes 22. The text below only shows the figure; the
        // caller receives it as the return value.
        if (whoIsHit.WeakToFire) damage = (int)(damage * 1.5f);
        GameAudioManager.Instance?.PlaySound("fire_explosion", 0.85f);
        EffectsManager.Instance?.AddDamageText(textPosition, damage, false, false, false, DamageTextElements.Fire, whoIsHit.WeakToFire);
        return damage;
    }
}

/// <summary>Now and then the hero's sword freezes what it cuts.</summary>
public static class RuneOfIce
{
    static readonly ChanceRune rune = new(ArtifactTypes.RuneOfIce, mostMisses: 19, pause: 1.75f);

    static RuneOfIce() => Game.Forgotten += rune.Forget;

    /// <inheritdoc cref="RuneOfFire.CheckActivation"/>
    public static int CheckActivation(Character whoIsHit, int powerChargeLevel, Vector3 textPosition)
    {
        if (rune.Strike(powerChargeLevel) is not { } damage) return 0;
        if (whoIsHit.WeakToIce) damage = (int)(damage * 1.5f);
        GameAudioManager.Instance?.PlaySoundDelayed("ice_explosion", 1, 0.05f);
        EffectsManager.Instance?.AddDamageText(textPosition, damage, false, false, false, DamageTextElements.Ice, whoIsHit.WeakToIce);
        return damage;
    }
}

/// <summary>Now and then a blow gives the hero health.</summary>
public static class RuneOfLeech
{
    static readonly ChanceRune rune = new(ArtifactTypes.RuneOfLeech, mostMisses: 19, pause: 2);

    static RuneOfLeech() => Game.Forgotten += rune.Forget;

    public static void CheckActivation(int powerChargeLevel)
    {
        if (rune.Strike(powerChargeLevel) is not { } health) return;
        GameAudioManager.Instance?.PlaySound("leech_explosion", 0.7f);
        GameManager.Instance?.playerGO?.Send("OnHeal", health, required: true);
    }
}

/// <summary>Sharpens every blow.</summary>
public static class RuneOfTheFighter
{
    public static int CheckActivation(int powerChargeLevel) => Sharpen(ArtifactTypes.RuneOfTheFighter, powerChargeLevel);

    /// <summary>
    /// Value1 is cut to a whole number before it is multiplied: 3.9 at level 2 gives 3 * 8 = 24.
    /// Without the rune the result is 0.
    /// </summary>
    internal static int Sharpen(ArtifactTypes rune, int powerChargeLevel) =>
        (int)(Carried.Values(rune)?.Value1 ?? 0) * powerChargeLevel switch { 0 => 2, 1 => 5, 2 => 8, 3 => 13, _ => 1 };
}

/// <inheritdoc cref="RuneOfTheFighter"/>
public static class RuneOfTheFencer
{
    public static int CheckActivation(int powerChargeLevel) => RuneOfTheFighter.Sharpen(ArtifactTypes.RuneOfTheFencer, powerChargeLevel);
}

/// <summary>Now and then the shield takes a blow without a scratch.</summary>
public static class EmblemOfTheWall
{
    /// <summary>What is left of the damage to the shield.</summary>
    public static int CheckActivation(int currentShieldDamage)
    {
        // The draw runs from 0 to 99 and the blow is stopped unless it is above Value1, so a value
        // of 20 stops 21 blows in 100.
        if (Carried.Values(ArtifactTypes.EmblemOfTheWall) is not { } wall || wall.Value1 < Chance.Range(0, 100)) return currentShieldDamage;
        GameAudioManager.Instance?.PlaySound("emblem_wall", 1);
        EffectsManager.Instance?.OnCriticalFlash();
        if (GameManager.Instance?.playerGO?.Get<Character>() is { } hero) EffectsManager.Instance?.OnShieldDamage(hero, 0, true);
        return 0;
    }
}
