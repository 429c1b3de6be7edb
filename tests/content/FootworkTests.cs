/*
 * Lets a Duelist of average skill fight for 1200 frames and measures how far standing feet drift.
 * In each frame LookAt evaluates the animators of both fighters and adds to slid and stood, which
 * it shares with the test. The battle field must be set before BeginFight, as Build finds the
 * meeting by it.
 */
using System.Numerics;
using Content;
using Engine;

namespace Tests;

/// <summary>Feet in a fight, where lunges, blows and turns carry the whole body about.</summary>
public class FootworkTests : ArenaTest
{
    const float Touches = 0.01f;

    string battle = "";

    protected override IEnumerable<SceneObject> Build() => Arena.For(Arena.Meetings.Single(meeting => meeting.Name == battle));

    [Theory]
    [InlineData("Marauder")]
    [InlineData("RunicWolf")]
    [InlineData("Corsair")]
    [InlineData("Sentry")]
    public void WhoStrikesAndIsStruckStepsAndDoesNotSlide(string name)
    {
        battle = name;
        BeginFight();
        Animator[] both = [Hero.Owner.GetBelow<Animator>()!, Beast.Owner.GetBelow<Animator>()!];
        var (before, slid, stood) = (new Dictionary<(Animator, Leg), Vector3>(), 0f, 0f);
        var duelist = new Duelist(Hero, Beast, Skill.Average);
        Frames(20 * 60, () =>
        {
            duelist.Play();
            foreach (var animator in both) LookAt(animator);
        });
        // The time is summed over all feet. Asking for more than 30 s keeps the test from passing
        // when feet hardly touch the ground.
        Assert.True(stood > 30 && slid < 3, $"Feet stood for {stood:F0} s, and slid {slid:F1} m.");

        void LookAt(Animator animator)
        {
            animator.Evaluate();
            var (figure, skeleton) = (animator.Owner, Models.Get(animator.Owner.Get<ModelView>()!.Model!)!.Skeleton!);
            foreach (var leg in skeleton.Legs)
            {
                var tread = leg.Tread(skeleton, 0);
                var at = figure.PointToWorld(leg.PointOf(tread.Place) + new Vector3(0, tread.Height, 0));
                // A lifted foot loses its last place, or the whole step to the next foothold would
                // count as sliding.
                if (at.Y - figure.Parent!.Position.Y > Touches) before.Remove((animator, leg));
                else
                {
                    // The first touching frame has nothing to compare with and only stores its
                    // place. A foot at X = 1.00 and then 1.02 adds 0.02 m and one frame.
                    if (before.TryGetValue((animator, leg), out var last)) (slid, stood) = (slid + Vector3.Distance(at, last), stood + FrameTime);
                    before[(animator, leg)] = at;
                }
            }
        }
    }
}
