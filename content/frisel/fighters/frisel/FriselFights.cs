using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Frisel;

/// <summary>All that the great beast can do in a fight.</summary>
public static class FriselFights
{
    public static readonly SpecialMoveData Sleep = new("Frisel_asleep") { firstAnimName = "Frisel_asleep", crossFadeFirst = false };
    public static readonly SpecialMoveData Roar = new("Frisel_roar") { firstAnimName = "Frisel_roar", firstAnimSpeed = 1.2f };
    public static readonly SpecialMoveData Death = new("Frisel_death") { firstAnimName = "Frisel_death", finishToIdle = false };

    /// <summary>An arm comes across.</summary>
    public static readonly AttackMoveData HookL = HeavyBlows.Hook("Frisel", EvadeDirections.Left), HookR = HeavyBlows.Hook("Frisel", EvadeDirections.Right);
    /// <summary>One arm, and in the same breath the other.</summary>
    public static readonly AttackMoveData FirstOfTwo = HeavyBlows.FirstHook("Frisel", EvadeDirections.Left), SecondOfTwo = HeavyBlows.SecondHook("Frisel", EvadeDirections.Right);
    /// <summary>Both fists from above.</summary>
    public static readonly AttackMoveData Hammer = HeavyBlows.Hammer("Frisel");

    /// <summary>Horns first. Only the shield helps.</summary>
    public static readonly AttackMoveData Ram = new("Frisel_ram")
    {
        chargeAnim = "Frisel_ram_charge", attackAnim = "Frisel_ram_attack", attackReturnAnim = "Frisel_ram_return", beingBlockedAnim = "Frisel_being_blocked",
        callbackForCharge = nameof(Telltales.OnWindUp), chargeWaitTime = 0.2f, whiffLockTime = 0.5f, hitLockTime = 0.18f, blockLockTime = 0.18f, beingBlockedAnticipation = 0.03f,
        firstHitMinTime = 0.5f, firstHitMaxTime = 0.66f, hitType = HitTypes.Heavy, shieldDamage = 6,
    };

    /// <summary>It waits behind its arms for a blow, and pays that back at once.</summary>
    public static readonly DefenseMoveData Lure = new("Frisel_lure", MoveData.MoveTypes.Block)
    {
        startAnimName = "Frisel_block_start", loopAnimName = "Frisel_block_loop", endAnimName = "Frisel_block_end", minLoopDuration = 1, maxLoopDuration = 1.3f,
        counterMoveData = HeavyBlows.Counter("Frisel", EvadeDirections.Left),
    };

    public static SceneObject Create(string name) =>
        HeavyBlows.Fighter(name, "Frisel", ID.Frisel, FriselBeast.Create("frisel", begins: Sleep.firstAnimName), FightSenses.Giant(BeastCries.Roars, BeastCries.Pains));
}
