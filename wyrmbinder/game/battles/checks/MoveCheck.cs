/*
 * Tests single moves against one body and describes what would not work. Plays is the lighter
 * test, for any move or reaction: PartsOf splits it into animations, Animation tests each, and
 * Kind compares class and moveType. BeastMakes adds Turn, which asks by class whether the move has
 * an effect and an end, and Counters, which sends a counter through BeastMakes again. In puts
 * field and move before each problem, so the tests themselves name only the part that is wrong.
 */
using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.MoveData;

namespace Wyrmbinder;

/// <summary>Holds moves against the body that is to make them. Each problem begins with the field that the move stands in.</summary>
sealed class MoveCheck(SceneObject? body)
{
    /// <summary>One animation of a move.</summary>
    readonly record struct Part(string Field, string State, float Speed, bool IsNeeded = true);

    /// <summary>
    /// Null without a body or an Animator. The tests below compare with true or false, which null
    /// equals neither, so they then keep silent about names and loops, while missing names and bad
    /// speeds are still reported.
    /// </summary>
    readonly AnimatorStates? states = body?.GetBelow<Animator>(inactiveToo: true)?.States;

    /// <summary>Any move or reaction: the body must be able to play it.</summary>
    public IEnumerable<string> Plays(object? move, string field) =>
        In(field, move, [.. PartsOf(move).SelectMany(Animation), .. Kind(move)]);

    /// <summary>A move that a beast or minion chooses: it must also come to something, and let the next one follow.</summary>
    public IEnumerable<string> BeastMakes(MoveData move, bool isChained, string field) =>
        [.. Plays(move, field), .. In(field, move, Turn(move, isChained)), .. Counters(move, field)];

    /// <summary>
    /// A counter stands in no sequence, so no move follows it at once and it needs its own return.
    /// The path grows with each level, as in blockMoveData.counterMoveData.
    /// </summary>
    public IEnumerable<string> Counters(MoveData? move, string field) =>
        move is DefenseMoveData { counterMoveData: { } counter } ? BeastMakes(counter, isChained: false, $"{field}.counterMoveData") : [];

    IEnumerable<string> Animation(Part part)
    {
        // Without a name there is nothing to look up or to time, so a part that may be left out
        // ends here without a problem, whatever its speed.
        if (part.State == "")
        {
            if (part.IsNeeded) yield return $"{part.Field} is missing";
            yield break;
        }
        if (states?.Has(part.State) == false) yield return $"{part.Field}: there is no animation \"{part.State}\"";
        if (part.Speed <= 0) yield return $"{part.Field} stands still at speed {part.Speed}";
    }

    static IEnumerable<string> Kind(object? data)
    {
        if (data is not MoveData move) yield break;
        // Each pair must agree in both directions: an AttackMoveData with moveType Block is
        // reported, and so is another class with moveType Attack. If both pairs disagree there is
        // still one problem.
        if ((move is AttackMoveData) != (move.moveType is MoveTypes.Attack)
            || (move is DefenseMoveData) != (move.moveType is MoveTypes.Block or MoveTypes.Evade))
            yield return $"moveType {move.moveType} does not fit a {move.GetType().Name}";
        if (move is DefenseMoveData { moveType: MoveTypes.Block, evadeDir: not EvadeDirections.None })
            yield return "evadeDir of a block must be None";
        if (move is DefenseMoveData { moveType: MoveTypes.Evade, evadeDir: not (EvadeDirections.Left or EvadeDirections.Right) })
            yield return "evadeDir of an evade must be Left or Right";
    }

    /// <summary>
    /// A blow must be seen, end and hit; a taunt must report its end; a guard must last longer than
    /// 0. A class without a case here may be played, but not chosen as a move.
    /// </summary>
    IEnumerable<string> Turn(MoveData move, bool isChained) => move switch
    {
        AttackMoveData blow => [.. Strike(blow, isChained), .. Reach(blow)],
        SpecialMoveData taunt => Taunt(taunt),
        DefenseMoveData { maxLoopDuration: <= 0 } => ["maxLoopDuration is 0, so it is over before it begins"],
        DefenseMoveData => [],
        _ => [$"a {move.GetType().Name} is no move of its own"],
    };

    static IEnumerable<string> Strike(AttackMoveData blow, bool isChained)
    {
        if (blow.chargeAnim == "") yield return "chargeAnim is missing, so nobody sees it coming";
        // A blow may lack its return only if the next move of the sequence has the same index,
        // which SliceCheck works out and hands in as isChained.
        if (blow.attackReturnAnim == "" && !isChained)
            yield return "without attackReturnAnim the next move must follow at once, with the same index";
    }

    static IEnumerable<string> Reach(AttackMoveData blow)
    {
        // What is thrown hits by itself.
        if (blow.throwTime > 1) yield return "throwTime is after its end, so nothing is ever thrown";
        // From 0 to 1 something is thrown, and the times and zones below do not matter. Below 0
        // the blow itself must hit, so they are tested.
        if (blow.throwTime >= 0) yield break;

        // The first time is needed for every blow that gets here, the second only if it has a
        // zone.
        if (!Comes(blow.firstHitMinTime, blow.firstHitMaxTime)) yield return "the time from firstHitMinTime to firstHitMaxTime never comes";
        if (blow.secondHitZone != EvadeDirections.None && !Comes(blow.secondHitMinTime, blow.secondHitMaxTime))
            yield return "the time from secondHitMinTime to secondHitMaxTime never comes: a single hit has the secondHitZone None";
        // Against such a blow only the shield helps, whatever its zones are.
        if (blow.correctEvade == EvadeDirections.None) yield break;

        // One Center among the two zones is enough: Left and then Center passes, Left and then
        // None does not.
        if (blow.firstHitZone != EvadeDirections.Center && blow.secondHitZone != EvadeDirections.Center)
            yield return "firstHitZone is not Center, so nobody who stands still is ever hit";
        // Center is asked first, so a blow that also hits there gets one problem and not two.
        // Otherwise the way out must differ from both zones: with zones Center and Left, Right
        // passes and Left does not.
        if (blow.correctEvade == EvadeDirections.Center) yield return "correctEvade is Center, where nobody can evade to";
        else if (blow.correctEvade == blow.firstHitZone || blow.correctEvade == blow.secondHitZone)
            yield return $"correctEvade is {blow.correctEvade}, which is where it hits";

        // The span must have a length and overlap the time between 0 and 1: 0.3 to 0.5 comes, and
        // so does -0.1 to 0.2, but 0.5 to 0.5, -1 to -1 and 1 to 1.2 do not.
        static bool Comes(float from, float to) => from < to && from < 1 && to > 0;
    }

    IEnumerable<string> Taunt(SpecialMoveData taunt)
    {
        if (taunt.finishToIdle || taunt.secondAnimName != "")
            yield return "it must report its end: finishToIdle false, and no secondAnimName";
        if (states?.Loops(taunt.firstAnimName) == true)
            yield return $"firstAnimName \"{taunt.firstAnimName}\" loops, so it has no end to report";
        // The message is put together from the name of the enum value, so SpecialTwo needs a
        // listener for OnSpecialTwoFinished. Renaming the value changes the message that is looked
        // for.
        if (taunt.moveType is MoveTypes.SpecialTwo or MoveTypes.SpecialThree && body?.Hears($"On{taunt.moveType}Finished") == false)
            yield return $"moveType is {taunt.moveType}, whose end nobody hears";
    }

    /// <summary>
    /// Names and speeds are paired here, and a new kind of move needs a case, or its animations go
    /// untested. The outro of a stun is needed only if it has an intro. Null falls to the last case
    /// and has no parts.
    /// </summary>
    static Part[] PartsOf(object? move) => move switch
    {
        AttackMoveData blow =>
        [
            new(nameof(blow.chargeAnim), blow.chargeAnim, blow.chargeSpeed, IsNeeded: false),
            new(nameof(blow.attackAnim), blow.attackAnim, blow.attackSpeed),
            new(nameof(blow.attackReturnAnim), blow.attackReturnAnim, blow.returnSpeed, IsNeeded: false),
            new(nameof(blow.beingBlockedAnim), blow.beingBlockedAnim, blow.beingBlockedSpeed, IsNeeded: false),
        ],
        DefenseMoveData guard =>
        [
            new(nameof(guard.startAnimName), guard.startAnimName, guard.animStartSpeed),
            new(nameof(guard.loopAnimName), guard.loopAnimName, guard.animLoopSpeed),
            new(nameof(guard.endAnimName), guard.endAnimName, guard.animEndSpeed),
        ],
        SpecialMoveData special =>
        [
            new(nameof(special.firstAnimName), special.firstAnimName, special.firstAnimSpeed),
            new(nameof(special.secondAnimName), special.secondAnimName, special.secondAnimSpeed, IsNeeded: false),
        ],
        StunAnimData stun =>
        [
            new(nameof(stun.introAnimName), stun.introAnimName, stun.introSpeed, IsNeeded: false),
            new(nameof(stun.animName), stun.animName, stun.animSpeed),
            new(nameof(stun.outroAnimName), stun.outroAnimName, stun.outroAnimSpeed, IsNeeded: stun.introAnimName != ""),
        ],
        HitData hit =>
            [new(nameof(hit.startAnimName), hit.startAnimName, hit.animStartSpeed),
            new(nameof(hit.returnAnimName), hit.returnAnimName, hit.animEndSpeed)],
        GenericAnimData single => [new(nameof(single.animName), single.animName, single.animSpeed)],
        _ => [],
    };

    static IEnumerable<string> In(string field, object? move, IEnumerable<string> problems) =>
        problems.Select(problem => $"{field} ({move}): {problem}");
}
