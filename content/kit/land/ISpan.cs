using System.Numerics;

namespace Content;

/// <summary>A room or a passage that a roof can span.</summary>
public interface ISpan
{
    /// <summary>Metres from its middle, or from its middle line, to its edge.</summary>
    float Half { get; }
    /// <summary>A circle in x and z around all of it.</summary>
    (Vector2 Middle, float Radius) Bounds { get; }

    /// <inheritdoc cref="Region.Away"/>
    float Away(float x, float z, float within = float.MaxValue);
    /// <summary>How high its floor lies, behind its walls too.</summary>
    float Level(float x, float z);
}
