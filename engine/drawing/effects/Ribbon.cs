using System.Numerics;

namespace Engine;

/// <summary>A point of a line: where it is, how wide the line is there, and in which colour.</summary>
readonly record struct RibbonPoint(Vector3 At, float Width, uint Colour);

/// <summary>Draws a line as a ribbon that always shows its flat side.</summary>
ref struct Ribbon(Brush brush, float hardness)
{
    readonly uint shape = Corner.Values(hardness, 0);
    RibbonPoint before;
    Vector3 sideBefore;
    int count;

    /// <summary>Goes on to a point; <paramref name="next"/> is the one after it, so that the line bends evenly.</summary>
    public void To(RibbonPoint point, Vector3 next)
    {
        var way = next - (count == 0 ? point.At : before.At);
        var side = Side(point, way);
        if (count++ > 0) brush.Shape([
            new(before.At - sideBefore, new(0, -1), before.Colour, shape), new(point.At - side, new(0, -1), point.Colour, shape),
            new(point.At + side, new(0, 1), point.Colour, shape), new(before.At + sideBefore, new(0, 1), before.Colour, shape)]);
        (before, sideBefore) = (point, side);
    }

    readonly Vector3 Side(in RibbonPoint point, Vector3 way)
    {
        ref readonly var view = ref brush.View;
        var look = view.Camera.FlatHalfHeight > 0 ? view.Forward : point.At - view.Eye;
        var side = Vector3.Cross(way, look);
        var length = side.Length();
        return length < 1e-8f ? sideBefore : side * (point.Width / 2 / length);
    }
}
