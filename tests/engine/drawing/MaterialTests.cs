/*
 * Checks that reading Material gives a view its own copy of the shared one, while SharedMaterial
 * goes on pointing at whatever was set, and that Quality.Lower walks down the list of steps.
 */
using Engine;

namespace Tests;

public class MaterialTests
{
    [Fact]
    public void AModelGetsItsOwnOnlyWhenItAsks()
    {
        var fur = new Material("fur", new("plain"));
        fur.Set("wet", 0.2f);
        var (one, other) = (new ModelView { SharedMaterial = fur }, new ModelView { SharedMaterial = fur });
        one.Material.Set("wet", 1);
        Assert.Same(one.Material, one.SharedMaterial);
        Assert.Equal((1, 0.2f), (one.Material.Get("wet").X, other.SharedMaterial.Get("wet").X));

        fur.Set("wet", 0.5f);
        Assert.Equal((1, 0.5f), (one.Material.Get("wet").X, other.SharedMaterial.Get("wet").X));
        // Setting the shared material drops the view's own copy, so "wet" falls from 1 to 0.5.
        one.SharedMaterial = fur;
        Assert.Equal(0.5f, one.Material.Get("wet").X);
    }

    [Fact]
    public void QualityGoesDownStepByStep()
    {
        var before = Quality.Current;
        Quality.Current = Quality.Steps[^1];
        var steps = 0;
        while (Quality.Lower()) steps++;
        // Lower returns false at Steps[0], so the count is one less than the steps.
        Assert.Equal((Quality.Steps.Count - 1, Quality.Steps[0]), (steps, Quality.Current));
        Quality.Current = before;
    }
}
