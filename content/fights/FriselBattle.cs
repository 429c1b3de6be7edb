/*
 * Builds the two-part battle with the great beast. The entrance plays first, and each slice names
 * the cut-scene that ends it: the first leads back into the fight with a change of slice, the
 * second to the open world. The local function Slice fills in what both parts share, so they
 * differ only in health, pace, moves and ending. Battlefield.Create then joins the data, the
 * places, the beast and the cut-scenes.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>The fight for the snow world, in two parts: after the first the beast is angry.</summary>
public static class FriselBattle
{
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        // The distance comes from FriselEntrance, so the entrance and the fight agree on where the
        // beast stands.
        var (heroPlace, beastPlace) = (new SceneObject("firstPlayerPos"), new SceneObject("firstBeastPos", at: new(0, 0, FriselEntrance.Apart), yaw: 180));
        var (source, target) = (new SceneObject("camSource", at: new(2.1f, 2.3f, -3.9f)), new SceneObject("camTarget", at: new(0.3f, 1.55f, 2.6f)));
        var closer = new SceneObject("camSourceCloser", at: new(1.7f, 1.9f, -3.1f));
        // The entrance gets the same camera objects as the slices, so there is one pair to adjust
        // for both.
        var entrance = FriselEntrance.Write(beastPlace.LocalPosition, yaw: 180, source, target);
        // Before the greatest fight of this world the player may buy a blessing.
        entrance.Get<Cutscene>()!.hasBoosters = true;
        entrance.Add(7.2f, Event(CutscenesManager.CutsceneFlowEventTypes.boosterActivation));
        var beast = FriselFights.Create("beast_frisel", beastPlace.LocalPosition, yaw: 180);

        // Goes back to Fight, not to the open world, and mustChangeSlice makes the battle move on
        // to its second part. The last camera move brings back the fight's view and is over at 3.5
        // of 3.6 seconds.
        var getsAngry = new SceneObject("cut_angry")
        {
            new Cutscene { totalDuration = 3.6f, nextGameplay = GameplayTypes.Fight, mustChangeSlice = true },
            { 0, Hero(JoryFights.EndBlow) },
            { 0.3f, Beast(FriselFights.Roar) },
            { 0.3f, HandOver(closer, target, seconds: 0.9f, EasingTypes.EaseOutCubic) },
            { 1.1f, Sound(BeastCries.Roar.Name) },
            { 1.1f, Shake(ShakeTypes.Random, 0.16f, seconds: 1.1f, rise: 0.05f, fade: 0.3f) },
            { 2.6f, HandOver(source, target, seconds: 0.9f) },
        };
        // The shake and the ground effect share the time 1.75, which is 1.65 seconds after the
        // death animation is started. If that animation or its start changes, move both together.
        var falls = new SceneObject("cut_end")
        {
            new Cutscene { totalDuration = 4, nextGameplay = GameplayTypes.OpenWorld },
            { 0, Hero(JoryFights.EndBlow) },
            { 0.1f, Beast(FriselFights.Death) },
            { 0.2f, HandOver(closer, target, seconds: 2, EasingTypes.EaseOutCubic) },
            { 1.75f, Shake(ShakeTypes.MoreDown, 0.3f, seconds: 0.3f, fade: 0.25f) },
            { 1.75f, Effect(CutscenesManager.CutsceneEffectsType.groundHitBig, beastPlace) },
        };

        // Works out all four delays from one pause. With 1.1 the next sequence comes after 1.1 to
        // 1.87 seconds and the next group after 0.55 to 1.1. With 0.8 these become 0.8 to 1.36 and
        // 0.4 to 0.8, so the second part is quicker throughout.
        SliceData Slice(float health, float pause, Cutscene end, params MoveSequence[] moves) => new()
        {
            beastMaxHealth = health, beastMaxStun = 120, randomBlocks = 7,
            newSequenceDelayMin = pause, newSequenceDelayMax = 1.7f * pause, moveGroupDelayMin = 0.5f * pause, moveGroupDelayMax = pause,
            MoveSequences = moves, shuffleMoveSequences = true, beastIdleData = FriselFights.Stance, playerIdleData = JoryFights.Stance,
            cameraSource = source, cameraTarget = target, beastPosTr = beastPlace, playerPosTr = heroPlace, endSliceCutscene = end,
        };
        // The entrance travels in the list of places, so it hangs below the positions container,
        // while the other two cut-scenes hang beside that container.
        return Battlefield.Create("frisel", at, yaw, MonsterSpawner.SpawnDifficulty.medium, new BattleData
        {
            mainBeastGO = beast, firstPlayerPos = heroPlace, firstBeastPos = beastPlace, firstCutscene = entrance.Get<Cutscene>(),
            basicXP = 120, basicCoins = 150, gems = 2, music = SnowMusic.GreatBattle.Name,
            slices =
            [
                Slice(health: 420, pause: 1.1f, getsAngry.Get<Cutscene>()!,
                    new() { { 0, FriselFights.HookL } },
                    new() { { 0, FriselFights.HookR } },
                    new() { { 0, FriselFights.Hammer } },
                    new() { { 0, FriselFights.Ram } },
                    new() { { 0, FriselFights.HookR }, { 1, FriselFights.Hammer } }),
                Slice(health: 380, pause: 0.8f, falls.Get<Cutscene>()!,
                    new() { { 0, FriselFights.FirstOfTwo }, { 0, FriselFights.SecondOfTwo } },
                    new() { { 0, FriselFights.Hammer }, { 1, FriselFights.HookL } },
                    new() { { 0, FriselFights.Ram } },
                    new() { { 0, FriselFights.FirstOfTwo }, { 0, FriselFights.SecondOfTwo }, { 1, FriselFights.Ram } }),
            ],
        }, [heroPlace, beastPlace, source, target, closer, entrance], beast, getsAngry, falls);
    }
}
