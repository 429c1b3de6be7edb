namespace Tests;

/// <summary>How well a <see cref="Duelist"/> plays. He knows what the screen shows, and nothing of when a blow lands.</summary>
/// <param name="Reaction">Seconds from the moment in which a sign appears until his finger is down, on the average.</param>
/// <param name="Spread">So much sooner or later it may be.</param>
/// <param name="Answers">The share of the signs that he answers at all.</param>
/// <param name="Slips">The share of his answers that go to a wrong key.</param>
/// <param name="Heeds">How often a limb that glows makes him stop striking.</param>
/// <param name="SwipesPerSecond">While nothing threatens him.</param>
/// <param name="Drinks">The chance that he thinks of a potion after a blow that leaves him low.</param>
/// <param name="Learns">The chance that a blow that was paid back teaches him something.</param>
/// <param name="DrawsBack">He gives a beast that reels a charged blow.</param>
/// <param name="AlwaysChargesTo">Instead of swiping, he draws back for every blow, up to that level.</param>
/// <param name="OnlyShields">He raises the shield whenever anything glows, whatever its colour.</param>
/// <param name="Row">He swipes so often, then waits until the guard that answers it has come down, and begins again.</param>
/// <param name="KeepsRows">He begins with swipes when a beast reels, and goes on with charged blows until one hits him.</param>
sealed record Skill(string Name, float Reaction, float Spread, float Answers, float Slips, float Heeds, float SwipesPerSecond, float Drinks, float Learns,
    bool DrawsBack = false, int AlwaysChargesTo = 0, int Row = 0, bool OnlyShields = false, bool KeepsRows = false)
{
    public static readonly Skill
        Weak = new("weak", Reaction: 0.5f, Spread: 0.15f, Answers: 0.8f, Slips: 0.1f, Heeds: 0.3f, SwipesPerSecond: 1.2f, Drinks: 0.6f, Learns: 0.3f),
        Average = new("average", Reaction: 0.35f, Spread: 0.12f, Answers: 0.9f, Slips: 0.06f, Heeds: 0.6f, SwipesPerSecond: 1.8f, Drinks: 0.75f, Learns: 0.6f),
        Good = new("good", Reaction: 0.25f, Spread: 0.08f, Answers: 0.97f, Slips: 0.02f, Heeds: 0.95f, SwipesPerSecond: 2.6f, Drinks: 0.9f, Learns: 0.9f, DrawsBack: true);

    /// <summary>He strikes whenever nothing asks for him, also at a guard, and is quick enough for what that pays him back.</summary>
    public static Skill Defiant { get; } = Good with { Name = "defiant", Heeds = 0, Learns = 0, DrawsBack = false };

    /// <summary>He waits until nothing threatens him any more, and leaves a guard alone.</summary>
    public static Skill Patient { get; } = Good with { Name = "patient", Heeds = 1, Learns = 1, SwipesPerSecond = 1.2f, DrawsBack = false };

    /// <summary>As the lesson teaches: he draws back while nothing threatens, waits while a guard is up, and lets go when the blade glows.</summary>
    public static Skill Heavy { get; } = Good with { Name = "heavy", AlwaysChargesTo = 1, DrawsBack = false };

    /// <summary>He wants the longest row of hits, and knows that a blow that is drawn back keeps one alive.</summary>
    public static Skill Collector { get; } = Good with { Name = "collector", AlwaysChargesTo = 3, DrawsBack = false, KeepsRows = true };

    /// <summary>He strikes at an even pace, and never looks.</summary>
    public static Skill Blind(float swipesPerSecond) =>
        Weak with { Name = $"blind {swipesPerSecond}", Answers = 0, Heeds = 0, Learns = 0, SwipesPerSecond = swipesPerSecond };

    /// <summary>He has found out how many blows a guard lets pass.</summary>
    public static Skill InRowsOf(int blows) => Blind(1) with { Name = $"rows of {blows}", Row = blows };

    public static Skill Charging(int level) => Blind(1) with { Name = $"charges {level}", AlwaysChargesTo = level };

    public static Skill BehindTheShield { get; } = Average with { Name = "shields", OnlyShields = true };

    /// <summary>All who strike, and never look.</summary>
    public static Skill[] Careless { get; } = [Blind(1.2f), Blind(1.6f), Blind(4), InRowsOf(1), InRowsOf(2), InRowsOf(3), Charging(1), Charging(3)];
}
