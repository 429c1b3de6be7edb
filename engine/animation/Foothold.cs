using System.Numerics;

namespace Engine;

/// <summary>Where one foot of a fighter is in the world: it stands, or it is on its way to where his clip has it.</summary>
sealed class Foothold(Leg leg)
{
    /// <summary>So far behind it may be when it has just come down, and each second by so much less, until it is nearly in its place.</summary>
    const float Far = 0.18f, Settles = 0.3f, Near = 0.025f;
    /// <summary>Then it can't wait for the others. Who is still further off has been put somewhere else.</summary>
    const float Farthest = 0.6f, Elsewhere = 3;
    /// <summary>A step takes so long, and rises by the first and by a part of its length, but not above the last.</summary>
    const float StepSeconds = 0.115f, Lifts = 0.045f, Arches = 0.12f, Highest = 0.12f, Steep = 0.6f;
    /// <summary>Its place moves so far at once only when another clip begins.</summary>
    const float Jumps = 0.12f;
    const float Touches = 0.04f, Stretches = 1.1f;

    Tread drawn;
    Vector3 at, there, shown, behind;
    float yaw, since, left, far, above;
    bool wantsGround;

    public bool Stands { get; private set; }
    /// <summary>It could go on standing, but not where it should.</summary>
    public bool IsTooFar => Stands && behind.Length() > MathF.Max(Far - Settles * since, Near);
    public bool IsBusy => Stands || left > 0;

    /// <summary>Compares it with its place in the clip, and leaves the ground if it must.</summary>
    public void Look(Skeleton skeleton, in Moment now)
    {
        var before = there;
        drawn = leg.Tread(skeleton, 0);
        there = now.Figure.PointToWorld(leg.PointOf(drawn.Place));
        if (!Stands && left > 0 && Vector3.Distance(there, before + now.Carried * now.Seconds) > Jumps * now.Figure.Scale.X) (at, left) = (shown, 1);
        // A blow tilts him.
        above = -leg.PlaceOf(now.Figure.PointToLocal(there with { Y = now.Ground }), 0).Height;
        since += now.Seconds;
        GoOn(now);
        if (behind.Length() > Elsewhere) (Stands, left, behind) = (false, 0, default);
        wantsGround = !now.IsFree && drawn.Height < Touches && leg.Stretch(drawn, behind, above) < MathF.Max(Stretches, leg.Stretch(drawn, default, 0));
        if (Stands && (!wantsGround || behind.Length() > Farthest)) SetOut(now);
    }

    public void SetOut(in Moment now)
    {
        (Stands, left, far) = (false, 1, behind.Length());
        GoOn(now);
    }

    public void Put(Skeleton skeleton, Span<Quaternion> turns, in Moment now)
    {
        if (!Stands && left <= 0 && wantsGround) (Stands, since, at, yaw) = (true, 0, there with { Y = now.Ground }, now.Facing + Leg.Turned(drawn.Place));
        var lifts = MathF.Min(Lifts + Arches * far, Highest) * MathF.Pow(MathF.Max(MathF.Sin(MathF.PI * left), 0), Steep);
        var high = Stands ? 0 : MathF.Max(wantsGround ? 0 : (drawn.Height + above) * (1 - Ease.InOut.Apply(left)), lifts);
        var higher = high - drawn.Height - above;
        if (behind.LengthSquared() > 1e-6f || MathF.Abs(higher) > 0.001f) leg.Reach(skeleton, turns, behind, higher, Stands ? 1 : 0);
    }

    /// <summary>Whether it is further on the way that he goes.</summary>
    public bool IsAheadOf(Foothold other) => Vector3.Dot(drawn.Place - other.drawn.Place, behind + other.behind) < 0;

    void GoOn(in Moment now)
    {
        if (!Stands) left = MathF.Max(left - now.Seconds / StepSeconds, 0);
        var share = Stands ? 1 : Ease.InOut.Apply(left);
        // It comes down where he will be by then.
        var goal = there + now.Carried * (left * StepSeconds);
        behind = share > 0 ? Leg.Shortest(leg.PlaceOf(now.Figure.PointToLocal(Vector3.Lerp(goal, at, share)), yaw - now.Facing).Place - drawn.Place) : default;
        behind.Z *= share;
        shown = now.Figure.PointToWorld(leg.PointOf(drawn.Place + behind));
    }

    /// <param name="Facing">Which way he faces, in radians.</param>
    /// <param name="Ground">How high the ground is.</param>
    /// <param name="Carried">How fast something else than his clip moves him.</param>
    /// <param name="IsFree">He walks, lies or floats: his feet are where they are drawn.</param>
    public readonly record struct Moment(SceneObject Figure, float Facing, float Ground, Vector3 Carried, float Seconds, bool IsFree);
}
