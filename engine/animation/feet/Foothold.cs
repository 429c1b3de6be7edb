using System.Numerics;

namespace Engine;

/// <summary>
/// Where one foot of a fighter is in the world: it stands, or it is on its way to where the <see cref="Steps"/> of his clip have it. Nobody
/// can plan how far lunges and blows will carry him meanwhile.
/// </summary>
sealed class Foothold(Leg leg)
{
    /// <summary>So far behind it may be when it has just come down. If its place moves further at once, another clip has begun.</summary>
    const float Far = 0.18f;
    /// <summary>Each second it may be behind by so much less,</summary>
    const float Settles = 0.3f;
    /// <summary>until it is as near as this.</summary>
    const float Near = 0.025f;
    /// <summary>Who is further off has been put somewhere else.</summary>
    const float Elsewhere = 3;

    Tread drawn;
    /// <summary>Where it stands or stood, where his clip has it, and where it is shown. All that is in the world.</summary>
    Vector3 at, there, shown;
    /// <summary>How far it is from its place in the clip.</summary>
    Vector3 behind;
    /// <summary>Which way it points where it stands, and for how many seconds it has stood there.</summary>
    float yaw, since;
    /// <summary>The part of a step that is left, and how long the step is.</summary>
    float left, far;
    /// <summary>How much higher than he was drawn a blow has tilted him.</summary>
    float above;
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
        if (!Stands && left > 0 && Vector3.Distance(there, before + now.Carried * now.Seconds) > Far * now.Figure.Scale.X)
            (at, left) = (shown, 1);
        above = -leg.PlaceOf(now.Figure.PointToLocal(there with { Y = now.Ground }), 0).Height;
        since += now.Seconds;
        GoOn(now);
        if (behind.Length() > Elsewhere) (Stands, left, behind) = (false, 0, default);
        wantsGround = !now.IsFree && drawn.Height < Feet.Touches && leg.Reaches(drawn, drawn.Place + behind, above);
        if (Stands && !wantsGround) SetOut(now);
    }

    public void SetOut(in Moment now)
    {
        (Stands, left, far) = (false, 1, behind.Length());
        GoOn(now);
    }

    public void Put(Skeleton skeleton, Span<Quaternion> turns, in Moment now)
    {
        if (!Stands && left <= 0 && wantsGround)
            (Stands, since, at, yaw) = (true, 0, there with { Y = now.Ground }, now.Facing + Leg.Turned(drawn.Place));
        var lifts = (leg.Clears + Feet.Arches * far) * MathF.Max(MathF.Sin(MathF.PI * left), 0);
        var high = Stands ? 0 : MathF.Max(wantsGround ? 0 : (drawn.Height + above) * (1 - Ease.InOut.Apply(left)), lifts);
        var higher = high - drawn.Height - above;
        if (behind.LengthSquared() > 1e-6f || MathF.Abs(higher) > 0.001f) leg.Reach(skeleton, turns, behind, higher, Stands ? 1 : 0);
    }

    /// <summary>Whether it is further on the way that he goes.</summary>
    public bool IsAheadOf(Foothold other) => Vector3.Dot(drawn.Place - other.drawn.Place, behind + other.behind) < 0;

    void GoOn(in Moment now)
    {
        if (!Stands) left = MathF.Max(left - now.Seconds / Feet.Quickest, 0);
        var share = Stands ? 1 : Ease.InOut.Apply(left);
        // It comes down where he will be by then.
        var goal = there + now.Carried * (left * Feet.Quickest);
        behind = share > 0
            ? Leg.Shortest(leg.PlaceOf(now.Figure.PointToLocal(Vector3.Lerp(goal, at, share)), yaw - now.Facing).Place - drawn.Place)
            : default;
        behind.Z *= share;
        shown = now.Figure.PointToWorld(leg.PointOf(drawn.Place + behind));
    }

    /// <param name="Facing">Which way he faces, in radians.</param>
    /// <param name="Ground">How high the ground is.</param>
    /// <param name="Carried">How fast something else than his clip moves him.</param>
    /// <param name="IsFree">He walks, lies or floats: his feet are where they are drawn.</param>
    public readonly record struct Moment(SceneObject Figure, float Facing, float Ground, Vector3 Carried, float Seconds, bool IsFree);
}
