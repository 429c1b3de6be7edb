/*
 * Puts together the fight with the chief and his two throwers. Create first lays out the
 * battlefield and a spot and slot for each thrower, then the two cutscenes, then the battle data
 * that refers to all of these, and at last the scene object. Only then does it add the parts that
 * run beside the battle: the director of the throwers, the finishing move and its camera. The
 * spots and slots are single objects used in several of these places, so left and right have to
 * agree throughout.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Frisel.ChiefFights;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>The goblin chief and two of his dagger throwers: the fight in which one learns to look to the sides.</summary>
public static class GoblinFight
{
    static readonly HitData struck = new("Pla_hit_center") { startAnimName = "Pla_hit_center", returnAnimName = "Pla_hit_center_return" };

    /// <summary>The place where they wait, with all that belongs to the fight. The world needs a <see cref="GoblinBand"/>.</summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var field = new Battlefield("goblins", ChiefFights.Create("beast_goblins"), apart: 2.6f, from: new(1.9f, 2.1f, -3.3f), to: new(-0.05f, 1.05f, 1.5f));
        // The same spot serves three times: for the slot, as a position in the battle data, and as
        // the parent in which the hero's place is looked up.
        var left = field.Place(ThrowerFights.Spot("minionLeftPos", new(-2.9f, 0, 1.2f), isLeft: true));
        var right = field.Place(ThrowerFights.Spot("minionRightPos", new(1.9f, 0, 2.7f), isLeft: false));
        var (minionLeft, minionRight) = (ThrowerFights.Slot("minion_left", left), ThrowerFights.Slot("minion_right", right));
        // Cues are given as start time and action. The chief runs in for 1.1 seconds, his call
        // starts at 1, just before he arrives, the shaking lasts from 1.3 to 1.9, and the throwers
        // are called at 2. That leaves them 1.5 of the 3.5 seconds to come in.
        var intro = field.Intro(seconds: 3.5f,
            (0, field.Film(from: new(3, 1.3f, -2.1f), to: new(0, 1.25f, 1.7f), seconds: 1.1f)),
            (0, BeastTo(field.BeastPlace, seconds: 1.1f, EasingTypes.EaseOutQuad)),
            (0, Beast(Run)),
            (1, Beast(Call)),
            (1.3f, Shake(ShakeTypes.Random, 0.05f, seconds: 0.6f, rise: 0.1f)),
            (2, Event(CutsceneFlowEventTypes.minionCall)));
        // The throwers are sent off half a second after the chief begins to fall, well inside the
        // 3.5 seconds.
        var victory = field.Victory(seconds: 3.5f,
            (0.1f, Beast(Death)),
            (0.1f, field.Film(from: new(3.7f, 1.5f, -2.1f), to: new(0, 1.15f, 1.5f), seconds: 1.8f, EasingTypes.EaseOutCubic)),
            // Whoever is left does not stay.
            (0.6f, Event(CutsceneFlowEventTypes.minionEscape)));

        var battle = new BattleData
        {
            firstCutscene = intro, music = SnowMusic.Battle.Name, beastNormalDamage = 16, beastHeavyDamage = 26, basicXP = 30, basicCoins = 20,
            minionType = MinionPool.MinionType.TypeA, minionLeft = minionLeft, minionRight = minionRight, minionLeftPos = left, minionRightPos = right,
            usePlayerProjectilesCollider = true,
            slices =
            [
                new()
                {
                    // A sequence maps a step to its move, counted from 0: { 0, Swing }, { 1, Chop
                    // } is a swing followed by a chop. The victory cutscene hangs on this slice,
                    // the only one, whereas the intro hangs on the battle.
                    beastMaxHealth = 560, beastMaxStun = 100, randomBlocks = 8, endSliceCutscene = victory,
                    newSequenceDelayMin = 1.4f, newSequenceDelayMax = 2.2f, moveGroupDelayMin = 0.7f, moveGroupDelayMax = 1.2f,
                    MoveSequences =
                    [
                        new() { { 0, Chop } },
                        new() { { 0, Swing }, { 1, Chop } },
                        new() { { 0, Backhand } },
                        new() { { 0, Swing }, { 1, Backhand } },
                        new() { { 0, Leap } },
                    ],
                },
            ],
        };
        // Least and most are both 2, in keeping with the two slots handed over. The lines below
        // reach for the owner of the battle data, so keep them after this call.
        var fight = field.Create(at, yaw, new() { difficulty = MonsterSpawner.SpawnDifficulty.easy, minMinions = 2, maxMinions = 2 }, battle, minionLeft, minionRight);
        battle.Owner.Add(new MinionFightDirector
        {
            minInterventionTime = 4, maxInterventionTime = 7,
            attackSequence = new(MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanionFree, MinionAttackTypes.DoubleCompanion),
            minionLeftEntrance = ThrowerFights.Enter, minionRightEntrance = ThrowerFights.Enter, escapeMove = ThrowerFights.Flee,
        });
        // Looks for a child named "Hero" under each spot; renaming it there would break the
        // finishing move here.
        battle.Owner.Add(new PlayerQteLogic { gameplayType = GameplayTypes.KillQTE, leftPos = left.Child("Hero"), rightPos = right.Child("Hero"), hitData = struck });
        battle.Owner.Add(new KillQteCamera());
        return fight;
    }
}
