/*
 * Gives the least distance to its parts, passing each the least so far as its limit.
 */
namespace Content;

/// <summary>Several regions as one.</summary>
public sealed class Together(params Region[] parts) : Region
{
    public override float Away(float x, float z, float within = float.MaxValue)
    {
        foreach (var part in parts) within = MathF.Min(within, part.Away(x, z, within));
        return within;
    }
}
