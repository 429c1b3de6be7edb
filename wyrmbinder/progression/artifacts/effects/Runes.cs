/*
 * Gives a blow of the hero's sword extra damage, or the hero health, depending on the rune he
 * wears. Fire, ice and leech ask Strike, which gives nothing while the rune is not worn or does
 * not wake, and otherwise the amount to use. The other two skip chance and go by the charge of the
 * blow alone.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.ArtifactsGfxManager;
using static Wyrmbinder.EffectsManager;

namespace Wyrmbinder;

/// <summary>An artifact that is worn on the sword.</summary>
public abstract class SwordRune<T>(SwordRuneType look) : ArtifactBehaviour<T> where T : SwordRune<T>
{
    public override void EnableArtifactBehaviour() => Looks?.EnableSwordRune(m_pArtifact.ArtifactType);
    public override void DisableArtifactBehaviour() => Looks?.DisableSwordRune(look);

    /// <summary>
    /// The factor is picked first and then multiplied: a first value of 4 gives 8 at charge level 0
    /// and 32 at level 2. Unworn, value1 is 0 and so is the result.
    /// </summary>
    protected static int Sharpen(int powerChargeLevel) => value1 * powerChargeLevel switch { 0 => 2, 1 => 5, 2 => 8, 3 => 13, _ => 1 };
}

/// <summary>Now and then the hero's sword burns.</summary>
public sealed class RuneOfFire() : ChanceRune<RuneOfFire>(SwordRuneType.FireSword, mostMisses: 17, pause: 1.5f)
{
    /// <summary>What it adds to a blow.</summary>
    public static int CheckActivation(Character whoIsHit, int powerChargeLevel, Vector3 textPosition)
    {
        // Ask once per blow, since a worn rune counts each refusal as a miss.
        if (Strike(powerChargeLevel) is not { } damage) return 0;
        EffectsManager.Instance.AddFireRuneHitFx(PlaceOn(whoIsHit));
        GameAudioManager.Instance.PlaySound("fire_explosion", 0.85f);
        // A weak beast takes half as much again, rounded down, so 15 becomes 22, and the number
        // shown is the one returned.
        return Hurt(damage, whoIsHit.WeakToFire, DamageTextElements.Fire, textPosition);
    }
}

/// <summary>Now and then the hero's sword freezes what it cuts.</summary>
public sealed class RuneOfIce() : ChanceRune<RuneOfIce>(SwordRuneType.IceSword, mostMisses: 19, pause: 1.75f)
{
    /// <inheritdoc cref="RuneOfFire.CheckActivation"/>
    public static int CheckActivation(Character whoIsHit, int powerChargeLevel, Vector3 textPosition)
    {
        // The limit of misses is drawn from 12 to 19, so 20 in a row make it due for certain,
        // though the pause must be over too.
        if (Strike(powerChargeLevel) is not { } damage) return 0;
        EffectsManager.Instance.AddIceRuneHitFx(PlaceOn(whoIsHit));
        GameAudioManager.Instance.PlaySoundDelayed("ice_explosion", 1, 0.05f);
        return Hurt(damage, whoIsHit.WeakToIce, DamageTextElements.Ice, textPosition);
    }
}

/// <summary>Now and then a blow gives the hero health.</summary>
public sealed class RuneOfLeech() : ChanceRune<RuneOfLeech>(SwordRuneType.LeechSword, mostMisses: 19, pause: 2)
{
    /// <summary>It adds nothing to the blow.</summary>
    public static void CheckActivation(Character whoIsHit, int powerChargeLevel)
    {
        if (Strike(powerChargeLevel) is not { } health) return;
        EffectsManager.Instance.AddLeechRuneHitFx(PlaceOn(whoIsHit));
        GameAudioManager.Instance.PlaySound("leech_explosion", 0.7f);
        // The amount comes from the rune's own values, whatever damage the blow did.
        WorldGame.Instance.PlayerChar.Owner.Send(Messages.OnHeal, health, required: true);
    }
}

/// <summary>Sharpens every blow.</summary>
public sealed class RuneOfTheFighter() : SwordRune<RuneOfTheFighter>(SwordRuneType.FighterSword)
{
    public static int CheckActivation(int powerChargeLevel) => Sharpen(powerChargeLevel);
}

/// <inheritdoc cref="RuneOfTheFighter"/>
public sealed class RuneOfTheFencer() : SwordRune<RuneOfTheFencer>(SwordRuneType.FencerSword)
{
    public static int CheckActivation(int powerChargeLevel) => Sharpen(powerChargeLevel);
}
