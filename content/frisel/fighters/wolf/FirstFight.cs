/*
 * Sets up the first wolf fight as one scene object. Create makes a battlefield around a wolf,
 * films an intro and a victory on it, and hands both to field.Create with the damage, the delays
 * and the one slice of the fight. The moves and animations come from WolfFights.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Frisel.WolfFights;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;

namespace Content.Frisel;

/// <summary>A hungry wolf on the way out of the camp: the fight in which one learns to fight.</summary>
public static class FirstFight
{
    public static SceneObject Create(Vector3 at = default, float yaw = 0)
    {
        var field = new Battlefield("first", WolfFights.Create("beast_first"), apart: 3.1f, from: new(2, 1.8f, -3), to: new(0, 1.1f, 1.7f));
        // The wolf runs in for 0.9, but the roar starts at 0.8, so that the run flows into it. The
        // shake follows at 1.1, once the roar is under way.
        var intro = field.Intro(seconds: 2.9f,
            (0, field.Film(from: new(3.1f, 1.2f, -1.6f), to: new(0, 1.1f, 2), seconds: 1.1f)),
            (0, BeastTo(field.BeastPlace, seconds: 0.9f, EasingTypes.EaseOutQuad)),
            (0, Beast(Run)),
            (0.8f, Beast(Roar)),
            (1.1f, Shake(ShakeTypes.Random, 0.06f, seconds: 0.6f, rise: 0.1f)));
        var victory = field.Victory(seconds: 3.5f,
            (0.1f, Beast(Death)),
            (0.1f, field.Film(from: new(4, 1.5f, -1.7f), to: new(0, 1.15f, 1.5f), seconds: 1.8f, EasingTypes.EaseOutCubic)));

        return field.Create(at, yaw, new() { difficulty = MonsterSpawner.SpawnDifficulty.easy }, new()
        {
            // A hero at his last breath is spared. So only the slam, which is announced, can end this fight for him.
            firstCutscene = intro, music = SnowMusic.Battle.Name, tempCannotDie = true, beastNormalDamage = 15, beastHeavyDamage = 36,
            slices =
            [
                new()
                {
                    // One slice, so the victory scene that ends it ends the fight. The keys number
                    // the moves within a sequence: none has more than two, and the slam comes
                    // alone or last, never with another blow behind it.
                    beastMaxHealth = 450, beastMaxStun = 100, endSliceCutscene = victory,
                    newSequenceDelayMin = 1.1f, newSequenceDelayMax = 1.8f, moveGroupDelayMin = 0.6f, moveGroupDelayMax = 1.1f,
                    MoveSequences =
                    [
                        new() { { 0, Bite } },
                        new() { { 0, SweepL }, { 1, Bite } },
                        new() { { 0, SweepR }, { 1, Slam } },
                        new() { { 0, SweepR }, { 1, SweepL } },
                        new() { { 0, Slam } },
                    ],
                },
            ],
        });
    }
}
