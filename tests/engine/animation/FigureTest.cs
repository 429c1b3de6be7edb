using System.Numerics;
using Engine;

namespace Tests;

/// <summary>A fighter whose body is a pole of three bones, each a metre above the last, with a metre more on top.</summary>
public abstract class FigureTest : GameTest
{
    private protected static readonly Skeleton Pole = new([new("low", -1, new(0, 1, 0)), new("midR", 0, new(0, 2, 0)), new("top", 1, new(0, 3, 0))]);

    protected static readonly Clip Still = new("Still", 1, loops: true) { new Key(0) };
    protected static readonly Clip Bow = new("Bow", 2) { new Key(0), new Key(2, Ease.Linear) { ["low"] = new(90, 0, 0) } };
    protected static readonly Clip Lean = new("Lean", 1) { new Key(0) { ["midR"] = new(0, 0, 90) } };

    protected readonly SceneObject Fighter = new("Fighter");
    protected Animator Animator = new();
    ModelView view = new();

    protected readonly List<string> Warnings = [];

    protected FigureTest() => Log.Written += Note;

    protected override void End() => Log.Written -= Note;

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Warning) Warnings.Add(text);
    }

    /// <summary>Brings the fighter to life. The animator is on its child.</summary>
    protected void Show(Animator animator)
    {
        (Animator, view) = (animator, new());
        animator.Breathing = 0;
        Fighter.Add(new SceneObject("Body") { view, animator });
        Scenes.Add(Fighter);
        animator.Use(Pole);
        Frames(1, seconds: 0);
    }

    /// <summary>Where the top of the pole is at this moment.</summary>
    protected Vector3 Top
    {
        get
        {
            Animator.Evaluate();
            return Shown;
        }
    }

    /// <summary>Where a picture would show it.</summary>
    protected Vector3 Shown => Vector3.Transform(new Vector3(0, 4, 0), view.Pose![2]);

    protected static void Near(Vector3 expected, Vector3 actual) => Assert.True((expected - actual).Length() < 0.01f, $"{actual} instead of {expected}");
}
