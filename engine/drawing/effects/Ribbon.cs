using System.Numerics;

namespace Engine;

/// <summary>Draws a line as a ribbon that always shows its flat side.</summary>
ref struct Ribbon(Brush brush, float hardness, float glow = 0)
{
    readonly struct Edge(Vector3 at, Vector3 side, uint colour)
    {
        public readonly Vector3 At = at, Side = side;
        public readonly uint Colour = colour;
    }

    readonly uint shape = Corner.Values(hardness, 0);
    Edge before;
    bool hasBegun;

    /// <summary>Goes on to a point; <paramref name="next"/> is the one after it, so that the line bends evenly.</summary>
    public void To(Vector3 point, float width, Vector4 colour, Vector3 next)
    {
        ref readonly var view = ref brush.View;
        var isInWorld = view.Camera.FlatHalfHeight <= 0;
        // What is thinner than a pixel would break up: it becomes a pixel that is hardly there.
        var least = brush.Pixel * (isInWorld ? Math.Max(0, Vector3.Dot(point - view.Eye, view.Forward)) : 1);
        colour.W *= Math.Min(1, width / least);
        var across = Vector3.Cross(next - (hasBegun ? before.At : point), isInWorld ? point - view.Eye : view.Forward);
        var length = across.Length();
        var side = length < 1e-8f ? before.Side : across * (Math.Max(width, least) / 2 / length);

        var here = new Edge(point, side, Corner.Mix(colour, glow));
        if (hasBegun) brush.Shape([
            new(before.At - before.Side, new(0, -1), before.Colour, shape), new(here.At - here.Side, new(0, -1), here.Colour, shape),
            new(here.At + here.Side, new(0, 1), here.Colour, shape), new(before.At + before.Side, new(0, 1), before.Colour, shape)]);
        (before, hasBegun) = (here, true);
    }
}
