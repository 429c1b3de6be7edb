namespace Content;

/// <summary>Jory walks and runs as people do, but for the arm that carries his sword: its blade stays low beside him.</summary>
static class JoryRuns
{
    public static readonly Motion Strides = ArmedLike(Running.Strides, swings: 18), Steps = ArmedLike(Walking.Steps, swings: 9);

    static Motion ArmedLike(Motion gait, float swings) =>
        [.. from moment in (Moment[])[.. gait] select moment with { Posture = moment.Posture! with { ArmR = Carrying(moment.At / gait.Length, swings) } }];

    static Bend[] Carrying(float part, float swings)
    {
        var swing = MathF.Cos(MathF.Tau * (part + 0.06f));
        return [(18 - swings * swing, 0, 16), -24 - 8 * swing, 10 * swing - 6];
    }
}
