namespace Content;

/// <summary>Jory runs as people do, but for the arm that carries his sword: its blade stays low beside him.</summary>
static class JoryRuns
{
    public static readonly Motion Strides = [.. ((Moment[])[.. Running.Strides]).Select(static moment => moment with { Posture = moment.Posture! with { ArmR = Carrying(moment.At) } })];

    static Bend[] Carrying(float at)
    {
        var swing = MathF.Cos(MathF.Tau * (at / Running.Strides.Length + 0.06f));
        return [(18 - 18 * swing, 0, 16), -24 - 8 * swing, 10 * swing - 6];
    }
}
