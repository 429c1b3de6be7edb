using System.Numerics;

namespace Engine;

// How somebody gets past what is no wall. Straight against a barrel, or into the corner between two, he would run for ever.
public sealed partial class Mover
{
    /// <summary>Less than this share of a move is no progress, and after so many seconds it is no accident.</summary>
    const float Progress = 0.35f, Patience = 0.3f;
    /// <summary>So far to a side it looks for a way that goes on for so long, in parts.</summary>
    const float Aside = 2.4f, Onwards = 0.6f, Part = 0.2f;
    const float DeepestStep = 0.5f;

    float held;
    /// <summary>On which he goes around something now, if he does.</summary>
    int side;

    /// <summary>The same for somebody who runs where he looks: he goes around what he can pass within some steps.</summary>
    public void Press(Vector3 by)
    {
        var level = by with { Y = 0 };
        var length = level.Length();
        var ahead = length < 1e-4f ? default : level / length;
        // Pressing on meanwhile, he would slide back between two trunks.
        if (side != 0 && ahead != default && !GoesOn(ahead) && GoAside(ToTheRight(ahead) * (side * length), by.Y)) return;
        side = 0;
        var from = Owner.Position;
        Move(by);
        if (ahead == default) return;
        held = Vector3.Dot(Owner.Position - from, ahead) < Progress * length ? held + Time.Delta : 0;
        if (held > Patience) side = SideThatLeadsPast(ahead);
    }

    /// <summary>False if he doesn't get on that way either.</summary>
    bool GoAside(Vector3 by, float down)
    {
        var from = Owner.Position;
        Move(by with { Y = down });
        return Vector3.Distance(from, Owner.Position) > Progress * by.Length();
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

    bool GoesOn(Vector3 ahead)
    {
        var (stood, height) = (IsOnGround, ground);
        var goesOn = GoesOn(Measure(), ahead, out _);
        (IsOnGround, ground) = (stood, height);
        return goesOn;
    }

    bool GoesOn(Vector3 at, Vector3 ahead, out Vector3 there)
    {
        there = at;
        for (var gone = 0f; gone < Onwards; gone += Part) there = Go(there, ahead * Part - new Vector3(0, StepHeight / 2, 0));
        return Vector3.Dot(there - at, ahead) > 0.8f * Onwards;
    }

    int StepsPast(Vector3 ahead, int side)
    {
        var at = Measure();
        var (lowest, aside) = (at.Y - DeepestStep, ToTheRight(ahead) * (side * Part) - new Vector3(0, StepHeight / 2, 0));
        for (var steps = 1; steps * Part <= Aside; steps++)
        {
            at = Go(at, aside);
            var goesOn = GoesOn(at, ahead, out var there);
            if (there.Y < lowest) break;
            if (goesOn) return steps;
        }
        return int.MaxValue;
    }
}
