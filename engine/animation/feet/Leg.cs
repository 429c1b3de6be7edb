using System.Numerics;

namespace Engine;

/// <summary>
/// A leg that a figure stands on: two bones that bend, and perhaps a foot below them, which touches the ground with its toes last.
/// </summary>
sealed partial class Leg
{
    /// <summary>
    /// How long that of a grown man is. All that is said about feet is said about his:
    /// giants take larger steps, but not as much larger as they are.
    /// </summary>
    const float Usual = 0.75f;
    /// <summary>As if all that turns a foot were steps of its toes.</summary>
    const float FootLength = 0.15f, WholeTurn = FootLength * MathF.Tau;
    /// <summary>So high a foot must at least be lifted.</summary>
    const float Clearance = 0.035f;
    /// <summary>On his toes he reaches further by so much of his foot.</summary>
    const float OnToes = 0.6f;

    readonly int thigh, shin, foot, last;
    readonly float size, upper, lower, length, deep, round;
    /// <summary>Where the foot touches the ground last, and how its ankle lies to that.</summary>
    readonly Vector3 ball, heel;
    readonly Vector3[] ends;

    Leg(Bone[] bones, int thigh, int shin, int foot, float usual, Vector3[] ends)
    {
        (this.thigh, this.shin, this.foot, last, size, this.ends) =
            (thigh, shin, foot, Math.Max(shin, foot), MathF.Sqrt(usual / Usual), ends);
        var sole = Array.FindAll(ends, static end => end.Y < Soles.Touches);
        var toes = new Vector3(sole.Average(static end => end.X), sole.Min(static end => end.Y),
            foot < 0 ? sole.Average(static end => end.Z) : ends.Max(static end => end.Z));
        // The ball of the foot is as large as fits below the tip of the toes.
        if (foot >= 0) round = (toes.Z - toes.Y - ends.Max(static end => end.Z - end.Y)) / (2 - MathF.Sqrt(2));
        (deep, ball) = (toes.Y, toes + new Vector3(0, round, -round));
        var ankle = foot < 0 ? toes : bones[foot].Head;
        (upper, lower, heel) = (Vector3.Distance(bones[thigh].Head, bones[shin].Head),
            Vector3.Distance(bones[shin].Head, ankle), ankle - ball);
        length = upper + lower + OnToes * Vector3.Distance(ankle, toes);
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
    public (Vector3 Place, float Height) PlaceOf(Vector3 point, float yaw) =>
        (new(point.X / size, point.Z / size, yaw * FootLength), point.Y / size);

    /// <summary>Which way the toes point at a place.</summary>
    public static float Turned(Vector3 place) => place.Z / FootLength;

    /// <summary>The shorter way round to the same place.</summary>
    public static Vector3 Shortest(Vector3 way) => way with { Z = way.Z - MathF.Round(way.Z / WholeTurn) * WholeTurn };

    /// <summary>Whether a foot may stand somewhere else than where it is drawn: on his toes, if he must.</summary>
    /// <param name="above">So much higher than he is drawn he is over the ground.</param>
    public bool Reaches(Tread drawn, Vector3 place, float above = 0) =>
        Far(drawn, place, above) < Feet.Stretches * MathF.Max(length / size, Far(drawn, drawn.Place));

    static float Far(Tread drawn, Vector3 place, float above = 0) =>
        new Vector3(place.X - drawn.Hip.X, drawn.Hip.Y + above, place.Y - drawn.Hip.Z).Length();

    float Lowest(Vector3 tread, Quaternion turn)
    {
        var lowest = float.MaxValue;
        foreach (var end in ends) lowest = MathF.Min(lowest, Vector3.Transform(end - ball, turn).Y);
        return tread.Y + lowest;
    }
}
