/*
 * Checks how an animator plays, fades and holds its states by watching where the top of a
 * three-bone pole ends up. The constructor shows a fighter with four states, of which "still"
 * plays first; each test then drives Animator and lets time pass with Frames, sixty of which make
 * a second. Reading Top evaluates the animator first, while Shown takes the pose as it stands.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class AnimatorTests : FigureTest
{
    /// <summary>
    /// Bow turns the lowest bone, whose head is at height 1, so the 3 metres above it swing ahead
    /// to (0, 1, 3). Lean swings the 2 metres above height 2 sideways to (-2, 2, 0). At 45 degrees
    /// those 2 metres give √2 to the side and √2 up.
    /// </summary>
    static readonly Vector3 upright = new(0, 4, 0), bowed = new(0, 1, 3), leaning = new(-2, 2, 0),
        halfLeaning = new(-MathF.Sqrt(2), 2 + MathF.Sqrt(2), 0);

    public AnimatorTests() => Show(new()
    {
        States = { ["still"] = Still, ["bow"] = Bow, ["lean"] = Lean, ["leanSlowly"] = new(Lean) { Speed = 0.5f } },
    });

    [Fact]
    public void TurnsBonesAboutTheirHeadsInTheirParentsAxes()
    {
        Near(upright, Top);
        Animator.Play("bow", at: 1);
        Near(bowed, Top);
        Animator.Play("lean");
        Near(leaning, Top);
    }

    [Fact]
    public void PlaysOnUnlessATimeIsGiven()
    {
        Animator.Play("Base Layer.bow");
        Frames(60);
        Assert.Equal(0.5f, Animator.Current.Progress, 0.001f);
        Animator.Play(new StateId("bow").Number);
        Assert.Equal(0.5f, Animator.Current.Progress, 0.001f);
        Animator.Speed = 0;
        Frames(10);
        Assert.Equal(0.5f, Animator.Current.Progress, 0.001f);
        // One second at triple speed is 3 s of a 2 s clip, so progress goes from 0.5 to 0.5 + 1.5
        // = 2.
        Animator.Speed = 3;
        Frames(60);
        Assert.Equal(2, Animator.Current.Progress, 0.001f); // the last pose is held, and the time goes on
        Near(bowed, Top);
        Animator.Play("bow", at: 0.25f);
        Assert.Equal(0.25f, Animator.Current.Progress);
        Animator.Speed = 1;
        Animator.CrossFadeFor("leanSlowly", 2);
        Frames(60);
        Animator.Play("leanSlowly");
        Assert.Equal(0.5f, Animator.Current.Progress, 0.001f); // what fades in plays already
    }

    /// <summary>
    /// The part is measured in the new state's own playing time: half of "lean" is 0.5 s, but half
    /// of "leanSlowly", which takes 2 s at half speed, is 1 s.
    /// </summary>
    [Theory]
    [InlineData("lean", 0.5f, 30)]
    [InlineData("leanSlowly", 0.5f, 60)]
    [InlineData("lean", 1.55f, 60)] // never longer than the state itself
    public void FadesForAPartOfTheNewState(string state, float part, int frames)
    {
        Animator.CrossFade(state, part);
        Frames(frames / 2);
        Assert.True(Animator.IsFading && Animator.Current.Is("still") && Animator.Next.Is(state));
        Near(halfLeaning, Top);
        Frames(frames / 2 + 1);
        Assert.True(!Animator.IsFading && Animator.Current.Is(state));
        Near(leaning, Top);
    }

    [Fact]
    public void FadesFromTheShownPoseWhenAFadeIsOvertaken()
    {
        Animator.CrossFadeFor("lean", 0.5f);
        Frames(15);
        Near(halfLeaning, Top);
        // The fade to "lean" is halfway after 15 of 30 frames. The new one must start from that
        // mixed pose, or the top would jump here.
        Animator.CrossFadeFor("bow", 0.2f, at: 1);
        Near(halfLeaning, Top);
        for (var i = 0; i < 14; i++)
        {
            Frames(1);
            Assert.NotEqual("lean", Animator.Current.Name);
        }
        Near(bowed, Top);
    }

    [Fact]
    public void StaysInItsStateWhileItIsSwitchedOff()
    {
        Fighter.SetActive(false);
        Animator.Play("bow", at: 1);
        Frames(30);
        Assert.Equal(1, Animator.Current.Progress);
        Fighter.SetActive(true);
        Assert.True(Animator.Current.Is("bow"));
        // Shown is read instead of Top, as Top would evaluate the animator and hide a pose that
        // switching on had not brought up to date.
        Near(bowed, Shown);
    }

    [Fact]
    public void CostsNoMemory()
    {
        Assert.Equal(0, Garbage(() =>
        {
            Animator.CrossFade("lean", 0.1f);
            // Stops halfway through the 0.1 s fade, so that the next one overtakes it within the
            // measured part.
            Animation.Advance(0.05f);
            Animator.CrossFade("bow", 0.1f);
            Animator.Set("Resist", 0.5f);
            Animation.Advance(0.05f);
        }));
    }
}
