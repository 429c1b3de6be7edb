/*
 * Makes the mounds beforehand and lends them out. KeepBeside puts a CrabFxManager and twenty
 * sleeping mounds on the owner of the effects; Lay, which Digger calls up to eight times for one
 * dig, asks that manager for one and sets it down. Until KeepBeside has run for the owner of the
 * EffectsManager, Lay finds nobody to ask and does nothing.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>The little mounds over somebody who is on his way below. A world keeps one heap of them for all its crabs.</summary>
public static class SandTrail
{
    const int Mounds = 20;
    static readonly Colour damp = 0xC9A368;

    public static readonly Sculpt Mound = new("sand-mound", cell: 0.035f, triangles: 110, s =>
    {
        // The middles lie below 0, so the lower halves are in the ground. This one is squashed to
        // 0.18 and rises to 0.12.
        s.Ball("root", new(0, -0.06f, 0), 0.36f, damp).Squashed(1, 0.5f, 1).Soft(0.06f);
        s.Ball("root", new(0.2f, -0.05f, 0.14f), 0.2f, damp).Squashed(1, 0.6f, 1).Soft(0.06f);
        s.Ball("root", new(-0.19f, -0.05f, -0.16f), 0.22f, damp).Squashed(1, 0.6f, 1).Soft(0.06f);
        for (var i = 0; i < 5; i++)
            s.Ball("root", Vector3.Transform(new(0, 0.05f, 0.34f), Angles.Turn(72 * i + 20)), 0.05f + 0.015f * (i % 3), damp).Soft(0.02f);
    });

    /// <summary>The rules look for them beside a scene's effects.</summary>
    public static void KeepBeside(Component effects)
    {
        SceneObject[] mounds = [.. Enumerable.Range(0, Mounds).Select(Create)];
        effects.Owner.Add(new CrabFxManager { crabBalls = mounds });
        effects.Owner.Add(mounds);
    }

    public static void Lay(Vector3 at)
    {
        if (EffectsManager.IfAny?.Get<CrabFxManager>()?.GetCrabBall() is not { } mound) return;
        // Off first, so that a mound still lying elsewhere is enabled afresh at its new place.
        mound.SetActive(false);
        mound.Position = at;
        mound.SetActive(true);
    }

    /// <summary>
    /// Steps of 77 degrees turn all twenty mounds differently, so that a row of them does not look
    /// like copies.
    /// </summary>
    static SceneObject Create(int number) => new($"crabBall{number}", active: false, yaw: 77 * number)
    {
        new ModelView(Mound) { SharedMaterial = SeaWaters.Sand },
        new CrabBall(),
        new SceneObject("Spray", angles: new(-90, 0, 0))
        {
            new Particles
            {
                Burst = 7, From = Source.Ball(0.14f), Cone = 40, Speed = (1, 2.6f), Gravity = 8, Life = (0.25f, 0.5f), Size = (0.05f, 0.12f),
                Hardness = 0.7f, Colour = SeaSenses.Sand,
            },
        },
    };
}
