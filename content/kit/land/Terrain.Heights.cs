/*
 * Works out how high the land lies at any x and z. Ground turns the distance to the rim into
 * metres behind it, then takes Before on the walkable side, Beyond on the far side, or a blend
 * across the narrow strip between. Both start from the same lie and end with the coast's shaping,
 * if there is one.
 */
using System.Numerics;
using static Content.Relief;

namespace Content;

// How high it is: before the rim, behind it, and the step between them that the rock of the cliffs hides.
public sealed partial class Terrain
{
    public float Ground(float x, float z)
    {
        var (behind, lie) = (-FromRim(x, z), Of.Lie.At(x, z));
        if (behind < 0.6f) return Before(x, z, behind, lie);
        var beyond = Beyond(x, z, behind, lie);
        if (behind > 3.6f) return beyond;
        var before = Before(x, z, behind, lie);
        // A rise waits until 1.8 m behind the rim, while a fall begins at 0.6 m. The early returns
        // above match the outer ends of these ranges, or the ground would jump there.
        return float.Lerp(before, beyond, beyond > before ? Rise(behind, 1.8f, 3.6f) : Rise(behind, 0.6f, 2));
    }

    /// <summary>Metres up for one along.</summary>
    public float Steepness(float x, float z) =>
        new Vector2(Ground(x + 1, z) - Ground(x - 1, z), Ground(x, z + 1) - Ground(x, z - 1)).Length() / 2;

    float Before(float x, float z, float behind, float lie)
    {
        var plan = Of;
        var swell = 0.9f * Wave(x * 0.09f + 1.2f, z * 0.1f) + 0.4f * Wave(x * 0.21f, z * 0.19f + 2) + 0.16f * Wave(x * 0.35f + z * 0.12f,
            z * 0.42f);
        // The wind has drawn crests over it here and there, and piled some up against the rim.
        var crest = 1 - MathF.Abs(Wave(x * 0.1f + z * 0.05f, z * 0.3f - x * 0.12f));
        // Cubing narrows the crests: one of 0.5 counts as only 0.125.
        swell += 0.5f * crest * crest * crest * Rise(Wave(x * 0.06f + 2, z * 0.07f), -0.1f, 0.5f);
        swell += Rise(behind, -5, 1) * (0.5f + 0.4f * Wave(x * 0.4f, z * 0.45f));
        var height = lie + plan.Swell * swell * Rise(FromWays(x, z, 7), 0, 7);
        foreach (var clearing in plan.Clearings)
            if (clearing.Share(x, z, clearing.Margin) is > 0 and var share)
                height = float.Lerp(height, clearing.Level ?? plan.Lie.At(clearing.Middle.X, clearing.Middle.Z) + clearing.Raised, share);
        return InWaters(x, z, height);
    }

    float Beyond(float x, float z, float behind, float lie)
    {
        var plan = Of;
        var rise = plan.Cliffs(x, z) + Rise(behind, 4, 24) * (1.5f + 2 * Wave(x * 0.07f, z * 0.08f + 3));
        // A brink replaces cliffs and foothills, but mountains are still added on top.
        foreach (var (where, metres) in plan.Brinks) rise = float.Lerp(rise, metres, where.Share(x, z, 9));
        var height = lie + rise + (behind > 5 ? Rise(behind, 5, Far - 4) * plan.Mountains(x, z) : 0);
        foreach (var shore in plan.Shores)
            if (shore.Share(x, z, 6) is > 0 and var share) height = float.Lerp(height, InWaters(x, z, lie), share);
        foreach (var gorge in plan.Gorges)
        {
            var bed = gorge.Course[0].Y;
            // The gorge's wall climbs from 1 m inside its edge: 3 m outside, it stands roughly 5 m
            // above the bed.
            height = MathF.Min(height, bed + MathF.Max(0, gorge.Away(x, z, height - bed) + 1) * (1.25f + 0.25f * Wave(x * 0.15f,
                z * 0.15f)));
        }
        return Of.Coast?.Shape(x, z, height) ?? height;
    }

    float InWaters(float x, float z, float height)
    {
        foreach (var water in Of.Waters)
            if (water.Depth > 0) height = water.Bed(x, z, height);
        return Of.Coast?.Shape(x, z, height) ?? height;
    }
}
