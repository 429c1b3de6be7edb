using System.Numerics;

namespace Engine;

/// <summary>How it bends.</summary>
sealed partial class Leg
{
    /// <summary>No knee is ever quite straight: so much of a leg is as long as it gets.</summary>
    const float Longest = 0.998f;
    /// <summary>So far he can lift his heel, in radians.</summary>
    const float MostOnToes = 0.7f;

    /// <summary>Back to where the foot stood. The higher it was, the less it stays there.</summary>
    public void Stay(Skeleton skeleton, Span<Quaternion> turns, Tread stood)
    {
        var (now, holds) = (Tread(skeleton, 0), 1 - MathF.Min(stood.Height / Feet.Hangs, 1));
        if (holds > 0) Reach(skeleton, turns, Shortest(stood.Place - now.Place) * holds, (stood.Height - now.Height) * holds);
    }

    /// <summary>Bends so that the foot gets somewhere else. Where it can't reach with its heel, it stands on its toes.</summary>
    /// <param name="flat">1 for a foot that lies flat on the ground, whichever way he leans.</param>
    public void Reach(Skeleton skeleton, Span<Quaternion> turns, Vector3 further, float higher, float flat = 0)
    {
        var tread = skeleton.PlaceOf(last, ball);
        var goal = tread + new Vector3(further.X, higher, further.Y) * size;
        if (foot < 0)
        {
            Bend(skeleton, turns, tread, goal);
            return;
        }

        var drawn = skeleton.PosedTurns[foot];
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, further.Z / FootLength) * drawn;
        var bottom = Lowest(tread, drawn) + higher * size;
        if (flat > 0)
        {
            var leans = MathF.Asin(Math.Clamp(Vector3.Transform(Vector3.UnitX, turn).Y, -1, 1));
            turn = Quaternion.CreateFromAxisAngle(Facing(turn).Ahead, -flat * leans) * turn;
            goal.Y += bottom - Lowest(goal, turn);
        }
        var hip = skeleton.PosedHeads[thigh];
        if (Vector3.Distance(goal + Vector3.Transform(heel, turn), hip) > Longest * (upper + lower))
        {
            var (rises, back) = Tiptoe(Vector3.Transform(heel, turn), hip - goal);
            turn = Quaternion.CreateFromAxisAngle(Vector3.Cross(back, Vector3.UnitY), rises) * turn;
            goal.Y += MathF.Max(bottom - Lowest(goal, turn), 0);
            goal -= round * rises * back;
        }
        var posedShin = Bend(skeleton, turns, skeleton.PosedHeads[foot], goal + Vector3.Transform(heel, turn));
        turns[foot] = Quaternion.Normalize(Quaternion.Inverse(posedShin) * turn);
    }

    /// <summary>How far the heel must rise, straight up, until the leg is long enough, and which way it points.</summary>
    (float Rises, Vector3 Back) Tiptoe(Vector3 heel, Vector3 hip)
    {
        var (high, longest) = (heel.Length(), Longest * (upper + lower));
        var back = Vector3.Normalize((heel with { Y = 0 }) - 0.001f * Vector3.UnitZ);
        var far = new Vector2(Vector3.Dot(hip, back), hip.Y);
        var stretched = MathF.Sqrt(MathF.Max(longest * longest - hip.LengthSquared() + far.LengthSquared(), 0));
        var onToes = MathF.Atan2(far.Y, far.X) - Corner(far.Length(), high, stretched) - MathF.Asin(heel.Y / high);
        return (Math.Clamp(onToes, 0, MostOnToes), back);
    }

    /// <summary>Bends the knee and turns the hip so that the ankle gets to a place, and tells how the shin is turned then.</summary>
    Quaternion Bend(Skeleton skeleton, Span<Quaternion> turns, Vector3 ankle, Vector3 goal)
    {
        var (hip, knee) = (skeleton.PosedHeads[thigh], skeleton.PosedHeads[shin]);
        var reach = Math.Clamp(Vector3.Distance(hip, goal), MathF.Abs(upper - lower), Longest * (upper + lower));
        var hinge = Vector3.Cross(knee - hip, ankle - knee);
        // A straight one doesn't say which way it bends.
        if (hinge.Length() < 0.02f * upper * lower) hinge = Vector3.Transform(Vector3.UnitX, skeleton.PosedTurns[thigh]);
        var bends = Quaternion.CreateFromAxisAngle(Vector3.Normalize(hinge),
            MathF.PI - Corner(upper, lower, reach) - Angle(knee - hip, ankle - knee));
        var swings = Between(knee + Vector3.Transform(ankle - knee, bends) - hip, goal - hip);

        var (posedThigh, posedShin) = (swings * skeleton.PosedTurns[thigh], swings * bends * skeleton.PosedTurns[shin]);
        turns[thigh] = Quaternion.Normalize(Quaternion.Inverse(skeleton.PosedTurns[skeleton.Bones[thigh].Parent]) * posedThigh);
        turns[shin] = Quaternion.Normalize(Quaternion.Inverse(posedThigh) * posedShin);
        return posedShin;
    }

    static float Angle(Vector3 a, Vector3 b) => MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / (a.Length() * b.Length()), -1, 1));

    /// <summary>The angle between two sides of a triangle.</summary>
    static float Corner(float a, float b, float opposite) =>
        MathF.Acos(Math.Clamp((a * a + b * b - opposite * opposite) / (2 * a * b), -1, 1));

    static Quaternion Between(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        return axis.LengthSquared() < 1e-12f
            ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), Angle(from, to));
    }
}
