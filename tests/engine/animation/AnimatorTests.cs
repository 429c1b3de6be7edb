using System.Numerics;
using Engine;

namespace Tests;

public class AnimatorTests : GameTest
{
    // A pole of three bones, each a metre above the last.
    static readonly Skeleton pole = new([new("hips", -1, new(0, 1, 0)), new("armR", 0, new(0, 2, 0)), new("handR", 1, new(0, 3, 0))]);

    static readonly Clip still = new("Still", 1, loops: true) { new Key(0) };
    static readonly Clip bow = new("Bow", 2) { new Key(0), new Key(2, Ease.Linear) { ["hips"] = new(90, 0, 0) } };
    static readonly Clip raise = new("Raise", 1) { new Key(0) { ["armR"] = new(0, 0, 90) } };

    readonly ModelView view = new();

    Animator Show(Animator animator)
    {
        Scenes.Add(new SceneObject("Figure") { view, animator });
        animator.Use(pole);
        return animator;
    }

    /// <summary>Where the top of the pole is now.</summary>
    Vector3 Top => Vector3.Transform(new Vector3(0, 4, 0), view.Pose![2]);

    static void Near(Vector3 expected, Vector3 actual) => Assert.True((expected - actual).Length() < 0.01f, $"{actual} instead of {expected}");

    [Fact]
    public void BonesTurnAboutTheirHeadsInTheirParentsAxes()
    {
        var animator = Show(new() { States = { ["still"] = still, ["bow"] = bow, ["raise"] = raise } });
        animator.Evaluate();
        Near(new(0, 4, 0), Top);
        animator.Play("bow", at: 1);
        animator.Evaluate();
        Near(new(0, 1, 3), Top);
        animator.Play("raise");
        animator.Evaluate();
        Near(new(-2, 2, 0), Top);
    }

    [Fact]
    public void AFadeShowsBothStatesAndIsOverAfterItsPartOfTheNewOne()
    {
        var animator = Show(new() { States = { ["still"] = still, ["bow"] = bow, ["raise"] = raise } });
        Frames(1);
        animator.CrossFade("Base Layer.raise", 0.5f);
        Frames(15);
        Assert.True(animator.IsFading && animator.Current.Is("still") && animator.Next.Is("raise"));
        var (half, shown) = (MathF.Sqrt(0.5f), Top);
        Near(new(-2 * half, 2 + 2 * half, 0), shown);

        // Another fade starts from the pose that is seen, and the state that never arrived is forgotten.
        animator.CrossFadeFor("still", 0.1f);
        animator.Evaluate();
        Near(shown, Top);
        Assert.Equal("still", animator.Current.Name);
        Frames(7);
        Assert.False(animator.IsFading);
        Near(new(0, 4, 0), Top);
    }
}
