using static Content.SwordPoses;
using static Engine.Ease;

namespace Content;

/// <summary>The hero between two jaws. He would like them to stay apart.</summary>
public static class Holding
{
    public static readonly Tug Strain = new()
    {
        Lost = [(0, Braced(0, -1)), (0.12f, Braced(0, 1)), (0.24f, Braced(0, -1))],
        Won = [(0, Braced(1, -1)), (0.12f, Braced(1, 1)), (0.24f, Braced(1, -1))],
    };

    /// <summary>And out with a kick.</summary>
    public static readonly Act ThrowsOff = new([(0, Braced(1, 0)), (0.14f, Braced(1.25f, 0).Moved(up: 0.15f), Out), (0.4f, Swinging(0.4f, 0.9f, 0.8f), Out), (0.8f, Ready())]);

    internal static Move[] All => [Strain, ThrowsOff];

    // One foot on the lower jaw, both hands and the shield under the upper one.
    static Posture Braced(float up, float tremble) => new()
    {
        Shift = new(0.01f * tremble, -0.34f + 0.3f * up, 0.05f),
        Trunk = [(16 - 14 * up, 0, tremble), (16 - 18 * up, tremble, 0), (12 - 16 * up, 0, tremble)],
        Head = [(4 - 10 * up, 0, 0), (6 - 22 * up, 2 * tremble, 0)],
        ArmL = [(-150 - 14 * up, 0, -18 + 8 * up), -70 + 56 * up, 30],
        ArmR = [(-150 - 14 * up, 0, 18 - 8 * up), -70 + 56 * up, 30],
        LegL = [(-74 + 30 * up, -6, -8), 74 - 44 * up, -6],
        LegR = [(-10 + 16 * up, 0, 10), 50 - 34 * up, -34 + 14 * up],
        Cloth = 10,
        Face = up > 0.5f ? Mien.Fierce : Mien.Pained,
    };
}
