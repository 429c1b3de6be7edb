namespace Engine;

/// <summary>The maps that a program looks into for each pixel. They are the dearest part of it, so a thing has only those that it needs.</summary>
[Flags]
enum Shade
{
    None = 0,
    /// <summary>The shadows of what stands still.</summary>
    Still = 1,
    /// <summary>The shadows of what moves.</summary>
    Moving = 2,
    /// <summary>What stands on it or has trodden on it.</summary>
    Marks = 4,
}
