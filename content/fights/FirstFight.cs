using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>A hungry wolf on the way to the camp: the fight in which one learns to fight.</summary>
public static class FirstFight
{
    const float Distance = 2.95f;

    /// <summary>The place where it waits, with all that belongs to the fight.</summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var heroPlace = new SceneObject("firstPlayerPos");
        var wolfPlace = new SceneObject("firstBeastPos", at: new(0, 0, Distance), yaw: 180);
        var (source, target) = (new SceneObject("camSource", at: new(1.5f, 2.1f, -3.3f)), new SceneObject("camTarget", at: new(0.2f, 0.9f, 1.7f)));
        var closer = new SceneObject("camSourceCloser", at: new(1.35f, 1.9f, -2.8f));
        var positions = new SceneObject("positions") { heroPlace, wolfPlace, source, target, closer };

        var wolf = WolfFights.Create("beast_first", at: new(0, 0, Distance), yaw: 180);
        var intro = new SceneObject("cut_intro")
        {
            new Cutscene { totalDuration = 2.4f, nextGameplay = GameplayTypes.Fight },
            { 0, new() { type = CutsceneDataTypes.playerTr, playerTr = heroPlace, playerTrDuration = 0.5f } },
            { 0, new() { type = CutsceneDataTypes.beastTr, beastTr = wolfPlace, beastTrDuration = 0.9f } },
            { 0, CutsceneScript.Beast(WolfFights.Walk) },
            { 0, CutsceneScript.Zoom(to: -1, seconds: 0.5f) },
            { 0.6f, CutsceneScript.Hero(JoryFights.DrawSword) },
            { 0.9f, CutsceneScript.Beast(WolfFights.Roar) },
            { 1.2f, CutsceneScript.Shake(ShakeTypes.Random, 0.12f, seconds: 0.6f, rise: 0.1f) },
            { 1.3f, ToFight(source, target, seconds: 1, EasingTypes.EaseInOutCubic) },
        };
        var end = new SceneObject("cut_end")
        {
            new Cutscene { totalDuration = 2.8f, nextGameplay = GameplayTypes.OpenWorld },
            { 0, CutsceneScript.Hero(JoryFights.EndBlow) },
            { 0.1f, CutsceneScript.Beast(WolfFights.Death) },
            { 0.2f, ToFight(closer, target, seconds: 1.5f, EasingTypes.EaseOutCubic) },
            { 2, CutsceneScript.Zoom(to: 45, seconds: 0.6f) },
        };

        var trigger = new SceneObject("trigger", layer: Layers.Volumes) { new BattleTrigger(), new SphereCollider { Radius = 5, IsTrigger = true } };
        return new("MonsterSpawner(first)", at, yaw)
        {
            new MonsterSpawner { battleTrigger = trigger, difficulty = MonsterSpawner.SpawnDifficulty.easy, lockBeast = true },
            trigger,
            new SceneObject("battle_first")
            {
                new LogicsManager(),
                new BattleData
                {
                    mainBeastGO = wolf, positionsContainer = positions, firstPlayerPos = heroPlace, firstBeastPos = wolfPlace,
                    firstCutscene = intro.Get<Cutscene>(), tempCannotDie = true, music = SnowMusic.Battle.Name,
                    slices =
                    [
                        new()
                        {
                            beastMaxHealth = 420, beastMaxStun = 100,
                            newSequenceDelayMin = 1.2f, newSequenceDelayMax = 2, moveGroupDelayMin = 0.6f, moveGroupDelayMax = 1.1f,
                            MoveSequences =
                            [
                                new() { { 0, WolfFights.Bite } },
                                new() { { 0, WolfFights.SweepL }, { 1, WolfFights.Bite } },
                                new() { { 0, WolfFights.SweepR } },
                                new() { { 0, WolfFights.SweepR }, { 1, WolfFights.SweepL } },
                                new() { { 0, WolfFights.Slam } },
                            ],
                            shuffleMoveSequences = true,
                            beastIdleData = WolfFights.Stance, playerIdleData = JoryFights.Stance,
                            cameraSource = source, cameraTarget = target, beastPosTr = wolfPlace, playerPosTr = heroPlace,
                            endSliceCutscene = end.Get<Cutscene>(),
                        },
                    ],
                },
                positions, wolf, intro, end,
            },
        };
    }

    /// <summary>Films what the fight camera films, so that it can take over.</summary>
    static CutsceneData ToFight(SceneObject source, SceneObject target, float seconds, EasingTypes easing) => new()
    {
        type = CutsceneDataTypes.toGameplayCamera, toGameplaySourceTr = source, toGameplayLookAtTr = target, easingDuration = seconds, easingStartType = easing,
    };
}
