namespace Content;

/// <summary>Jory walks and runs as people do, but for the arm that carries his sword: its blade stays low beside him.</summary>
static class JoryRuns
{
    public static readonly Motion Strides = ArmedLike(Running.Strides, swings: 18), Steps = ArmedLike(Walking.Steps, swings: 9);

    /// <summary>The same on a left leg that hurts: each second step he sinks onto it, and is off it again as soon as he can.</summary>
    public static readonly Motion Limps = [.. from moment in (Moment[])[.. Strides] select moment with { Posture = Hurt(moment.Posture!, moment.At / Strides.Length) }];

    static Posture Hurt(Posture step, float part)
    {
        // The left foot is down in the first half.
        var pain = MathF.Max(0, MathF.Sin(MathF.Tau * (part + 0.06f)));
        return step with
        {
            Shift = (step.Shift ?? default) + new System.Numerics.Vector3(-0.05f * pain, -0.15f * pain, 0),
            Trunk = [step.Trunk[0] with { Roll = step.Trunk[0].Roll + 9 * pain }, step.Trunk[1] with { Roll = step.Trunk[1].Roll + 11 * pain }, step.Trunk[2]],
            LegL = [step.LegL[0] with { Pitch = step.LegL[0].Pitch - 20 * pain }, step.LegL[1] with { Pitch = step.LegL[1].Pitch + 42 * pain }, step.LegL[2] with { Pitch = step.LegL[2].Pitch - 22 * pain }],
        };
    }

    static Motion ArmedLike(Motion gait, float swings) =>
        [.. from moment in (Moment[])[.. gait] select moment with { Posture = moment.Posture! with { ArmR = Carrying(moment.At / gait.Length, swings) } }];

    static Bend[] Carrying(float part, float swings)
    {
        var swing = MathF.Cos(MathF.Tau * (part + 0.06f));
        return [(18 - swings * swing, 0, 16), -24 - 8 * swing, 10 * swing - 6];
    }
}
