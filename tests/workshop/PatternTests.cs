/*
 * Samples wave, cloud and cell patterns at 50 scattered places, to see that they repeat and that
 * they vary enough.
 */
using Workshop;

namespace Tests;

public class PatternTests
{
    [Fact]
    public void WhatNatureHasFitsToItselfAtTheEdgesAndIsNotEven()
    {
        Func<PatternPlace, float>[] kinds = [p => p.Waves(5, 1), p => p.Clouds(3), p => p.Cells(6).Edge, p => p.Cells(6).Chance];
        PatternPlace[] places = [.. Enumerable.Range(0, 50).Select(i => new PatternPlace(i * 0.0193f, i * 0.37f % 1))];
        foreach (var kind in kinds)
        {
            // A move by whole units must give the same value, or a seam would show where the
            // pattern meets itself.
            Assert.All(places, p => Assert.Equal(kind(p), kind(p.Moved(1, -1)), 0.001f));
            Assert.InRange(places.Max(kind) - places.Min(kind), 0.2f, 1);
        }
    }
}
