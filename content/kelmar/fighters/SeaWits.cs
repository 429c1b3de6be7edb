using Engine;

namespace Content.Kelmar;

/// <summary>What everybody by the sea has learnt from people who strike without looking.</summary>
static class SeaWits
{
    /// <param name="guard">Goes up when somebody hails blows on him, or draws back for a heavy one.</param>
    public static Component[] Of(Guard guard, float harder = 4) =>
        [Temper.Of(guard, takes: 2), new Scorn { Forgives = 3, Grows = 2, CountsCounters = true }, new RoundTheShield { Harder = harder }];
}
