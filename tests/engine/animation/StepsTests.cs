/*
 * Checks the steps that baking works into a clip whose keys move the hips but draw no stepping.
 * Feet bakes a clip, poses the shared body at one moment and asks each leg where and how high its
 * foot is; the tests follow these answers through the clip. They look for feet that slide, hover,
 * tilt or end in the wrong place. The last test writes planned steps to a book and reads them into
 * a second skeleton, which must then move exactly alike.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>What a clip makes of somebody whose feet were drawn here and there, but never on the way.</summary>
public class StepsTests
{
    static readonly Bone[] bones =
    [
        new("hips", -1, new(0, 0.8f, 0)),
        new("legL", 0, new(-0.1f, 0.78f, 0)), new("shinL", 1, new(-0.1f, 0.44f, 0.02f)), new("footL", 2, new(-0.1f, 0.08f, 0)),
        new("legR", 0, new(0.1f, 0.78f, 0)), new("shinR", 4, new(0.1f, 0.44f, 0.02f)), new("footR", 5, new(0.1f, 0.08f, 0)),
    ];
    /// <summary>
    /// Gives each foot eight corners' worth of sole in two layers, at heights 0 and 0.08, from 0.05
    /// behind to 0.15 ahead of the ankle.
    /// </summary>
    static readonly Vertex[] corners =
    [
        .. from side in (int[])[3, 6] from y in (float[])[0, 0.08f] from z in (float[])[-0.05f, 0.15f]
           select new Vertex { Position = bones[side].Head with { Y = y, Z = z }, Bone0 = (byte)side, Weight0 = 255 },
    ];

    readonly Skeleton body = new(bones) { Soles = Soles.Of(bones, corners) };
    readonly Pose pose = new(bones.Length);

    [Theory]
    [InlineData(0.5f, 1, 0)]
    [InlineData(0.3f, 0.6f, 0.04f)]
    // He hangs over the ground, and goes nowhere.
    [InlineData(0, 1, 0.04f)]
    public void HeStandsOrSteps(float far, float seconds, float high)
    {
        var clip = new Clip("Goes", seconds) { OnBentKnees(0, high, 0), OnBentKnees(seconds, high, far) };
        var (before, slid, hovered) = (Feet(clip, 0), 0f, 0);
        // Holds even where the keys lift the hips by 0.04: the feet have to be brought down to the
        // ground.
        Assert.All(before, foot => Assert.InRange(foot.Height, -0.01f, 0.01f));
        for (var i = 1; i <= 60; i++)
        {
            var now = Feet(clip, i / 60f);
            for (var leg = 0; leg < 2; leg++)
                if (now[leg].Height < 0.01f && before[leg].Height < 0.01f) slid += Vector3.Distance(now[leg].Place, before[leg].Place);
            if (now.All(static foot => foot.Height > 0.01f)) hovered++;
            before = now;
        }
        Assert.InRange(slid, 0, 0.02f);
        Assert.Equal(0, hovered);
    }

    [Fact]
    public void WhoIsThrownBackAtOnceStillHasAFootOnTheGround()
    {
        // He goes back 0.3 metres in only 0.06 s, so both feet may be off the ground briefly, in
        // at most 6 of the 61 looks.
        var clip = new Clip("IsStruck", 0.3f) { OnBentKnees(0), OnBentKnees(0.06f, ahead: -0.3f), OnBentKnees(0.3f, ahead: -0.3f) };
        // One comes down as the other goes.
        Assert.InRange(Enumerable.Range(0, 61).Count(i => Feet(clip, i / 60f).All(static foot => foot.Height > 0.01f)), 0, 6);
    }

    [Fact]
    public void AFootLiesFlatWhicheverWayHeLeans()
    {
        var clip = new Clip("Leans", 1) { new Key(0) { Shift = new(0, -0.08f, 0), ["hips"] = new(0, 0, 20) } };
        // Called for the pose it leaves in the body, from which PosedTurns is read next.
        _ = Feet(clip, 0.5f);
        // A foot that rolled with the hips would show sin 20° = 0.34 here; 0.02 is little more
        // than one degree.
        Assert.All((int[])[3, 6], foot => Assert.InRange(Vector3.Transform(Vector3.UnitX, body.PosedTurns[foot]).Y, -0.02f, 0.02f));
    }

    [Fact]
    public void TheNextClipFindsHimWhereHeWasDrawn()
    {
        var clip = new Clip("Lunges", 0.4f) { OnBentKnees(0), OnBentKnees(0.4f, ahead: 0.6f) };
        var (first, last) = (Feet(clip, 0), Feet(clip, 1));
        // Both feet must have come the same 0.6 metres as the hips, so that the last pose is the
        // drawn stance again and a clip that starts from it fits on.
        Assert.All(first.Zip(last), static feet => Assert.InRange(Vector3.Distance(feet.Second.Place - feet.First.Place, new(0, 0.6f, 0)), 0, 0.02f));
    }

    [Fact]
    public void StepsThatWerePlannedBeforeAreTakenAlikeWhateverTheClipIsCalled()
    {
        static Clip Lunge(string name) => new(name, 0.4f) { OnBentKnees(0), OnBentKnees(0.4f, ahead: 0.6f) };
        using var book = new MemoryStream();
        StepBook.Write(body, [Lunge("Lunges")], new(book));
        book.Position = 0;
        var twin = new Skeleton(bones) { Soles = body.Soles };
        twin.Steps.Read(new(book));
        // Steps are found by what the clip does and not by its name; the mirrored clip moves
        // differently and finds none.
        Assert.NotNull(twin.Steps.Find(Lunge("Leaps")));
        Assert.Null(twin.Steps.Find(Lunge("Leaps").Mirrored("Left")));
        for (var part = 0f; part <= 1; part += 0.1f)
        {
            _ = Feet(Lunge("Lunges"), part);
            var other = new Pose(bones.Length);
            twin.Bake(Lunge("Leaps")).Read(part, other);
            Assert.Equal(pose.Turns, other.Turns);
        }
    }

    /// <summary>
    /// The three pitches of each leg add up to 0, so the feet stay level, and the hips come down by
    /// 0.08 to make up for the bent knees.
    /// </summary>
    static Key OnBentKnees(float at, float up = 0, float ahead = 0) => new(at)
    {
        Shift = new(0, up - 0.08f, ahead),
        ["legL"] = new(-30, 0, 0), ["shinL"] = new(60, 0, 0), ["footL"] = new(-30, 0, 0),
        ["legR"] = new(-30, 0, 0), ["shinR"] = new(60, 0, 0), ["footR"] = new(-30, 0, 0),
    };

    /// <summary>
    /// The body has to be turned before the legs are asked, as they read its present pose. The
    /// array is new at each call, so a caller can keep it for comparison, but pose and body are
    /// overwritten.
    /// </summary>
    Tread[] Feet(Clip clip, float part)
    {
        body.Bake(clip).Read(part, pose);
        body.Turn(pose.Turns, pose.Shift);
        return Array.ConvertAll(body.Legs, leg => leg.Tread(body, 0));
    }
}
