using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// The description of a sprite: a sculpt and how one looks at it. Icons, items, faces and signs are all made this way, when
/// the project is built; the running game knows the sprite by its name.
/// </summary>
public sealed class Portrait : SpriteName
{
    readonly Action<Sculptor> describe;

    public Portrait(string name, Action<Sculptor> describe) : base(name) => this.describe = describe;
    public Portrait(string name, Sculpt sculpt) : this(name, sculpt.DescribeTo) { }

    /// <summary>The point in the middle of the picture, and how many metres fit into it from top to bottom. Without them all is seen.</summary>
    public Vector3? Middle { get; init; }
    public float? Height { get; init; }
    /// <summary>How it is turned in front of the eye. Positive pitch shows its top, positive yaw turns it to its right.</summary>
    public float Pitch { get; init; } = 6;
    public float Yaw { get; init; } = 20;
    /// <summary>For signs and frames: seen straight from the front, around the origin.</summary>
    public bool IsFlat { init => (Yaw, Pitch, Middle) = value ? (180, 0, Vector3.Zero) : (Yaw, Pitch, Middle); }

    /// <summary>Cuts the lower half round, so that a face looks out of a ring.</summary>
    public bool IsInRing { get; init; }

    /// <summary>Light instead of clay: white, without shade or outline, and ever fainter towards the edge of the picture.</summary>
    public bool IsLight { get; init; }

    public (int Width, int Height) Pixels { get; init; } = (256, 256);
    /// <summary>How high the interface shows it, in pixels of a screen that is 640 high.</summary>
    public float ShownAt { get; init; } = 64;
    /// <summary>Sprites that are seen together belong on the same sheet.</summary>
    public Sheet Sheet { get; init; } = new("interface");

    internal Sculptor Describe()
    {
        var sculptor = new Sculptor(cell: 0.01f);
        describe(sculptor);
        return sculptor;
    }
}
