using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>The goblin chief and two of his dagger throwers: the fight in which one learns to look to the sides.</summary>
public static class GoblinFight
{
    const float Distance = 2.75f;

    static readonly HitData struck = new("Pla_hit_center") { startAnimName = "Pla_hit_center", returnAnimName = "Pla_hit_center_return" };

    /// <summary>The place where they wait, with all that belongs to the fight. The world needs a <see cref="GoblinBand"/>.</summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var heroPlace = new SceneObject("firstPlayerPos");
        var chiefPlace = new SceneObject("firstBeastPos", at: new(0, 0, Distance), yaw: 180);
        var (source, target) = (new SceneObject("camSource", at: new(1.85f, 2.2f, -3.4f)), new SceneObject("camTarget", at: new(0.1f, 0.85f, 1.6f)));
        var closer = new SceneObject("camSourceCloser", at: new(1.7f, 2, -2.9f));
        var (left, right) = (ThrowerFights.Spot("minionLeftPos", new(-2.2f, 0, 1.8f), isLeft: true), ThrowerFights.Spot("minionRightPos", new(2.3f, 0, 1.9f), isLeft: false));
        var chief = ChiefFights.Create("beast_goblins", chiefPlace.LocalPosition, yaw: 180);
        var (minionLeft, minionRight) = (ThrowerFights.Slot("minion_left", left), ThrowerFights.Slot("minion_right", right));
        var intro = new SceneObject("cut_intro")
        {
            new Cutscene { totalDuration = 3.2f, nextGameplay = GameplayTypes.Fight },
            { 0, new() { type = CutsceneDataTypes.playerTr, playerTr = heroPlace, playerTrDuration = 0.5f } },
            { 0, BeastTo(chiefPlace, seconds: 0.9f, EasingTypes.EaseInOutQuad) },
            { 0, Beast(ChiefFights.Walk) },
            { 0, Zoom(to: -1, seconds: 0.5f) },
            { 0.5f, Hero(JoryFights.DrawSword) },
            { 0.9f, Beast(ChiefFights.Call) },
            { 1.2f, Shake(ShakeTypes.Random, 0.1f, seconds: 0.6f, rise: 0.1f) },
            { 1.3f, HandOver(source, target, seconds: 0.9f) },
            { 1.7f, Event(CutsceneFlowEventTypes.minionCall) },
        };
        var end = new SceneObject("cut_end")
        {
            new Cutscene { totalDuration = 2.8f, nextGameplay = GameplayTypes.OpenWorld },
            { 0, Hero(JoryFights.EndBlow) },
            { 0.1f, Beast(ChiefFights.Death) },
            { 0.2f, HandOver(closer, target, seconds: 1.5f, EasingTypes.EaseOutCubic) },
            // Whoever is left does not stay.
            { 0.6f, Event(CutsceneFlowEventTypes.minionEscape) },
            { 2, Zoom(to: 45, seconds: 0.6f) },
        };

        var battle = new BattleData
        {
            mainBeastGO = chief, firstPlayerPos = heroPlace, firstBeastPos = chiefPlace, firstCutscene = intro.Get<Cutscene>(), music = SnowMusic.Battle.Name,
            minionType = MinionPool.MinionType.TypeA, minionLeft = minionLeft, minionRight = minionRight, minionLeftPos = left, minionRightPos = right,
            beastNormalDamage = 9, beastHeavyDamage = 17, usePlayerProjectilesCollider = true, basicXP = 30, basicCoins = 20,
            slices = [Slice(source, target, chiefPlace, heroPlace, end.Get<Cutscene>()!)],
        };
        var field = Battlefield.Create("goblins", at, yaw, MonsterSpawner.SpawnDifficulty.easy, battle,
            [heroPlace, chiefPlace, source, target, closer, left, right], chief, minionLeft, minionRight, intro, end);
        var spawner = field.Get<MonsterSpawner>()!;
        spawner.minMinions = spawner.maxMinions = 2;

        battle.Owner.Add(new MinionFightDirector
        {
            minInterventionTime = 4, maxInterventionTime = 7,
            attackSequence = new(MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanionFree, MinionAttackTypes.DoubleCompanion),
            minionLeftEntrance = ThrowerFights.Enter, minionRightEntrance = ThrowerFights.Enter, escapeMove = ThrowerFights.Flee,
        });
        battle.Owner.Add(new PlayerQteLogic { gameplayType = GameplayTypes.KillQTE, leftPos = left.Child("Hero"), rightPos = right.Child("Hero"), hitData = struck });
        battle.Owner.Add(new KillQteCamera());
        return field;
    }

    static SliceData Slice(SceneObject source, SceneObject target, SceneObject chiefPlace, SceneObject heroPlace, Cutscene end) => new()
    {
        beastMaxHealth = 520, beastMaxStun = 100, randomBlocks = 8,
        newSequenceDelayMin = 1.4f, newSequenceDelayMax = 2.2f, moveGroupDelayMin = 0.7f, moveGroupDelayMax = 1.2f,
        MoveSequences =
        [
            new() { { 0, ChiefFights.Chop } },
            new() { { 0, ChiefFights.Swing }, { 1, ChiefFights.Chop } },
            new() { { 0, ChiefFights.Backhand } },
            new() { { 0, ChiefFights.Swing }, { 1, ChiefFights.Backhand } },
            new() { { 0, ChiefFights.Leap } },
        ],
        shuffleMoveSequences = true,
        beastIdleData = ChiefFights.Stance, playerIdleData = JoryFights.Stance,
        cameraSource = source, cameraTarget = target, beastPosTr = chiefPlace, playerPosTr = heroPlace, endSliceCutscene = end,
    };
}
