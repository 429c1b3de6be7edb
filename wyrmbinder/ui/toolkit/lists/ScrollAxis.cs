namespace Wyrmbinder;

/// <summary>One direction in which a list moves: where its content is, how fast it goes, and where it may come to rest.</summary>
sealed class ScrollAxis
{
    const float MaxSpeed = 32, SlowestSpeed = 0.4f, Nearly = 0.01f;

    float least, most, farLeast = float.NegativeInfinity, farMost = float.PositiveInfinity, speed, rowStep;
    int firstRow, lastRow;

    public float Offset { get; private set; }
    /// <summary>The row that the list stands at, or will.</summary>
    public int Row { get; private set; }
    /// <summary>On its way to a row that was chosen.</summary>
    public bool IsEasing { get; private set; }

    public bool HasRows => rowStep > 0;

    /// <summary>Where the content would come to rest: at its row if it has rows, and else within its range.</summary>
    public float Rest => HasRows ? Row * rowStep : Math.Clamp(Offset, least, most);

    public float Least => least;
    public float Most => most;

    public float Speed
    {
        get => speed;
        set => speed = Math.Clamp(value, -MaxSpeed, MaxSpeed);
    }

    /// <summary>Which part of the content is seen: 0 is its left or lower end, 1 the other.</summary>
    public float Share
    {
        get => most > least ? Math.Clamp((most - Offset) / (most - least), 0, 1) : 0;
        set => MoveTo(most - (most - least) * Math.Clamp(value, 0, 1));
    }

    /// <summary>The same axis with rows so far apart. If that is 0 it has none.</summary>
    public ScrollAxis With(float step, int first, int last)
    {
        (rowStep, firstRow, lastRow) = (step, first, last);
        return this;
    }

    /// <summary>
    /// Finds how far the content may go so that it still fills the area. Moving, it may go farther by what is seen of it.
    /// </summary>
    public void SetRange(float areaFrom, float areaTo, float contentFrom, float contentTo, bool meetsEnd)
    {
        (least, most) = (areaTo - contentTo, areaFrom - contentFrom);
        // Content that is smaller than the area stays at one of its edges.
        if (most < least) (least, most) = meetsEnd ? (least, least) : (most, most);
        var extra = MathF.Min(contentTo - contentFrom, areaTo - areaFrom);
        (farLeast, farMost) = (least - extra, most + extra);
        Offset = Math.Clamp(Offset, farLeast, farMost);
    }

    public void Lock() => (least, most, farLeast, farMost, Offset, speed) = (0, 0, 0, 0, 0, 0);

    public void MoveTo(float offset) => (Offset, IsEasing) = (Math.Clamp(offset, farLeast, farMost), false);

    /// <summary>Takes the row nearest to where the content is. True if that is another one.</summary>
    public bool FindRow()
    {
        if (IsEasing || !HasRows) return false;
        var before = Row;
        Row = Clamp((int)MathF.Ceiling(Offset / rowStep - 0.5f));
        return Row != before;
    }

    public void EaseTo(int row)
    {
        if (HasRows) (Row, IsEasing) = (Clamp(row), true);
    }

    public void JumpTo(int row)
    {
        Row = Clamp(row);
        MoveTo(rowStep * Row);
    }

    /// <summary>A spring draws the content to where it rests.</summary>
    public void Pull(float seconds, float stiffness, float bounce, float rebound)
    {
        var way = Rest - Offset;
        if (MathF.Abs(way) > Nearly)
        {
            Speed += (way * stiffness - speed * (way * speed < 0 ? bounce : rebound)) * seconds;
            return;
        }
        Offset += way;
        IsEasing = false;
        if (MathF.Abs(speed) <= SlowestSpeed) speed = 0;
    }

    public void Move(float seconds, float damping)
    {
        Offset = Math.Clamp(Offset + speed * seconds, farLeast, farMost);
        speed *= MathF.Pow(1 - damping, seconds);
    }

    int Clamp(int row) => Math.Max(firstRow, Math.Min(row, lastRow));
}
