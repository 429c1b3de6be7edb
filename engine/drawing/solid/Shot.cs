namespace Engine;

/// <summary>
/// Who takes how much of the main camera's picture, in triangles. The shadows come first, and what is seen makes do with what
/// they leave. Still shadows can wait, so they have what the picture before left over.
/// </summary>
sealed class Shot
{
    /// <summary>How many the shadows of what moves took.</summary>
    public int MovingShadows { get; set; }

    /// <summary>It is the first after a cut, and nobody sees how it differs from the one before.</summary>
    public bool IsCut { get; set; }

    /// <summary>What the last one left over for still shadows.</summary>
    public int Room { get; set; }
}
