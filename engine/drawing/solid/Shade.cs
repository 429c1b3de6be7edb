namespace Engine;

/// <summary>
/// The maps that a program looks into for each pixel. They are the dearest part of it, so a thing has only those that it needs;
/// but every further kind of program takes more than a megabyte.
/// </summary>
enum Shade
{
    None,
    /// <summary>The shadows of what stands still.</summary>
    Still,
    /// <summary>Those of what moves, too, and on a floor what stands on it or has trodden on it.</summary>
    All,
}
