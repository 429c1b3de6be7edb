namespace Workshop;

/// <summary>Something hard that was struck: bars, bells, coins, shields.</summary>
public sealed class Struck : Layer
{
    public float Pitch { get; init; } = 440;

    /// <summary>The tones in it: how many times the pitch, how loud, and how many seconds each rings.</summary>
    public (float Times, float Loudness, float Seconds)[] Tones { get; init; } = [(1, 1, 1)];

    private protected override void Fill(float[] line, Random chance, float pace)
    {
        var ringing = new Ringing();
        foreach (var (times, loudness, seconds) in Tones) ringing.Add(Pitch * times * (1 + 0.004f * (chance.NextSingle() - 0.5f)), loudness, seconds * pace);
        ringing.AddTo(line);
    }
}
