using System.Numerics;

namespace Engine;

/// <summary>The trail that an object leaves in the air: of a blade, an arrow. It begins anew whenever it is switched on.</summary>
public sealed class TrailView : Flat, IColoured
{
    readonly List<(Vector3 At, float Born)> points = [];

    /// <summary>For how many seconds it can be seen. 0 wipes it away.</summary>
    public float Seconds { get; set; } = 0.3f;
    /// <summary>At the object; the trail runs out to nothing.</summary>
    public float Width { get; set; } = 0.2f;
    public Colour Colour { get; set; } = Colour.White;
    /// <summary>From 0, which covers what is behind, to 1, which adds light to it.</summary>
    public float Glow { get; set; }

    public override (Vector3 Min, Vector3 Max) Bounds
    {
        get
        {
            var (min, max) = (Owner.Position, Owner.Position);
            foreach (var (at, _) in points) (min, max) = (Vector3.Min(min, at), Vector3.Max(max, at));
            return (min - new Vector3(Width / 2), max + new Vector3(Width / 2));
        }
    }

    protected internal override void WhenEnabled()
    {
        base.WhenEnabled();
        points.Clear();
    }

    protected internal override void EachFrameLast()
    {
        var over = 0;
        while (over < points.Count && points[over].Born <= Time.Now - Seconds) over++;
        points.RemoveRange(0, over);
        var here = Owner.Position;
        if (Seconds > 0 && (points.Count == 0 || Vector3.DistanceSquared(points[^1].At, here) > 1e-6f)) points.Add((here, Time.Now));
    }

    internal override void Draw(Brush brush)
    {
        if (points.Count < 2) return;
        brush.Take(new(Ink.Speck));
        var ribbon = new Ribbon(brush, hardness: 0, Glow);
        for (var i = 0; i < points.Count; i++)
        {
            var fresh = Math.Clamp(1 - (Time.Now - points[i].Born) / Seconds, 0, 1);
            ribbon.To(points[i].At, Width * fresh, Colour with { A = Colour.A * fresh }, points[Math.Min(i + 1, points.Count - 1)].At);
        }
    }
}
