/*
 * Checks two things that baking does to a clip for a small body: the hips run ahead of the arm,
 * and a hand is kept from sinking into the ground. Each test bakes a clip with the shared skeleton
 * and reads one moment of it into the shared pose, which the next reading overwrites. The skeleton
 * learns its soles and free limbs from the few corners given here.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>What a clip makes of somebody with a leg to stand on, and an arm that reaches almost to the ground.</summary>
public class BodyOnTheGroundTests
{
    const int Hips = 0, Leg = 1, Arm = 3, Hand = 4;

    static readonly Vector3 hand = new(0, 0.2f, 0);
    static readonly Bone[] bones = [new("hips", -1, new(0, 1, 0)), new("legL", Hips, new(0, 1, 0)), new("spine", Hips, new(0, 1.2f, 0)), new("armL", 2, new(0, 1.4f, 0)), new("handL", Arm, new(0, 0.3f, 0))];
    static readonly Vertex[] corners = [Corner(Leg, new(0, 0.9f, 0)), Corner(Leg, default), Corner(Arm, new(0, 1.3f, 0)), Corner(Hand, hand)];

    readonly Skeleton body = new(bones) { Soles = Soles.Of(bones, corners), FreeLimbs = FreeLimbs.Of(bones, corners, Soles.Of(bones, corners)) };
    readonly Pose pose = new(bones.Length);

    /// <summary>
    /// Hangs the corner on a single bone with the full weight of 255, so it follows that bone
    /// alone.
    /// </summary>
    static Vertex Corner(int bone, Vector3 at) => new() { Position = at, Bone0 = (byte)bone, Weight0 = 255 };

    [Fact]
    public void HipsLeadAndHandsFollowAndBothArrive()
    {
        var clip = new Clip("Turns", 1) { Lag = 0.1f };
        clip.Add(new Key(0) { ["hips"] = default, ["armL"] = default });
        clip.Add(new Key(1, Ease.Linear) { ["hips"] = new(0, 90, 0), ["armL"] = new(0, 90, 0) });

        Assert.Equal((0, 0), Yaws(0));
        // The turn is an even 90 degrees in one second, so the hips' 54 belong to 0.6 s and the
        // arm's 45 to 0.5 s: the lag of 0.1 s shows as a lead of the hips. At both ends the two
        // agree.
        Assert.Equal((54, 45), Yaws(0.5f));
        Assert.Equal((90, 90), Yaws(1));

        (int Hips, int Arm) Yaws(float part)
        {
            body.Bake(clip).Read(part, pose);
            return (Yaw(pose.Turns[Hips]), Yaw(pose.Turns[Arm]));
        }

        // Holds for turns about the upright axis only, where Y and W are the sine and cosine of
        // half the angle.
        static int Yaw(Quaternion turn) => (int)MathF.Round(2 * MathF.Atan2(turn.Y, turn.W) * 180 / MathF.PI);
    }

    [Theory]
    [InlineData(0, -0.05f, 0)]
    [InlineData(0.5f, -0.5f, -0.3f)]
    public void AFistStaysOnTheGroundUnlessItIsMeantToBeInIt(float under, float lowest, float highest)
    {
        // He sits down, and strikes at what is before him.
        var clip = new Clip("Sits", 1) { new Key(0) { Under = under, Shift = new(0, -0.6f, 0), ["legL"] = new(-90, 0, 0), ["armL"] = new(-10, 0, 0) } };
        // Left alone, the fist would end below the ground: the arm's head sinks to 1.4 - 0.6 =
        // 0.8, and 1.2 metres of arm at 10 degrees reach 1.18 down, to about -0.38. That stands
        // when Under is 0.5, and must be lifted to the ground when it is 0.
        body.Bake(clip).Read(0, pose);
        for (var i = 0; i < bones.Length; i++) body.Turn(i, pose.Turns[i], pose.Shift);
        Assert.InRange(body.PlaceOf(Hand, hand).Y, lowest, highest);
    }
}
