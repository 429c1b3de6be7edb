namespace Content.Frisel;

/// <summary>What becomes of a rockfall that gives way.</summary>
static class Rockslide
{
    /// <summary>One of its rocks rolls on down the path.</summary>
    /// <param name="right">Where it lay, from the middle of the path.</param>
    /// <param name="until">Nobody sees it go.</param>
    public static (float At, Direction What)[] Tumbles(Actor boulder, Spot fall, float at, float right, float ahead, float until, float slope = 0) =>
    [
        (at, boulder.Stands(fall.Moved(right, 0))),
        (at, boulder.Slides(fall.Moved(slope + right * 1.8f, ahead), seconds: 0.8f + ahead * 0.12f)),
        (until, boulder.Vanishes()),
    ];
}
