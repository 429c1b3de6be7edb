using System.Numerics;

namespace Engine;

// How somebody gets past what is no wall. Straight against a barrel, or into the corner between two, he would run for ever.
public sealed partial class Mover
{
    /// <summary>Less than this share of a move is no progress, and after so many seconds it is no accident.</summary>
    const float Progress = 0.35f, Patience = 0.3f;
    /// <summary>So far to a side it looks for a way that goes on for so long, in parts.</summary>
    const float Aside = 1.4f, Onwards = 0.6f, Part = 0.2f;
    const float DeepestStep = 0.5f;

    float held;

    /// <summary>The same for somebody who runs where he looks: what he can't run through, but pass within two steps, he slides along.</summary>
    public void Press(Vector3 by)
    {
        var from = Owner.Position;
        Move(by);
        var level = by with { Y = 0 };
        var length = level.Length();
        if (length < 1e-4f) return;
        var ahead = level / length;
        held = Vector3.Dot(Owner.Position - from, ahead) < Progress * length ? held + Time.Delta : 0;
        if (held > Patience) Move(ToTheRight(ahead) * (length * SideThatLeadsPast(ahead)) + new Vector3(0, by.Y, 0));
    }

    static Vector3 ToTheRight(Vector3 ahead) => new(ahead.Z, 0, -ahead.X);

    /// <returns>1 for the right, -1 for the left, and 0 for a wall.</returns>
    int SideThatLeadsPast(Vector3 ahead)
    {
        var (stood, height) = (IsOnGround, ground);
        var (right, left) = (StepsPast(ahead, 1), StepsPast(ahead, -1));
        (IsOnGround, ground) = (stood, height);
        return right == int.MaxValue && left == int.MaxValue ? 0 : right <= left ? 1 : -1;
    }

    int StepsPast(Vector3 ahead, int side)
    {
        var (at, down) = (Measure(), new Vector3(0, -StepHeight / 2, 0));
        var (lowest, aside) = (at.Y - DeepestStep, ToTheRight(ahead) * (side * Part) + down);
        for (var steps = 1; steps * Part <= Aside; steps++)
        {
            at = Go(at, aside);
            var there = at;
            for (var gone = 0f; gone < Onwards; gone += Part) there = Go(there, ahead * Part + down);
            if (there.Y < lowest) break;
            if (Vector3.Dot(there - at, ahead) > 0.8f * Onwards) return steps;
        }
        return int.MaxValue;
    }
}
