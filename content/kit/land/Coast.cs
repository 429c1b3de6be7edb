using static Content.Relief;

namespace Content;

/// <summary>
/// The sea around a world, at height 0. The land runs out into it over a beach, and goes on below the water until that is too
/// deep to stand in.
/// </summary>
/// <param name="islands">The land, down to the line of the water.</param>
public sealed class Coast(params Region[] islands)
{
    const float Depth = 9;

    /// <summary>How far one can wade out.</summary>
    public float Wading { get; init; } = 6;
    /// <summary>Where the shore rises from the water without a beach.</summary>
    public Region[] Steeps { get; init; } = [];

    /// <summary>Metres from the water; negative in it.</summary>
    public float Inland(float x, float z, float within = 60)
    {
        var away = within;
        foreach (var island in islands) away = MathF.Min(away, island.Away(x, z, away + 4));
        return 1.6f * Wave(x * 0.11f + 2, z * 0.12f) + 0.7f * Wave(x * 0.29f, z * 0.27f + 1) - away;
    }

    internal float Shape(float x, float z, float land)
    {
        var inland = Inland(x, z);
        var beach = inland switch
        {
            > 0 => 0.16f * inland + inland * inland * inland * 0.00045f,
            _ when inland > -Wading => 0.16f * inland,
            _ => MathF.Max(-Depth, -0.16f * Wading + 0.42f * (inland + Wading)),
        };
        foreach (var steep in Steeps)
            if (steep.Share(x, z, 8) is > 0 and var share) beach += share * (inland > 0 ? 3 : 0.5f) * inland;
        // Without an edge where the beach becomes the land.
        var near = MathF.Max(1 - MathF.Abs(land - beach), 0);
        return MathF.Min(land, beach) - near * near / 4;
    }
}
