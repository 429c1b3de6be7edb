namespace Content.Kelmar;

/// <summary>Land with holes in it, through which the sea comes up.</summary>
public sealed class Lagoons(Region land, params Region[] lagoons) : Region
{
    public override float Away(float x, float z, float within = float.MaxValue)
    {
        var away = land.Away(x, z, within);
        foreach (var lagoon in lagoons) away = MathF.Max(away, -lagoon.Away(x, z));
        return away;
    }
}
