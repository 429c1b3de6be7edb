/*
 * Builds the ice golem's fighter object and holds the moves it fights with. Create asks HeavyBlows
 * for a fighter whose figure begins in "Golem_asleep", then adds the IceGolemLogic that carries
 * the ice chips and the camera shake. The moves and effects are static and made once, so every
 * golem that Create returns draws on the same set.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content.Frisel;

/// <summary>All that the ice golem can do in a fight.</summary>
public static class GolemFights
{
    static readonly SceneObject chips = new("GolemLands") { EffectKit.Shards(0x9CD2F2, 16, 5, 0.3f), EffectKit.Puff(0xEEF4FF, 1.2f) };
    static readonly SceneObject splinters = new("GolemBreaks") { EffectKit.Shards(0x9CD2F2, 60, 8, 0.55f, 1.3f), EffectKit.Glow(0x7DF3FF, 3.5f, 0.5f), EffectKit.Ring(0x7DF3FF, 5, 0.5f) };

    public static readonly SpecialMoveData Wake = new("Golem_wake") { firstAnimName = "Golem_wake", crossFadeFirst = false };
    public static readonly SpecialMoveData Walk = new("Golem_walk") { firstAnimName = "Golem_walk", firstAnimSpeed = 1.2f };
    public static readonly SpecialMoveData Stand = new("Golem_stand") { firstAnimName = "Golem_stand" };
    /// <summary>
    /// With finishToIdle off it stays down instead of going back to its stand. The splinters wait
    /// until 0.7 of the animation has run, so they belong to the collapse and not to the first
    /// stagger.
    /// </summary>
    public static readonly SpecialMoveData Death = new("Golem_death")
    {
        firstAnimName = "Golem_death", finishToIdle = false, FxPrefab = splinters, FxAtNormTime = 0.7f, fxLocalOffset = new(0, 0.8f, 0.6f),
    };

    public static readonly AttackMoveData HookL = HeavyBlows.Hook("Golem", EvadeDirections.Left), HookR = HeavyBlows.Hook("Golem", EvadeDirections.Right);
    public static readonly AttackMoveData Hammer = HeavyBlows.Hammer("Golem"), Uppercut = HeavyBlows.Uppercut("Golem");

    public static SceneObject Create(string name)
    {
        var golem = HeavyBlows.Fighter(name, "Golem", ID.IceGolem, IceGolem.Create("golem", begins: "Golem_asleep"), FightSenses.Giant(GolemCries.Groans, GolemCries.Cracks));
        // Here the chips are the one static object above, handed over as a prefab and not built
        // anew for each golem.
        golem.Add(new IceGolemLogic
        {
            uppercutFxDelay = 0.25f, effectPrefab = chips, effectLocalOffset = new(0, 0, 0.6f),
            shakeType = CameraManager.ShakeTypes.MoreUp, shakeIntensity = 0.1f, shakeDuration = 0.2f, shakeSmoothEnd = 0.1f,
        });
        return golem;
    }
}
