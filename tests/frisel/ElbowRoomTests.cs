/*
 * Forces each suitable blow of a fighter in turn, lets a hero step aside and strike back at fixed
 * moments, and measures the air between his trunk and the striking limbs. WhoStrikesBackHasRoom
 * prepares the fight and picks the blows, LeastRoomFor plays one and keeps the smallest value, and
 * Room measures a limb in the current frame. The meeting field must be set before BeginFight,
 * since Build and Room read it.
 */
using System.Numerics;
using Content;
using Content.Frisel;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Whoever steps aside and strikes back, as the game teaches it, is never inside the limb that has missed him.</summary>
public class ElbowRoomTests : ArenaTest
{
    /// <summary>Seconds after the sign.</summary>
    const float StepsAside = 0.42f, StrikesBack = 1.27f, IsOver = 2.52f;
    /// <summary>Fur and sleeves may touch.</summary>
    const float Sleeve = 0.15f, Waist = 0.25f;

    /// <summary>
    /// Places along a line, from one end to the other, at which Room compares trunk and limb.
    /// </summary>
    static readonly float[] shares = [0, 0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1];

    Meeting meeting = null!;

    public static TheoryData<string> Everybody => [.. SnowFighters.All.Select(static meeting => meeting.Name)];

    protected override IEnumerable<SceneObject> Build() => Arena.For(meeting);

    [Theory, MemberData(nameof(Everybody))]
    public void WhoStrikesBackHasRoom(string name)
    {
        meeting = SnowFighters.All.Single(meeting => meeting.Name == name);
        BeginFight();
        // Stills the attacks of minions and the random blocks and fills the stun energy, so that
        // nothing comes between the forced blows.
        Battle.Get<MinionFightDirector>()?.attackSequence = null;
        Battle.CurrentSliceData!.randomBlocks = -1;
        Beast.Owner.Send(Messages.OnResetStunEnergy, 10_000f);
        // Leaves out blows that have no Return, follow on from another or are answered with the
        // shield, because after those he doesn't step aside and strike back.
        foreach (var blow in meeting.Duel.Moves.OfType<Blow>().Where(static one => one is { Return: not null, FollowsOn: false, Answer: not Answer.Shield }).Distinct())
        {
            // What is left of the last blow would spoil the measurement, so both must be at rest.
            Until(static () => Beast.IsIdle && Hero.IsIdle, within: 20);
            Battle.Owner.Send(Messages.OnForceSliceMoveSequence, Round.Numbered([blow]));
            var room = LeastRoomFor(blow);
            Assert.True(room > -Sleeve, $"{blow} is {-room} m inside the hero.");
            Beast.SetHp(Beast.HpMax, Beast.HpMax);
        }
    }

    float LeastRoomFor(Blow blow)
    {
        var (newcomer, signAt, hasStruck, least) = (new Newcomer(StepsAside, holds: false), -1f, false, float.MaxValue);
        // All times count from the first sign, and -1 means that none has come. With a sign at 10
        // he strikes at 11.27, and measuring ends after 12.52.
        Until(() => signAt > 0 && TimeManager.time > signAt + IsOver, meanwhile: () =>
        {
            newcomer.Play();
            if (signAt < 0 && newcomer.NewSigns.Count > 0) signAt = TimeManager.time;
            if (signAt < 0) return;
            if (!hasStruck && TimeManager.time > signAt + StrikesBack)
            {
                hasStruck = true;
                Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
            }
            // The closest moment decides, over all limbs of the blow and all frames since the
            // sign.
            least = MathF.Min(least, blow.With.Min(Room));
        });
        return least;
    }

    /// <summary>Metres of air between the hero's trunk and a limb.</summary>
    float Room(Limb limb)
    {
        var (jory, body, measures) = (Hero.Owner.Child("jory")!.Get<Animator>()!, Beast.Owner.Child("body")!.Get<Animator>()!, meeting.Duel.Fighter.Measures);
        var (end, thickness) = limb.Shape ?? (measures.EndOf(limb.To), measures.Thickness);
        var (hips, head) = (jory.Bone("hips").Position, jory.Bone("head").Position);
        var (from, to) = (body.Bone(limb.From).Position, body.Bone(limb.To).PointToWorld(end));
        // Tries 11 places on the trunk against 11 on the limb and takes the nearest pair, which
        // comes close to the true distance between the two lines.
        var apart = shares.Min(high => shares.Min(far => Vector3.Distance(Vector3.Lerp(hips, head, high), Vector3.Lerp(from, to, far))));
        return apart - thickness * body.Owner.LocalScale.X - Waist;
    }
}
