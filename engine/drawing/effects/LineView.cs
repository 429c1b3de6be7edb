/*
 * Keeps a line as world points, which don't move with the owner, boxes them in and hands them in
 * order to one ribbon.
 */
using System.Numerics;

namespace Engine;

/// <summary>A line through two or more points of the world.</summary>
public sealed class LineView : Flat, IColoured
{
    public List<Vector3> Points { get; set; } = [];
    public float Width { get; set; } = 0.05f;
    public Colour Colour { get; set; } = Colour.White;

    public override (Vector3 Min, Vector3 Max) Bounds
    {
        get
        {
            // Without points, Points[0] below would throw.
            if (Points.Count == 0) return (Owner.Position, Owner.Position);
            var (min, max) = (Points[0], Points[0]);
            foreach (var point in Points) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            // Half the width sticks out: x from 0 to 2 at width 0.05 gives -0.025 to 2.025.
            return (min - new Vector3(Width / 2), max + new Vector3(Width / 2));
        }
    }

    internal override void Draw(Brush brush)
    {
        brush.Take(new(Ink.Speck));
        var ribbon = new Ribbon(brush, hardness: 0.3f);
        // Each point brings its follower; the last of three gets Min(3, 2) = 2, itself.
        for (var i = 0; i < Points.Count; i++) ribbon.To(Points[i], Width, Colour, Points[Math.Min(i + 1, Points.Count - 1)]);
    }
}
