using System.Numerics;

namespace Workshop;

/// <summary>
/// The space around a lump, cut into cubes that each know the few shapes that matter in them. They are fine in and near the
/// clay and ever wider away from it, and each is made when somebody first asks there.
/// </summary>
sealed class Districts(Field whole, Extent extent)
{
    const int Side = 16, Finest = 3;

    readonly Vector3 middle = extent.Min + extent.Size / 2;
    readonly float reach = 2 * MathF.Max(extent.Size.X, MathF.Max(extent.Size.Y, extent.Size.Z));
    // The coarse cubes, and in each of them its fine ones.
    readonly (Field? Field, Field?[]? Fine)[] cubes = new (Field?, Field?[]?)[whole.Count > 2 ? Side * Side * Side : 0];

    public Field At(Vector3 point)
    {
        var place = (point - middle) * (Side / (2 * reach)) + new Vector3(Side / 2);
        if (cubes.Length == 0 || !Vector3.GreaterThanOrEqualAll(place, default) || !Vector3.LessThanAll(place, new(Side))) return whole;
        var corner = Vector3.Truncate(place);
        ref var cube = ref cubes[(int)Vector3.Dot(corner, new(1, Side, Side * Side))];
        var coarse = cube.Field ??= Within(whole, corner, 1);
        if (coarse.Count <= 2) return coarse;

        const int parts = 1 << Finest;
        var part = Vector3.Truncate((place - corner) * parts);
        var fine = cube.Fine ??= new Field?[parts * parts * parts];
        return fine[(int)Vector3.Dot(part, new(1, parts, parts * parts))] ??= Within(coarse, corner + part / parts, 1f / parts);
    }

    Field Within(Field field, Vector3 corner, float side)
    {
        var metres = 2 * reach / Side;
        var near = field.Near(middle + (corner + new Vector3(side / 2 - Side / 2)) * metres, side * 0.9f * metres).Field;
        return near.Count > 0 ? near : field;
    }
}
