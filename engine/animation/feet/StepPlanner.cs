using System.Numerics;

namespace Engine;

/// <summary>Finds out where the feet of a clip stand, and when they step.</summary>
static class StepPlanner
{
    /// <summary>How far apart the moments are at which it looks at the feet.</summary>
    const float Seconds = 1 / 30f;
    /// <summary>Whose hips lean further than this falls, or lies.</summary>
    const float Upright = 0.5f;
    /// <summary>Slower than this nobody walks.</summary>
    const float Walks = 0.2f;
    /// <summary>Each foot chooses its steps twice: the first time it can't know yet when the others take theirs.</summary>
    const int Rounds = 2;

    /// <param name="draw">Writes the posture of a second, and says how far the body is moved in it.</param>
    public static Steps Plan(Clip clip, Skeleton skeleton, Func<float, Span<Quaternion>, Vector3> draw)
    {
        var feet = Look(clip, skeleton, draw);
        var (moments, passes) = (feet[0].Length, clip.Loops ? Passing(feet) : default);
        bool[] carries = [.. Enumerable.Range(0, moments).Select(i => Array.Exists(feet, foot => foot[i].IsUpright))];
        foreach (var foot in feet)
            for (var i = 0; i < moments; i++) foot[i] = foot[i] with { Stands = IsMeantToStand(foot, i, passes) };

        // One goes after the other, if there is time for it. Who is about to fall hops as he likes.
        var (stands, isDown) = (new Stand[feet.Length][],
            Array.ConvertAll(feet, static foot => Array.ConvertAll(foot, static tread => tread.Stands)));
        for (var round = 0; round < Rounds; round++)
            for (var leg = 0; leg < feet.Length; leg++)
            {
                var foot = feet[leg];
                for (var i = 0; i < moments; i++)
                {
                    var landing = Math.Min(i + (int)MathF.Ceiling(Footfalls.Falls / Seconds), moments - 1);
                    foot[i] = foot[i] with { IsLast = carries[landing] && !IsAnotherDown(leg, i) };
                }
                stands[leg] = new Footfalls(skeleton.Legs[leg], passes).Of(foot, clip.Loops);
                isDown[leg] = Array.ConvertAll(foot, tread => tread.Stands && Steps.IsDown(stands[leg], tread.At, clip.Length));
            }
        return new(clip.Length, passes, carries, stands);

        // Until the next moment.
        bool IsAnotherDown(int leg, int i)
        {
            for (var other = 0; other < isDown.Length; other++)
                if (other != leg && isDown[other][i] && isDown[other][Math.Min(i + 1, moments - 1)]) return true;
            return false;
        }
    }

    /// <summary>All feet as they are drawn, at equal times from the start of the clip to its end.</summary>
    static Tread[][] Look(Clip clip, Skeleton skeleton, Func<float, Span<Quaternion>, Vector3> draw)
    {
        var last = (int)MathF.Ceiling(clip.Length / Seconds);
        var feet = Array.ConvertAll(skeleton.Legs, _ => new Tread[last + 1]);
        var turns = new Quaternion[skeleton.Bones.Length];
        for (var i = 0; i <= last; i++)
        {
            var time = clip.Length * i / last;
            skeleton.Turn(turns, draw(time, turns));
            var floats = clip.FloatsAt(time);
            var isUpright = !floats && clip.UnderAt(time) <= 0 && Vector3.Transform(Vector3.UnitY, skeleton.PosedTurns[0]).Y > Upright;
            for (var leg = 0; leg < feet.Length; leg++)
            {
                var tread = skeleton.Legs[leg].Tread(skeleton, time) with { IsUpright = isUpright, Floats = floats };
                feet[leg][i] = i == 0 ? tread
                    : tread with { Place = feet[leg][i - 1].Place + Leg.Shortest(tread.Place - feet[leg][i - 1].Place) };
            }
        }
        return feet;
    }

    /// <summary>A foot that hangs a little over the ground is meant to be on it, unless it swings as he walks.</summary>
    static bool IsMeantToStand(Tread[] foot, int i, Vector3 passes)
    {
        if (!foot[i].IsUpright || foot[i].Height >= Feet.Hangs) return false;
        if (foot[i].Height < Feet.Touches || passes == default) return true;
        var speed = foot[Math.Min(i + 1, foot.Length - 1)].Since(foot[Math.Max(i - 1, 0)]);
        return Vector3.Distance(speed, passes) < passes.Length() / 2;
    }

    /// <summary>Who walks on the spot has the ground pass below him, evenly.</summary>
    static Vector3 Passing(Tread[][] feet)
    {
        var speeds = new List<Vector3>();
        foreach (var foot in feet)
            for (var i = 1; i < foot.Length; i++)
                if (foot[i].Height < Feet.Touches && foot[i - 1].Height < Feet.Touches) speeds.Add(foot[i].Since(foot[i - 1]));
        if (speeds.Count == 0) return default;
        var (aside, ahead) = (Middle(static speed => speed.X), Middle(static speed => speed.Y));
        if (MathF.Max(MathF.Abs(aside), MathF.Abs(ahead)) < Walks) return default;
        return MathF.Abs(aside) > MathF.Abs(ahead) ? new(aside, 0, 0) : new(0, ahead, 0);

        float Middle(Func<Vector3, float> of) => speeds.Select(of).Order().ElementAt(speeds.Count / 2);
    }
}
