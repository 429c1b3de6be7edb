using System.Numerics;

namespace Engine;

/// <summary>A leg that a figure stands on: two bones that bend, and perhaps a foot below them, which touches the ground with its toes last.</summary>
sealed class Leg
{
    /// <summary>Of a grown man. All that is said about feet is said about his: giants take larger steps, but not as much larger as they are.</summary>
    const float Usual = 0.75f;
    const float FootLength = 0.15f, WholeTurn = FootLength * MathF.Tau;
    /// <summary>On his toes he can lift his heel so far, in radians, and reaches further by a part of his foot. The ball of it gives a little.</summary>
    const float MostOnToes = 0.7f, OnToes = 0.6f, Sole = 0.015f;
    const float LowestToe = 0.04f, Clearance = 0.035f, Low = 0.4f, Free = 0.2f;

    readonly int thigh, shin, foot, last;
    readonly float size, length, high, deep, round;
    readonly Vector3 ball;
    readonly Vector3[] ends;

    Leg(Bone[] bones, int thigh, int shin, int foot, float usual, Vector3[] ends)
    {
        (this.thigh, this.shin, this.foot, last, size, this.ends) = (thigh, shin, foot, Math.Max(shin, foot), MathF.Sqrt(usual / Usual), ends);
        var sole = Array.FindAll(ends, static end => end.Y < LowestToe);
        var ahead = foot < 0 ? sole.Average(static end => end.Z) : sole.Max(static end => end.Z);
        var toes = new Vector3(sole.Average(static end => end.X), sole.Min(static end => end.Y), ahead);
        if (foot >= 0)
        {
            // The ball of the foot is as large as fits below the tip of the toes.
            toes.Z = ends.Max(static end => end.Z);
            round = (toes.Z - toes.Y - ends.Max(static end => end.Z - end.Y)) / (2 - MathF.Sqrt(2));
        }
        (deep, ball) = (toes.Y, toes + new Vector3(0, round, -round));
        high = bones[thigh].Head.Y;
        var ankle = foot < 0 ? toes : bones[foot].Head;
        length = Vector3.Distance(bones[thigh].Head, bones[shin].Head) + Vector3.Distance(bones[shin].Head, ankle) + OnToes * Vector3.Distance(ankle, toes);
    }

    public static Leg[] Of(Bone[] bones, Soles? soles)
    {
        if (soles == null) return [];
        // Who has no feet stands on his shins.
        var chains = from last in Enumerable.Range(0, bones.Length)
                     where soles.Stand(last) && !bones.Where((below, i) => below.Parent == last && soles.Stand(i)).Any()
                     let above = bones[last].Parent
                     where above >= 0 && bones[above].Parent >= 0
                     let hasFoot = bones[bones[above].Parent].Parent >= 0
                     select (Thigh: hasFoot ? bones[above].Parent : above, Shin: hasFoot ? above : last, Foot: hasFoot ? last : -1);
        var length = chains.Select(leg => bones[leg.Thigh].Head.Y).DefaultIfEmpty().Max();
        return [.. chains.Select(leg => new Leg(bones, leg.Thigh, leg.Shin, leg.Foot, length, soles.EndsOf(Math.Max(leg.Shin, leg.Foot))))];
    }

    /// <summary>The bone that it stands on.</summary>
    public int Last => last;

    /// <summary>So high a foot must at least be lifted, however short the step: claws come out of the ground first.</summary>
    public float Clears => (Clearance - deep) / size;

    /// <summary>The foot as it is now. Its toes go as far when they turn as when they step.</summary>
    public Tread Tread(Skeleton skeleton, float time)
    {
        var (at, turn) = (skeleton.PlaceOf(last, ball), skeleton.PosedTurns[last]);
        var height = (Lowest(at, turn) - deep) / size;
        var (yaw, ahead) = foot < 0 ? default : Facing(turn);
        // It rolls over its ball like a wheel, and has not gone anywhere.
        var toes = Vector3.Transform(Vector3.UnitZ, turn);
        if (round > 0) at -= round * MathF.Atan2(-toes.Y, Vector3.Dot(toes, ahead)) * ahead;
        return new(time, skeleton.PosedHeads[thigh] / size, new(at.X / size, at.Z / size, yaw * FootLength), height);
    }

    static (float Yaw, Vector3 Ahead) Facing(Quaternion turn)
    {
        var right = Vector3.Transform(Vector3.UnitX, turn);
        var yaw = MathF.Atan2(-right.Z, right.X);
        return (yaw, new(MathF.Sin(yaw), 0, MathF.Cos(yaw)));
    }

    /// <summary>A place on the ground, seen from the figure.</summary>
    public Vector3 PointOf(Vector3 place) => new(place.X * size, 0, place.Y * size);

    /// <summary>The place, and the height, of a point that is seen from the figure.</summary>
    public (Vector3 Place, float Height) PlaceOf(Vector3 point, float yaw) => (new(point.X / size, point.Z / size, yaw * FootLength), point.Y / size);

    /// <summary>Which way the toes point at a place.</summary>
    public static float Turned(Vector3 place) => place.Z / FootLength;

    /// <summary>Too low to stand.</summary>
    public bool Sits(Tread drawn) => drawn.Hip.Y * size < Low * high;

    /// <summary>The shorter way round to the same place.</summary>
    public static Vector3 Shortest(Vector3 way) => way with { Z = way.Z - MathF.Round(way.Z / WholeTurn) * WholeTurn };

    /// <summary>Whether a foot may stand somewhere else than where it is drawn: on his toes, if he must.</summary>
    /// <param name="stretches">How far he may be pulled, as a part of what he reaches.</param>
    public bool Reaches(Tread drawn, Vector3 place, float stretches) => Far(drawn, place) < stretches * MathF.Max(length / size, Far(drawn, drawn.Place));

    /// <summary>How much of its length it needs to reach the ground beside its place, when he is above it.</summary>
    public float Stretch(Tread drawn, Vector3 beside, float above) => Far(drawn with { Hip = drawn.Hip + new Vector3(0, above, 0) }, drawn.Place + beside) * size / length;

    static float Far(Tread drawn, Vector3 place) => new Vector3(place.X - drawn.Hip.X, drawn.Hip.Y, place.Y - drawn.Hip.Z).Length();

    float Lowest(Vector3 tread, Quaternion turn)
    {
        var lowest = float.MaxValue;
        foreach (var end in ends) lowest = MathF.Min(lowest, Vector3.Transform(end - ball, turn).Y);
        return tread.Y + lowest;
    }

    /// <summary>Back to where the foot stood. The higher it was, the less it stays there.</summary>
    public void Stay(Skeleton skeleton, Span<Quaternion> turns, Tread stood)
    {
        var (now, holds) = (Tread(skeleton, 0), 1 - MathF.Min(stood.Height / Free, 1));
        if (holds > 0) Reach(skeleton, turns, Shortest(stood.Place - now.Place) * holds, (stood.Height - now.Height) * holds);
    }

    /// <summary>Bends so that the foot gets somewhere else. Where it can't reach with its heel, it stands on its toes.</summary>
    /// <param name="flat">1 for a foot that lies flat on the ground, whichever way he leans.</param>
    public void Reach(Skeleton skeleton, Span<Quaternion> turns, Vector3 further, float higher, float flat = 0)
    {
        var (hip, knee) = (skeleton.PosedHeads[thigh], skeleton.PosedHeads[shin]);
        var tread = skeleton.PlaceOf(last, ball);
        var ankle = foot < 0 ? tread : skeleton.PosedHeads[foot];
        var (upper, lower) = (Vector3.Distance(hip, knee), Vector3.Distance(knee, ankle));
        var longest = 0.998f * (upper + lower);

        var footTurn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, further.Z / FootLength);
        var goal = tread + new Vector3(further.X, higher, further.Y) * size;
        if (foot >= 0 && flat > 0)
        {
            var turned = footTurn * skeleton.PosedTurns[foot];
            var leans = MathF.Asin(Math.Clamp(Vector3.Transform(Vector3.UnitX, turned).Y, -1, 1));
            footTurn = Quaternion.CreateFromAxisAngle(Facing(turned).Ahead, -flat * leans) * footTurn;
            goal.Y += Lowest(tread, skeleton.PosedTurns[foot]) + higher * size - Lowest(goal, footTurn * skeleton.PosedTurns[foot]);
        }
        var heel = Vector3.Transform(ankle - tread, footTurn);
        if (foot >= 0 && Vector3.Distance(goal + heel, hip) > longest)
        {
            // The heel goes straight up, until the leg is long enough.
            var (way, high) = (hip - goal, heel.Length());
            var back = Vector3.Normalize((heel with { Y = 0 }) - 0.001f * Vector3.UnitZ);
            var far = new Vector2(Vector3.Dot(way, back), way.Y);
            var stretched = MathF.Sqrt(MathF.Max(longest * longest - way.LengthSquared() + far.LengthSquared(), 0));
            var rises = Math.Clamp(MathF.Atan2(far.Y, far.X) - Corner(far.Length(), high, stretched) - MathF.Asin(heel.Y / high), 0, MostOnToes);
            footTurn = Quaternion.CreateFromAxisAngle(Vector3.Cross(back, Vector3.UnitY), rises) * footTurn;
            heel = Vector3.Transform(ankle - tread, footTurn);
            var sinks = Lowest(tread, skeleton.PosedTurns[foot]) + higher * size - Lowest(goal, footTurn * skeleton.PosedTurns[foot]);
            goal.Y += MathF.Max(sinks, 0) + Sole * rises;
            goal -= round * rises * back;
        }
        goal += heel;

        var reach = Math.Clamp(Vector3.Distance(hip, goal), 1.02f * MathF.Abs(upper - lower), longest);
        var hinge = Vector3.Cross(knee - hip, ankle - knee);
        if (hinge.Length() < 0.02f * upper * lower) hinge = Vector3.Transform(Vector3.UnitX, skeleton.PosedTurns[thigh]);
        var bends = Quaternion.CreateFromAxisAngle(Vector3.Normalize(hinge), MathF.PI - Corner(upper, lower, reach) - Angle(knee - hip, ankle - knee));
        var swings = Between(knee + Vector3.Transform(ankle - knee, bends) - hip, goal - hip);

        var posedThigh = swings * skeleton.PosedTurns[thigh];
        var posedShin = swings * bends * skeleton.PosedTurns[shin];
        turns[thigh] = Quaternion.Normalize(Quaternion.Inverse(skeleton.PosedTurns[skeleton.Bones[thigh].Parent]) * posedThigh);
        turns[shin] = Quaternion.Normalize(Quaternion.Inverse(posedThigh) * posedShin);
        if (foot >= 0) turns[foot] = Quaternion.Normalize(Quaternion.Inverse(posedShin) * footTurn * skeleton.PosedTurns[foot]);
    }

    static float Angle(Vector3 a, Vector3 b) => MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / (a.Length() * b.Length()), -1, 1));

    /// <summary>The angle between two sides of a triangle.</summary>
    static float Corner(float a, float b, float opposite) => MathF.Acos(Math.Clamp((a * a + b * b - opposite * opposite) / (2 * a * b), -1, 1));

    static Quaternion Between(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        return axis.LengthSquared() < 1e-12f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), Angle(from, to));
    }
}
