using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The room around somebody: says where the eye may be that looks at him.</summary>
sealed class EyeRoom
{
    /// <summary>Nearer to him it never comes. What is closer behind him is looked through.</summary>
    const float Closest = 2.4f;
    const float BallAroundEye = 0.3f;
    /// <summary>Degrees that it rises at most, and that it keeps above the ground.</summary>
    const float HighestLift = 30, Clearance = 5;

    float lift, liftSpeed;
    /// <summary>The share of its arm that it lacks.</summary>
    float pulledIn, pullSpeed;

    /// <summary>The next place has nothing to do with the last one.</summary>
    public void Forget() => (lift, liftSpeed, pulledIn, pullSpeed) = (0, 0, 0, 0);

    /// <summary>It rises over what is low behind him, and comes in before what is high.</summary>
    /// <param name="wanted">Where the eye would be without all that, and how it would look at him.</param>
    /// <param name="solid">The layers of what it can't pass.</param>
    public (Vector3 Place, Quaternion Turn) Find(Vector3 head, (Vector3 Place, Quaternion Turn) wanted, uint solid, float delta)
    {
        var (arm, axis) = (wanted.Place - head, Vector3.Transform(Vector3.UnitX, wanted.Turn));
        var length = Math.Max(arm.Length(), 0.01f);
        var higher = FindLift(head, arm, axis, solid);
        lift = Smoothing.Towards(lift, higher, ref liftSpeed, higher > lift ? 0.14f : 0.35f, delta);
        var raise = Angles.About(axis, lift);
        arm = Vector3.Transform(arm, raise);

        var missing = 1 - Math.Min(Math.Max(Free(head, arm, solid), Closest) / length, 1);
        pulledIn = Smoothing.Towards(pulledIn, missing, ref pullSpeed, missing > pulledIn ? 0.15f : 0.4f, delta);
        return (head + arm * (1 - pulledIn), raise * wanted.Turn);
    }

    /// <summary>The fewest degrees that it has to rise to stand free.</summary>
    static float FindLift(Vector3 head, Vector3 arm, Vector3 axis, uint solid)
    {
        var (low, high, enough) = (0f, HighestLift, arm.Length() - 0.01f);
        var level = FreeAt(low);
        if (level > enough) return low;
        // Before a steep wall rising gains nothing, and would only show the ground.
        if (FreeAt(high) is var raised && raised <= enough) return high * Math.Clamp(raised / Math.Max(level, Closest) - 1.3f, 0, 1);
        for (var i = 0; i < 6; i++)
            if (FreeAt((low + high) / 2) > enough) high = (low + high) / 2;
            else low = (low + high) / 2;
        return high;

        float FreeAt(float degrees) => Free(head, Vector3.Transform(arm, Angles.About(axis, degrees - Clearance)), solid);
    }

    /// <summary>How far an arm can be stretched.</summary>
    static float Free(Vector3 head, Vector3 arm, uint solid)
    {
        var length = Physics.Sphere(head, BallAroundEye, arm, arm.Length(), solid)?.Distance ?? arm.Length();
        // Under an overhang the ball begins in the rock, and so never meets it.
        return Physics.Ray(head, arm, length + BallAroundEye / 2, solid) is { } hit
            ? Math.Max(hit.Distance - BallAroundEye / 2, 0) : length;
    }
}
