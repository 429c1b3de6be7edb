using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Sparks where an enemy is struck, and traces behind what he strikes with.</summary>
static class Hurts
{
    public static BeastEffects On(SceneObject body, Measures measures, SceneObject? burst) => new()
    {
        beastTr = body.Place(measures.Target.Bone, measures.Target.Way),
        attackEffect1 = burst,
        hitEffectHeightOffsetMin = -0.1f, hitEffectHeightOffsetMax = 0.15f, hitEffectLateralOffset = 0.15f, hitEffectForwardOffset = 0.1f,
        BeastTrailEffectRH = Trace(body, measures, measures.Hands.ElementAtOrDefault(0)),
        BeastTrailEffectLH = Trace(body, measures, measures.Hands.ElementAtOrDefault(1)),
    };

    // Born only while the hand strikes.
    static SceneObject? Trace(SceneObject body, Measures measures, string? bone)
    {
        if (bone == null) return null;
        var hand = body.Place(bone, measures.EndOf(bone));
        hand.Add(new Particles
        {
            Emits = false, Rate = 120, Life = (0.12f, 0.22f), From = Source.Ball(0.1f), Size = (0.1f, 0.26f), Growth = 0.2f,
            Colour = new(0.85f, 0.94f, 1, 0.35f), Glow = 0.3f, FadeOut = 0.8f,
        });
        return hand;
    }
}
