/*
 * Builds the chief as a scene object from the common goblin figure, an animator, a club and a
 * helmet that follows the head bone. The table of states is filled once, when the class is first
 * used, and each call of Create hands that same table to a new animator. States are found by their
 * text, so code that plays one must spell it as the keys here do.
 */
using System.Numerics;
using Engine;

namespace Content.Frisel;

/// <summary>The largest goblin of the woods, and the only one with a helmet.</summary>
public static class GoblinChief
{
    /// <summary>
    /// A blow is split into charge, attack and return, each a state of its own. The table is
    /// shared, so changing an entry while the game runs would change it for each chief already
    /// made.
    /// </summary>
    static readonly AnimatorStates moves = new()
    {
        ["Chief_idle_fight"] = ChiefMoves.Stance,
        ["Chief_walk"] = ChiefMoves.Stomp,
        ["Chief_chop_charge"] = ChiefMoves.ChopCharge,
        ["Chief_chop_attack"] = ChiefMoves.Chop,
        ["Chief_chop_return"] = ChiefMoves.ChopReturn,
        ["Chief_swing_charge"] = ChiefMoves.SwingCharge,
        ["Chief_swing_attack"] = ChiefMoves.Swing,
        ["Chief_swing_return"] = ChiefMoves.SwingReturn,
        ["Chief_backhand_charge"] = ChiefMoves.BackhandCharge,
        ["Chief_backhand_attack"] = ChiefMoves.Backhand,
        ["Chief_backhand_return"] = ChiefMoves.BackhandReturn,
        ["Chief_leap_charge"] = ChiefMoves.LeapCharge,
        ["Chief_leap_attack"] = ChiefMoves.Leap,
        ["Chief_leap_return"] = ChiefMoves.LeapReturn,
        ["Chief_being_blocked"] = ChiefMoves.Blocked,
        ["Chief_block_start"] = ChiefMoves.GuardStart,
        ["Chief_block_loop"] = ChiefMoves.GuardLoop,
        ["Chief_block_end"] = ChiefMoves.GuardEnd,
        ["Chief_stun"] = ChiefMoves.Stunned,
        ["Chief_hit_left"] = ChiefMoves.HitLeft,
        ["Chief_hit_left_return"] = ChiefMoves.HitLeftEnd,
        ["Chief_hit_right"] = ChiefMoves.HitRight,
        ["Chief_hit_right_return"] = ChiefMoves.HitRightEnd,
        ["Chief_call"] = ChiefMoves.Call,
        ["Chief_death"] = ChiefMoves.Death,
    };

    /// <summary>
    /// Begins has to be a key of the table above. The helmet hangs below the object bound to the
    /// bone, so its offset and tilt are measured from the head and not from the feet.
    /// </summary>
    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0) => new(name, at, yaw)
    {
        new ModelView(Goblin.Figure),
        new Animator { States = moves, Begins = "Chief_idle_fight" },
        GoblinArms.Held(GoblinArms.Club, "Club"),
        new SceneObject("head") { new OnBone("head"), new SceneObject("Helmet", at: new(0, 0.2f, -0.005f), angles: new(-8, 0, 4)) { new ModelView(GoblinArms.Helmet) } },
    };
}
