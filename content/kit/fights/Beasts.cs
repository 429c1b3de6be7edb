using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MoveData;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>What makes a body fight. All beasts' animations have the same names, each with its owner's before it.</summary>
public static class Beasts
{
    /// <param name="who">What the names of its animations begin with.</param>
    /// <param name="chest">Where blows land on the body.</param>
    /// <param name="right">What it strikes with from its right, and <paramref name="left"/> from its left. Both are parts of the body.</param>
    /// <param name="guard">For how many seconds it keeps its guard up.</param>
    public static SceneObject Create(string name, string who, Character.ID id, SceneObject body, Vector3 chest, SceneObject right, SceneObject left, float handSize, Between guard)
    {
        var head = Bone(body, "head");
        return new(name)
        {
            new LogicsManager(),
            new Character { id = id, idleData = Pose($"{who}_idle_fight"), stunAnimData = new($"{who}_stun") { animName = $"{who}_stun" } },
            new CharacterAnimator(),
            new BeastFightLogic
            {
                gameplayType = GameplayTypes.Fight,
                hitGoToLeftData = Hit($"{who}_hit_left", HitDirections.CenterLeft),
                hitGoToRightData = Hit($"{who}_hit_right", HitDirections.CenterRight),
                blockMoveData = new DefenseMoveData($"{who}_block", MoveTypes.Block)
                {
                    startAnimName = $"{who}_block_start", loopAnimName = $"{who}_block_loop", endAnimName = $"{who}_block_end", minLoopDuration = guard.Least, maxLoopDuration = guard.Most,
                },
            },
            new CharacterScriptedMovement(),
            FightSenses.Struck(body, chest, right, left),
            Telltales.On(right, left, head, handSize),
            body,
        };
    }

    /// <summary>A place on a body that moves with one of its bones.</summary>
    public static SceneObject Bone(SceneObject body, string bone, Vector3 at = default)
    {
        var place = new SceneObject("place", at);
        body.Add(new SceneObject(bone) { new OnBone(bone), place });
        return place;
    }

    public static GenericAnimData Pose(string animation) => new(animation) { animName = animation };

    static HitData Hit(string name, HitDirections side) => new(name) { startAnimName = name, returnAnimName = name + "_return", hitDirection = side };
}
