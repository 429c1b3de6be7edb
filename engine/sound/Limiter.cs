namespace Engine;

/// <summary>
/// Turns the whole mix down for a moment where many loud sounds meet; cut-off peaks would crackle. It hears each piece of
/// the mix one piece ahead, so it is never late.
/// </summary>
sealed class Limiter
{
    /// <summary>Frames in a piece, a little over a millisecond.</summary>
    public const int Piece = 64;

    const float Ceiling = 0.97f;
    // The share of the way back to full volume that each piece takes: all of it in about a quarter of a second.
    const float Recovery = 0.015f;

    readonly float[] held = new float[Piece * 2];
    float gain = 1, heldMayHave = 1;

    /// <summary>Takes a piece of the mix and gives back the one before it.</summary>
    public void Pass(Span<float> piece)
    {
        var peak = Ceiling;
        foreach (var sample in piece) peak = MathF.Max(peak, MathF.Abs(sample));
        var mayHave = Ceiling / peak;

        // Where two pieces meet, the gain suits both.
        var next = MathF.Min(MathF.Min(heldMayHave, mayHave), gain + (1 - gain) * Recovery);
        for (var i = 0; i < piece.Length; i++)
        {
            var along = (i / 2 + 1f) / Piece;
            (held[i], piece[i]) = (piece[i], held[i] * (gain + (next - gain) * along));
        }
        (gain, heldMayHave) = (next, mayHave);
    }
}
