namespace Content.Kelmar;

/// <summary>How the great ones wait before, behind and after their guard.</summary>
static class Rhythm
{
    /// <summary>A heavy blow has room before his guard and after it. Who draws back as far as he can, and never looks, meets it.</summary>
    public static Round TakesHisTime(this Round round) =>
        round with { Pause = (1.3f, 1.6f), GuardsFor = (1.4f, 1.7f), Breath = (0.7f, 0.9f) };

    /// <summary>A heavy blow has to begin as soon as he has missed, or while he guards himself.</summary>
    public static Round IsInAHurry(this Round round) =>
        round with { Pause = (0.3f, 0.6f), GuardsFor = (0.5f, 0.7f), Breath = (0.2f, 0.4f) };
}
