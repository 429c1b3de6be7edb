/*
 * Puts together a fight of two slices and returns it as one scene object. The battlefield comes
 * first, because the entrance, the interlude and the fall are all written against it. Each slice
 * carries its own health, pauses and moves, and names the cutscene that ends it: the first leads
 * through the interlude into the second, the second into the beast's death.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Frisel.FriselFights;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;

namespace Content.Frisel;

/// <summary>The fight for the snow world, in two parts: after the first the beast is angry. Once beaten, it stays beaten.</summary>
public static class FriselBattle
{
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        // In the interlude the cry and the shake both start at 1.1, 0.8 seconds after the roaring
        // pose, and the shake is over at 2.2, well within the 3.6 seconds.
        var field = new Battlefield("frisel", FriselFights.Create("beast_frisel"), HeavyBlows.Apart, HeavyBlows.FilmedFrom, HeavyBlows.FilmedTo);
        var getsAngry = field.Interlude(seconds: 3.6f,
            (0.3f, Beast(Roar)),
            (0.3f, field.Film(from: new(2.2f, 1.1f, -2.6f), to: new(0, 2.1f, 2.6f), seconds: 0.9f, EasingTypes.EaseOutCubic)),
            (1.1f, Sound(BeastCries.Roar.Name)),
            (1.1f, Shake(ShakeTypes.Random, 0.08f, seconds: 1.1f, rise: 0.05f, fade: 0.3f)));

        return field.Create(at, yaw, new() { respawnDelay = 0 }, new()
        {
            firstCutscene = FriselEntrance.Write(field), UniqueBattle = true, music = SnowMusic.GreatBattle.Name, cameraFOV = HeavyBlows.FieldOfView,
            beastNormalDamage = 12, beastHeavyDamage = 18, basicXP = 120, basicCoins = 150, gems = 2,
            slices =
            [
                new()
                {
                    // The second slice has less health, 300 against 340, but shorter pauses. The
                    // number before a move is its group: two moves under 0 belong together, and
                    // one under 1 comes after the moveGroupDelay.
                    beastMaxHealth = 340, beastMaxStun = 120, randomBlocks = 3, endSliceCutscene = getsAngry,
                    newSequenceDelayMin = 1.1f, newSequenceDelayMax = 1.9f, moveGroupDelayMin = 0.55f, moveGroupDelayMax = 1.1f,
                    MoveSequences =
                    [
                        new() { { 0, HookL } },
                        new() { { 0, HookR } },
                        new() { { 0, Hammer } },
                        new() { { 0, Ram } },
                        new() { { 0, HookR }, { 1, Hammer } },
                    ],
                },
                new()
                {
                    beastMaxHealth = 300, beastMaxStun = 120, randomBlocks = 2, endSliceCutscene = HeavyBlows.Fall(field, Death),
                    newSequenceDelayMin = 0.8f, newSequenceDelayMax = 1.4f, moveGroupDelayMin = 0.4f, moveGroupDelayMax = 0.8f,
                    MoveSequences =
                    [
                        new() { { 0, FirstOfTwo }, { 0, SecondOfTwo } },
                        new() { { 0, Hammer }, { 1, HookL } },
                        new() { { 0, Lure } },
                        new() { { 0, Lure }, { 1, Ram } },
                        new() { { 0, FirstOfTwo }, { 0, SecondOfTwo }, { 1, Ram } },
                    ],
                },
            ],
        });
    }
}
