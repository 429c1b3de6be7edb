using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Frisel.GolemFights;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

/// <summary>The golem of the frozen lake: a heap of ice until somebody comes. It is slow, patient, and forgives nothing.</summary>
public static class GolemBattle
{
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var field = new Battlefield("golem", GolemFights.Create("beast_golem"), HeavyBlows.Apart, HeavyBlows.FilmedFrom, HeavyBlows.FilmedTo);
        var lair = field.Place(new("lair", at: new(0, 0, Battlefield.Reach), yaw: 180));
        var intro = field.Intro(seconds: 4.8f,
            (0, field.Film(from: new(2, 1.1f, -2.8f), to: new(0, 1.8f, 4.5f), seconds: 1.4f)),
            (0, BeastTo(lair, seconds: 1.2f, EasingTypes.EaseInOutQuad)),
            (0, Beast(Wake)),
            (0.1f, Sound("rocks_small")),
            (0.9f, Effect(CutsceneEffectsType.groundHit, lair)),
            (1.1f, Sound("rocks_big")),
            (1.1f, Shake(ShakeTypes.Random, 0.06f, seconds: 1, rise: 0.1f, fade: 0.3f)),
            (2.4f, Beast(Walk)),
            (2.4f, BeastTo(field.BeastPlace, seconds: 1.9f, EasingTypes.Lerp)),
            (2.4f, field.Film(from: new(3, 1.3f, -3), to: new(0, 2, 3), seconds: 1.3f)),
            (3.3f, Shake(ShakeTypes.MoreDown, 0.1f, seconds: 0.2f)),
            (4.2f, Shake(ShakeTypes.MoreDown, 0.14f, seconds: 0.2f)),
            (4.2f, Beast(Stand)));

        return field.Create(at, yaw, new(), new()
        {
            firstCutscene = intro, music = SnowMusic.Battle.Name, cameraFOV = HeavyBlows.FieldOfView,
            beastNormalDamage = 12, beastHeavyDamage = 19, basicXP = 60, basicCoins = 60, gems = 1,
            slices =
            [
                new()
                {
                    beastMaxHealth = 560, beastMaxStun = 110, randomBlocks = 9, endSliceCutscene = HeavyBlows.Fall(field, Death),
                    newSequenceDelayMin = 1.1f, newSequenceDelayMax = 1.9f, moveGroupDelayMin = 0.5f, moveGroupDelayMax = 0.9f,
                    MoveSequences =
                    [
                        new() { { 0, HookL } },
                        new() { { 0, HookR } },
                        new() { { 0, Uppercut } },
                        new() { { 0, Hammer }, { 1, Uppercut } },
                        new() { { 0, HookL }, { 1, HookR } },
                    ],
                },
            ],
        });
    }
}
