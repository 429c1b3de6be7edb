using Engine;

namespace Workshop;

/// <summary>
/// The description of a model: bones, and soft shapes that blend like clay. It is looked at only when the project is
/// built; the running game knows it by its name.
/// </summary>
/// <param name="cell">The finest detail in metres: 0.016 for a hero, 0.045 for a beast four metres tall.</param>
/// <param name="triangles">What the finest level of detail may cost. It gets more only if it would not be whole with so few.</param>
public sealed class Sculpt(string name, float cell, int triangles, Action<Sculptor> describe) : ModelName(name)
{
    public float Cell { get; } = cell;
    public int Triangles { get; } = triangles;

    internal void DescribeTo(Sculptor sculptor) => describe(sculptor);

    internal Sculptor Describe()
    {
        var sculptor = new Sculptor(Cell);
        describe(sculptor);
        return sculptor;
    }
}
