using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A rune that wakes by chance when the hero strikes: more likely with a charged blow, at the latest after a row of misses,
/// and never twice in a moment.
/// </summary>
public abstract class ChanceRune<T>(ArtifactsGfxManager.SwordRuneType look, int mostMisses, float pause) : SwordRune<T>(look)
    where T : ChanceRune<T>
{
    // However far a beast's own offset leads, the effect stays where the blade was seen to land.
    const float FarthestOffset = 0.35f;

    int consecutiveMisses;
    float lastActivationTime = float.NegativeInfinity;

    public override void EnableArtifactBehaviour()
    {
        base.EnableArtifactBehaviour();
        lastActivationTime = TimeManager.time;
    }

    /// <summary>How strong it is this time, or nothing.</summary>
    protected static int? Strike(int powerChargeLevel) =>
        Worn?.ArtifactBehave is ChanceRune<T> rune && rune.Wakes(powerChargeLevel) ? Chance.Range(value2, (int)value3 + 1) : null;

    protected static int Hurt(int damage, bool isWeak, EffectsManager.DamageTextElements element, Vector3 textPosition)
    {
        if (isWeak) damage = (int)(damage * 1.5f);
        EffectsManager.Instance.AddDamageText(textPosition, damage, element: element, isWeak: isWeak);
        return damage;
    }

    protected static Vector3 PlaceOn(Character beast)
    {
        var (anchor, offset) = (beast.Get<BeastEffects>()?.beastTr ?? beast.Owner, beast.GetRuneFxOffset);
        return anchor.Position + anchor.DirectionToWorld(offset * (FarthestOffset / MathF.Max(offset.Length(), FarthestOffset)));
    }

    bool Wakes(int powerChargeLevel)
    {
        var factor = powerChargeLevel switch { 0 => 1.2f, 1 => 2.25f, 2 => 3.25f, 3 => 5.25f, _ => 1 };
        var isDue = Chance.Range(0f, 100f) <= value1 * factor || consecutiveMisses > Chance.Range(12, mostMisses + 1);
        var wakes = isDue && TimeManager.time - lastActivationTime > pause;
        (consecutiveMisses, lastActivationTime) = wakes ? (0, TimeManager.time) : (consecutiveMisses + 1, lastActivationTime);
        return wakes;
    }
}
