/*
 * Builds figures that share one skeleton and two made-up clips, and times how long it takes to
 * advance them all by a sixtieth of a second. The constructor leaves each animator inside a
 * cross-fade, which Advance then moves on without any scene or host. The result is for all 40
 * figures together, not for one.
 */
using Engine;

namespace Bench;

/// <summary>Figures in the middle of a fade from a walk to a run.</summary>
sealed class Crowd
{
    readonly List<Animator> animators = [];

    Crowd(int figures, int bones)
    {
        // Every bone carries two others, and every one moves.
        var skeleton = new Skeleton([.. Enumerable.Range(0, bones).Select(i => new Bone(i == 1 ? "chest" : $"bone {i}", (i + 1) / 2 - 1, new(i % 2, i, 0)))]);
        var states = new AnimatorStates { ["walk"] = Sway(20), ["run"] = Sway(50) };
        for (var i = 0; i < figures; i++)
        {
            var animator = new Animator { States = states };
            _ = new SceneObject("Figure") { new ModelView(), animator };
            animator.Use(skeleton);
            animator.Play("walk", i * 0.1f);
            // The fade lasts a billion seconds, so no measured call can reach its end and blend
            // one clip only.
            animator.CrossFadeFor("run", seconds: 1e9f);
            animators.Add(animator);
        }

        Clip Sway(float angle)
        {
            var clip = new Clip($"Sway {angle}", 1, loops: true);
            // Side -1 gives a key at 0 with the negative angle, side 1 a key at 0.5 with the
            // positive one.
            foreach (var side in (int[])[-1, 1])
            {
                var key = new Key(0.25f + side * 0.25f);
                foreach (var bone in skeleton.Bones) key[bone.Name] = new(angle * side, 5, 0);
                clip.Add(key);
            }
            return clip;
        }
    }

    void Advance(float seconds)
    {
        foreach (IAnimated animator in animators) animator.Advance(seconds);
    }

    public static string Cost()
    {
        var crowd = new Crowd(figures: 40, bones: 30);
        return Measure.Best(() => crowd.Advance(1 / 60f), 100);
    }
}
