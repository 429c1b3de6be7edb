using Engine;

namespace Wyrmbinder;

/// <summary>Tells the second half of a double click from a click that was meant, for buttons that cost something.</summary>
struct DoubleClick
{
    const double Within = 0.4;

    double over;

    /// <summary>A click has opened the screen, and its twin may land on whatever lies there now.</summary>
    public void Begin() => over = Time.Real + Within;

    /// <summary>The second half of one may still come.</summary>
    public readonly bool IsUnderWay => Time.Real < over;

    public bool IsFirst()
    {
        if (IsUnderWay) return false;
        Begin();
        return true;
    }
}
