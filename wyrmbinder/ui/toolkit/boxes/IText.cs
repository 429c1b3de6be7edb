using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A text field of either kind, as a box sees it.</summary>
public interface IText
{
    string Words { get; set; }
    bool Wraps { get; }

    /// <summary>The share of their size that is left of the letters once they fit.</summary>
    float Shrunk { get; }

    /// <summary>Its box, as seen from its object.</summary>
    Area Box { get; }

    /// <summary>What the text covers, as seen from its object.</summary>
    Area GetTextBounds();

    /// <summary>The room that the text takes at its full size, broken into lines of that width if it wraps.</summary>
    Vector2 Measure(float room);

    /// <summary>Takes a new box around its object.</summary>
    void Fill(Vector2 box);
}
