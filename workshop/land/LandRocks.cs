using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// The description of all the rock of a land: rounded lumps, heaped on and in one another. No two are alike, and what is
/// buried costs nothing. It becomes tiles, as a <see cref="Land"/> does.
/// </summary>
/// <param name="heaps">Lumps that belong together; the first says where.</param>
/// <param name="ground">The height below which nothing is seen.</param>
public sealed class LandRocks(string name, Func<IEnumerable<LandRocks.Lump[]>> heaps, Func<float, float, float> ground) : ModelName(name)
{
    /// <summary>From how far a lump is seen: many small ones give way to a single large one.</summary>
    public enum Reach { Close, Near, Always, Far }

    /// <param name="Half">Half of its width, height and depth.</param>
    /// <param name="Turn">Pitch, yaw and roll.</param>
    public readonly record struct Lump(Vector3 Middle, Vector3 Half, Vector3 Turn, Colour Colour, Reach Reach)
    {
        /// <summary>What lies on it where it looks up.</summary>
        public Colour Top { get; init; } = Colour;
        /// <summary>2 is an egg, 4 nearly a box.</summary>
        public float Squareness { get; init; } = 3;
        /// <summary>How much thinner it is below than above, from -1 to 1.</summary>
        public float Taper { get; init; }
    }

    /// <summary>How far before the rock a point lies. One looks at it from there, so what is farther out hides the rest and is drawn first.</summary>
    public Func<float, float, float> Before { get; init; } = static (_, _) => 0;

    internal IEnumerable<Lump[]> Heaps => heaps();
    internal float Ground(float x, float z) => ground(x, z);
}
