/*
 * Builds the dagger thrower, with a table of animation states that all throwers share. Most states
 * are listed by hand, but the falls are derived from a list of cuts, so a new cut needs only a row
 * there. FallFrom gives the name of a fall both when the table is filled and to outside callers,
 * which keeps the two in step.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Frisel;

/// <summary>A goblin with more daggers than anybody could need.</summary>
public static class GoblinThrower
{
    /// <summary>How it falls by the cut that finishes it. The hero stands before it: his left is its right.</summary>
    static readonly (PlayerAttackTypes Cut, float Across, float Up)[] falls =
    [
        (PlayerAttackTypes.leftToRight, -1, 0), (PlayerAttackTypes.leftToUp, -0.7f, 1), (PlayerAttackTypes.leftToDown, -0.7f, -0.6f), (PlayerAttackTypes.rightToLeft, 1, 0),
        (PlayerAttackTypes.rightToUp, 0.7f, 1), (PlayerAttackTypes.rightToDown, 0.7f, -0.6f), (PlayerAttackTypes.UpDown, 0, -1),
    ];

    /// <summary>
    /// For leftToRight this gives Goblin_fall_leftToRight. It makes a name for whatever cut it
    /// gets, but only those in Cuts have a state behind it.
    /// </summary>
    public static string FallFrom(PlayerAttackTypes cut) => $"Goblin_fall_{cut}";
    public static IEnumerable<PlayerAttackTypes> Cuts => falls.Select(static fall => fall.Cut);

    /// <summary>
    /// Has to stay below falls: Moves reads that list, and static fields are filled from top to
    /// bottom.
    /// </summary>
    static readonly AnimatorStates moves = Moves();

    static AnimatorStates Moves()
    {
        var states = new AnimatorStates
        {
            ["Goblin_lurk"] = ThrowerMoves.Lurk,
            ["Goblin_enter"] = ThrowerMoves.Enter,
            ["Goblin_flee"] = GoblinMoves.Scurry,
            ["Goblin_throw_charge"] = ThrowerMoves.ThrowCharge,
            ["Goblin_throw_attack"] = ThrowerMoves.Throw,
            ["Goblin_throw_return"] = ThrowerMoves.ThrowReturn,
            ["Goblin_hit"] = ThrowerMoves.Hit,
            ["Goblin_hit_return"] = ThrowerMoves.HitEnd,
            ["Goblin_pounce_charge"] = ThrowerMoves.PounceCharge,
            ["Goblin_pounce_attack"] = ThrowerMoves.Pounce,
            ["Goblin_pounce_return"] = ThrowerMoves.PounceReturn,
        };
        foreach (var (cut, across, up) in falls) states[FallFrom(cut)] = ThrowerMoves.Fall($"Fall {cut}", across, up);
        return states;
    }

    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0)
    {
        // Made ahead of the body because it is needed twice: as a part of the goblin, and to find
        // the dagger that the hider is to hide.
        var hand = GoblinArms.Held(GoblinArms.Dagger, "Dagger");
        return new(name, at, yaw)
        {
            new ModelView(Goblin.Figure),
            new Animator { States = moves, Begins = "Goblin_lurk" },
            new MinionGfxHider { weaponToHide = hand.Child("Dagger") },
            hand,
        };
    }
}
