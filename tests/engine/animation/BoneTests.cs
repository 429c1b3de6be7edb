/*
 * Checks that the scene objects an animator gives out for its bones carry what hangs on them, be
 * it a child or an object with OnBone further below. The figure is the pole from FigureTest,
 * except for breathing, which gets a skeleton of its own. Places are compared in the world, so the
 * fighter's own position and angle count as well.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class BoneTests : FigureTest
{
    [Fact]
    public void CarryWhatIsParentedToThem()
    {
        Show(new Animator { States = { ["still"] = Still, ["lean"] = Lean } });
        var hand = Animator.Bone("top");
        Assert.Same(hand, Animator.Bone("top"));
        // One metre above the head of "top", which is at height 3, so the sword marks the top of
        // the pole at height 4.
        var sword = new SceneObject("Sword", at: new(0, 1, 0));
        hand.Add(sword);
        Near(new(0, 4, 0), sword.Position);
        Animator.Play("lean");
        Frames(1);
        Near(new(-2, 2, 0), sword.Position);
        Near(new(0, 0, 90), sword.Angle);
        Fighter.Position = new(5, 0, 0);
        // No frame passes after the fighter has moved: the bone's object has to follow its parents
        // at once.
        Near(new(3, 2, 0), sword.Position);
    }

    [Fact]
    public void AreFoundAgainInACopy()
    {
        Show(new Animator { States = { ["still"] = Still, ["lean"] = Lean } });
        Animator.Bone("top").Add(new SceneObject("Sword"));
        var copy = Scenes.Add(Fighter.Copy()).GetBelow<Animator>()!;
        // The copy gets its skeleton by hand, as Show did it for the first animator. It leans
        // while the first stands still, which shows that the two share no bone objects.
        copy.Use(Pole);
        copy.Play("lean");
        copy.Evaluate();
        Assert.NotSame(Animator.Bone("top"), copy.Bone("top"));
        Near(new(-1, 2, 0), copy.Bone("top").Child("Sword")!.Position);
        Near(new(0, 3, 0), Animator.Bone("top").Position);
    }

    [Fact]
    public void CarryObjectsFurtherBelowToo()
    {
        var holder = new SceneObject("Holder") { new OnBone("top") };
        (Fighter.Position, Fighter.Angle) = (new(0, 0, 7), new(0, 180, 0));
        Show(new Animator { States = { ["lean"] = Lean } });
        Animator.Owner.Add(new SceneObject("Deeper") { holder });
        // Leaning puts the head of "top" at (-1, 2, 0) in the fighter's axes. The half turn makes
        // that (1, 2, 0), and his place adds 7 ahead. His up, leaned to -X, likewise becomes +X.
        Near(new(1, 2, 7), holder.Position);
        Near(new(1, 0, 0), holder.Up);
    }

    [Fact]
    public void BreatheUnlessTheFigureIsDead()
    {
        var skeleton = new Skeleton([new("chest", -1, new(0, 1, 0)), new("head", 0, new(0, 2, 0))]);
        Show(new Animator { States = { ["still"] = Still } });
        Animator.Use(skeleton);
        // Has to come after Show, which sets Breathing to 0.
        Animator.Breathing = 1;
        Assert.InRange(Sway(), 0.01f, 0.1f);
        Animator.Breathing = 0;
        Assert.Equal(0, Sway());

        // Gives the distance between the foremost and hindmost place of the head in 20 looks, 12
        // frames apart, which is 4 seconds in all.
        float Sway()
        {
            var (least, most) = (float.MaxValue, float.MinValue);
            for (var i = 0; i < 20; i++)
            {
                Frames(12);
                var z = Animator.Bone("head").Position.Z;
                (least, most) = (Math.Min(least, z), Math.Max(most, z));
            }
            return most - least;
        }
    }
}
