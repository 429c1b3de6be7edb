namespace Tests;

/// <summary>How well a <see cref="Duelist"/> plays.</summary>
/// <param name="Reaction">Seconds from the beginning of a strike, which its wind-up has announced, until his hands have answered.</param>
/// <param name="Answers">The share of the blows that he sees coming.</param>
/// <param name="Drinks">The chance that he thinks of a potion after a blow that leaves him low.</param>
/// <param name="WaitsForOpenings">He stops swiping at the wind-up already, and not only at the strike.</param>
/// <param name="AlwaysChargesTo">Instead of swiping, he draws back for every blow, up to that level.</param>
/// <param name="OnlyShields">He raises the shield for every blow, whatever it asks for.</param>
/// <param name="Row">He swipes so often, then waits until the guard that answers it has come down, and begins again.</param>
/// <param name="DrawsBack">He gives a beast that reels a charged blow.</param>
sealed record Skill(string Name, float Reaction, float Answers, float SwipesPerSecond, float Drinks, bool WaitsForOpenings = false, bool DrawsBack = false,
    int AlwaysChargesTo = 0, int Row = 0, bool OnlyShields = false)
{
    public static readonly Skill Weak = new("weak", Reaction: 0.18f, Answers: 0.35f, SwipesPerSecond: 1.2f, Drinks: 0.6f);
    public static readonly Skill Average = new("average", Reaction: 0.15f, Answers: 0.65f, SwipesPerSecond: 1.8f, Drinks: 0.75f);
    public static readonly Skill Good = new("good", Reaction: 0.12f, Answers: 0.9f, SwipesPerSecond: 2.6f, Drinks: 0.9f, WaitsForOpenings: true, DrawsBack: true);
}
