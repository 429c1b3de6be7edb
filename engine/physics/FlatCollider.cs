using System.Numerics;

namespace Engine;

/// <summary>The area of an interface button: a rectangle that a finger can be on. Depth does not matter.</summary>
public sealed class FlatCollider : Component
{
    static readonly List<FlatCollider> all = [];

    /// <summary>As seen from its object.</summary>
    public Vector2 Centre { get; set; }
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>
    /// All that are under a point and on a layer of the mask: the nearest first (the interface is seen along z), and of those
    /// at one depth the one that comes later in the scene. Returns how many there are, as far as they fit.
    /// </summary>
    public static int At(Vector2 point, uint mask, Span<FlatCollider> into)
    {
        var count = 0;
        foreach (var one in all)
        {
            if (!one.Owner.IsIn(mask) || !one.Contains(point)) continue;
            var place = count;
            while (place > 0 && one.IsBefore(into[place - 1])) place--;
            if (place == into.Length) continue;
            if (count < into.Length) count++;
            into[place..(count - 1)].CopyTo(into[(place + 1)..]);
            into[place] = one;
        }
        return count;
    }

    public bool Contains(Vector2 point)
    {
        var place = Owner.ToWorld;
        var area = place.M11 * place.M22 - place.M12 * place.M21;
        if (MathF.Abs(area) < 1e-9f) return false; // shrunk to nothing, or seen from the side
        var (x, y) = (point.X - place.M41, point.Y - place.M42);
        var offset = new Vector2(x * place.M22 - y * place.M21, y * place.M11 - x * place.M12) / area - Centre;
        return MathF.Abs(offset.X) <= Size.X / 2 && MathF.Abs(offset.Y) <= Size.Y / 2;
    }

    bool IsBefore(FlatCollider other)
    {
        var (depth, otherDepth) = (MathF.Round(Owner.Position.Z, 3), MathF.Round(other.Owner.Position.Z, 3));
        return depth != otherDepth ? depth < otherDepth : IsLater(Owner, other.Owner);
    }

    /// <summary>Compares two objects by their order in the scene, where children come after their parent.</summary>
    static bool IsLater(SceneObject one, SceneObject other)
    {
        var (depth, otherDepth) = (Depth(one), Depth(other));
        var (up, otherUp) = (one, other);
        for (var i = depth; i > otherDepth; i--) up = up.Parent!;
        for (var i = otherDepth; i > depth; i--) otherUp = otherUp.Parent!;
        if (up == otherUp) return depth > otherDepth;
        while (up.Parent != otherUp.Parent) (up, otherUp) = (up.Parent!, otherUp.Parent!);
        var siblings = up.Parent?.Children ?? Scenes.Roots;
        for (var i = siblings.Count - 1; i >= 0; i--)
            if (siblings[i] == up || siblings[i] == otherUp) return siblings[i] == up;
        return false;
    }

    static int Depth(SceneObject of) => of.Parent == null ? 0 : 1 + Depth(of.Parent);

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
