/*
 * Builds the golem's battle from places, a fighter, two cut-scenes and one slice of fight data.
 * The fighter and its attacks come from HeavyBlows, which makes animation names from the prefix
 * "Golem", while the stance and the two special moves are kept here. The intro shows the golem's
 * face before the camera goes to its fighting place, and the end cut-scene closes the only slice
 * and returns to the open world. Battlefield.Create puts everything into one tree.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>The golem of the frozen lake: slow, patient, and it forgives nothing.</summary>
public static class GolemBattle
{
    /// <summary>
    /// Distance from the hero's place to the golem's along z. The eyes are measured from it too, so
    /// they follow when it changes.
    /// </summary>
    const float Apart = 4.3f;

    /// <summary>
    /// The same object serves the fighter and the slice, so both idle alike.
    /// </summary>
    static readonly GenericAnimData stance = new("Golem_idle_fight") { animName = "Golem_idle_fight" };
    static readonly SpecialMoveData wakes = new("Golem_roar") { firstAnimName = "Golem_roar" };
    /// <summary>
    /// Stays in its last pose, because finishToIdle is off. The golem would otherwise stand again
    /// after breaking apart.
    /// </summary>
    static readonly SpecialMoveData breaksApart = new("Golem_death") { firstAnimName = "Golem_death", finishToIdle = false };

    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var (heroPlace, golemPlace) = (new SceneObject("firstPlayerPos"), new SceneObject("firstBeastPos", at: new(0, 0, Apart), yaw: 180));
        var (source, target) = (new SceneObject("camSource", at: new(2.1f, 2.3f, -3.9f)), new SceneObject("camTarget", at: new(0.3f, 1.5f, 2.6f)));
        var (itsFace, closer) = (new SceneObject("itsFace", at: new(0.9f, 1.3f, 1.2f)), new SceneObject("camSourceCloser", at: new(1.7f, 1.9f, -3.1f)));
        // A point for the camera to look at, 2.7 high and 0.6 in front of the golem on the hero's
        // side: 4.3 - 0.6 = 3.7 along z.
        var eyes = new SceneObject("eyes", at: new(0, 2.7f, Apart - 0.6f));
        var golem = HeavyBlows.Fighter("Golem", ID.IceGolem, IceGolem.Create("golem", begins: "Golem_idle_fight"), stance, "beast_golem", golemPlace.LocalPosition, yaw: 180);
        // Comes on top of the BeastFightLogic that Fighter has already added, and carries its own
        // upward shake for the uppercut.
        golem.Add(new IceGolemLogic { uppercutFxDelay = 0.25f, shakeType = ShakeTypes.MoreUp, shakeIntensity = 0.1f, shakeDuration = 0.2f, shakeSmoothEnd = 0.1f });

        // The first camera move takes 0 seconds without easing, so it is a cut to the golem's face
        // and not a glide. The last one starts at 2.2 and takes 1.6, so the fight's view is
        // reached at 3.8 of 4 seconds.
        var intro = new SceneObject("cut_intro")
        {
            new Cutscene { totalDuration = 4, nextGameplay = GameplayTypes.Fight },
            { 0, new() { type = CutscenesManager.CutsceneDataTypes.playerTr, playerTr = heroPlace, playerTrDuration = 0.5f } },
            { 0, BeastTo(golemPlace, seconds: 0.6f, EasingTypes.EaseInOutQuad) },
            { 0, HandOver(itsFace, eyes, seconds: 0, EasingTypes.None) },
            { 0.2f, Beast(wakes) },
            { 1, Shake(ShakeTypes.Random, 0.12f, seconds: 1.2f, rise: 0.1f, fade: 0.3f) },
            { 1, Sound("rocks_big") },
            { 2, Hero(JoryFights.DrawSword) },
            { 2.2f, HandOver(source, target, seconds: 1.6f) },
        };
        // Shake, effect and sound all fall on 1.75, which is 1.65 seconds into the death
        // animation. They mark one impact, so shift them together.
        var end = new SceneObject("cut_end")
        {
            new Cutscene { totalDuration = 4, nextGameplay = GameplayTypes.OpenWorld },
            { 0, Hero(JoryFights.EndBlow) },
            { 0.1f, Beast(breaksApart) },
            { 0.2f, HandOver(closer, target, seconds: 2, EasingTypes.EaseOutCubic) },
            { 1.75f, Shake(ShakeTypes.MoreDown, 0.3f, seconds: 0.3f, fade: 0.25f) },
            { 1.75f, Effect(CutscenesManager.CutsceneEffectsType.groundHitBig, golemPlace) },
            { 1.75f, Sound("rocks_big") },
        };

        // The side given is the safe one, and it also picks the animation: Left gives Golem_hookL,
        // Right gives Golem_hookR.
        var (hookL, hookR) = (HeavyBlows.Hook("Golem", EvadeDirections.Left), HeavyBlows.Hook("Golem", EvadeDirections.Right));
        var (hammer, uppercut) = (HeavyBlows.Hammer("Golem"), HeavyBlows.Uppercut("Golem"));
        return Battlefield.Create("golem", at, yaw, MonsterSpawner.SpawnDifficulty.medium, new BattleData
        {
            mainBeastGO = golem, firstPlayerPos = heroPlace, firstBeastPos = golemPlace, firstCutscene = intro.Get<Cutscene>(),
            basicXP = 60, basicCoins = 60, gems = 1, music = SnowMusic.Battle.Name,
            slices =
            [
                new()
                {
                    // Every attack made above is used in two sequences, hooks and uppercut both
                    // alone and in a pair, except the hammer, which comes only before an uppercut.
                    beastMaxHealth = 560, beastMaxStun = 110, randomBlocks = 9,
                    newSequenceDelayMin = 1.1f, newSequenceDelayMax = 1.9f, moveGroupDelayMin = 0.5f, moveGroupDelayMax = 0.9f,
                    MoveSequences =
                    [
                        new() { { 0, hookL } }, new() { { 0, hookR } }, new() { { 0, uppercut } },
                        new() { { 0, hammer }, { 1, uppercut } }, new() { { 0, hookL }, { 1, hookR } },
                    ],
                    shuffleMoveSequences = true, beastIdleData = stance, playerIdleData = JoryFights.Stance,
                    cameraSource = source, cameraTarget = target, beastPosTr = golemPlace, playerPosTr = heroPlace, endSliceCutscene = end.Get<Cutscene>(),
                },
            ],
        }, [heroPlace, golemPlace, source, target, itsFace, eyes, closer], golem, intro, end);
    }
}
