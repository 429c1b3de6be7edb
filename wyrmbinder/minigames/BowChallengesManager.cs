namespace Wyrmbinder;

/// <summary>Runs the contests with the bow.</summary>
public sealed class BowChallengesManager : Manager<BowChallengesManager>
{
    public static BowChallengesManager? Instance => Get();

    public bool IsInChallenge { get; set; }
}
