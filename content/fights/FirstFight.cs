/*
 * Builds the wolf's battle as one tree of scene objects. Create first makes the places, then the
 * wolf, then two cut-scenes that refer to those places, and at last hands all of it to
 * Battlefield.Create with a single slice of fight data. The intro leads into the fight, and the
 * end cut-scene, tied to the slice, leads back to the open world.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>A hungry wolf on the way to the camp: the fight in which one learns to fight.</summary>
public static class FirstFight
{
    /// <summary>
    /// Distance between the fighters along z. The hero's place is at zero and the wolf's at 2.95,
    /// turned by 180 degrees so that the two face each other.
    /// </summary>
    const float Apart = 2.95f;

    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var (heroPlace, wolfPlace) = (new SceneObject("firstPlayerPos"), new SceneObject("firstBeastPos", at: new(0, 0, Apart), yaw: 180));
        var (source, target) = (new SceneObject("camSource", at: new(1.5f, 2.1f, -3.3f)), new SceneObject("camTarget", at: new(0.2f, 0.9f, 1.7f)));
        var closer = new SceneObject("camSourceCloser", at: new(1.35f, 1.9f, -2.8f));
        // The wolf starts exactly on its own place, so moving that place moves its start as well.
        var wolf = WolfFights.Create("beast_first", wolfPlace.LocalPosition, yaw: 180);

        // The numbers in front are starting times in seconds. The last camera move begins at 1.3
        // and takes 1, so it is done at 2.3, just inside the total of 2.4. Keep that room when
        // changing either.
        var intro = new SceneObject("cut_intro")
        {
            new Cutscene { totalDuration = 2.4f, nextGameplay = GameplayTypes.Fight },
            { 0, new() { type = CutscenesManager.CutsceneDataTypes.playerTr, playerTr = heroPlace, playerTrDuration = 0.5f } },
            { 0, BeastTo(wolfPlace, seconds: 0.9f, EasingTypes.EaseInOutQuad) },
            { 0, Beast(WolfFights.Walk) },
            { 0, Zoom(to: -1, seconds: 0.5f) },
            { 0.6f, Hero(JoryFights.DrawSword) },
            { 0.9f, Beast(WolfFights.Roar) },
            { 1.2f, Shake(ShakeTypes.Random, 0.12f, seconds: 0.6f, rise: 0.1f) },
            { 1.3f, HandOver(source, target, seconds: 1) },
        };
        // The zoom ends at 2.6 of 2.8 seconds. The camera goes to the closer source first, but
        // looks at the same target as in the fight.
        var end = new SceneObject("cut_end")
        {
            new Cutscene { totalDuration = 2.8f, nextGameplay = GameplayTypes.OpenWorld },
            { 0, Hero(JoryFights.EndBlow) },
            { 0.1f, Beast(WolfFights.Death) },
            { 0.2f, HandOver(closer, target, seconds: 1.5f, EasingTypes.EaseOutCubic) },
            { 2, Zoom(to: 45, seconds: 0.6f) },
        };
        // The places are given twice: as references in the data, and in the list that puts them
        // into the scene. One left out of the list would be referred to without being part of the
        // battle.
        return Battlefield.Create("first", at, yaw, MonsterSpawner.SpawnDifficulty.easy, new BattleData
        {
            mainBeastGO = wolf, firstPlayerPos = heroPlace, firstBeastPos = wolfPlace, firstCutscene = intro.Get<Cutscene>(),
            tempCannotDie = true, music = SnowMusic.Battle.Name,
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
                    shuffleMoveSequences = true, beastIdleData = WolfFights.Stance, playerIdleData = JoryFights.Stance,
                    cameraSource = source, cameraTarget = target, beastPosTr = wolfPlace, playerPosTr = heroPlace, endSliceCutscene = end.Get<Cutscene>(),
                },
            ],
        }, [heroPlace, wolfPlace, source, target, closer], wolf, intro, end);
    }
}
