using System.Numerics;

namespace Wyrmbinder;

// How children share a row, a column or a stack.
public partial class UIBox
{
    const int X = 0, Y = 1;

    // What it asks of the row or column that holds it, and then what it gets.
    float length;

    protected virtual Vector2 MeasureContent(float room)
    {
        if (Flow == Flows.Row) Divide(X, room, mayLeaveRoom: true);
        var (sum, most) = (new Vector2(Gaps), Vector2.Zero);
        foreach (var box in flowing)
        {
            var size = Flow == Flows.Row ? box.Measure(box.length) with { X = box.length } : box.Measure(room);
            (sum, most) = (sum + size, Vector2.Max(most, size));
        }
        return new(Flow == Flows.Row ? sum.X : most.X, Flow == Flows.Column ? sum.Y : most.Y);
    }

    protected virtual void ArrangeContent(Vector2 inside)
    {
        if (Flow == Flows.Stack)
        {
            foreach (var box in flowing)
            {
                box.Arrange(new(Breadth(box, X, inside, inside.X), Breadth(box, Y, inside, inside.X)));
                box.MoveTo(default);
            }
            return;
        }
        var (along, across) = Flow == Flows.Row ? (X, Y) : (Y, X);
        var used = Divide(along, inside[along], mayLeaveRoom: false, inside.X);
        var at = Offset(Along, inside[along] - used) - used / 2;
        foreach (var box in flowing)
        {
            Vector2 size = default, place = default;
            (size[along], size[across]) = (box.length, Breadth(box, across, inside, Flow == Flows.Row ? box.length : inside.X));
            (place[along], place[across]) = (at + box.length / 2, Offset(Across, inside[across] - size[across]));
            box.Arrange(size);
            box.MoveTo(place with { Y = -place.Y });
            at += box.length + Gap;
        }
    }

    float Gaps => Gap * Math.Max(0, flowing.Count - 1);

    static float Offset(Places place, float spare) => place switch { Places.Start => -spare / 2, Places.End => spare / 2, _ => 0 };

    float Breadth(UIBox box, int axis, Vector2 inside, float width) => box.Fixed[axis] > 0
        ? box.Fixed[axis]
        : MathF.Min(inside[axis], Across == Places.Fill ? box.Most[axis] : box.Measure(width)[axis]);

    /// <summary>
    /// Gives each child its length and returns what they take together. Fixed ones get theirs; the others give way alike
    /// where it is tight; those with a share get what is left.
    /// </summary>
    float Divide(int axis, float room, bool mayLeaveRoom, float width = 0)
    {
        float rigid = Gaps, soft = 0, shares = 0, perShare = 0;
        foreach (var box in flowing)
        {
            box.length = box.Measure(axis == X ? room : width)[axis];
            if (box.Fixed[axis] > 0) rigid += box.length;
            else if (box.Share > 0) (shares, perShare) = (shares + box.Share, MathF.Max(perShare, box.length / box.Share));
            else soft += box.length;
        }
        var free = MathF.Max(0, room - rigid);
        // However long the others are, those with a share keep a third.
        var forSoft = MathF.Min(soft, free - MathF.Min(perShare * shares, free / 3));
        var forShares = shares == 0 ? 0 : mayLeaveRoom ? MathF.Min(perShare * shares, free - forSoft) : free - forSoft;
        foreach (var box in flowing)
        {
            if (box.Fixed[axis] > 0) continue;
            if (box.Share > 0) box.length = forShares * box.Share / shares;
            else if (forSoft < soft) box.length *= forSoft / soft;
        }
        return rigid + forSoft + forShares;
    }
}
