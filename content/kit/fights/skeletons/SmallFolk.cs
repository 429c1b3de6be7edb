using static Content.SmallFolkPoses;
using static Engine.Ease;

namespace Content;

/// <summary>How small folk move and strike, with a weapon in the right hand that is too heavy for them.</summary>
public static class SmallFolk
{
    public static readonly Manner Manner = new()
    {
        Stands = [(0, Ready), (0.4f, Armed(0.38f, -0.36f, 0.04f)), (0.8f, Ready), (1.2f, Armed(0.22f, -0.54f, 0.04f)), (1.6f, Ready)],
        Rests =
        [
            (0, Crouching(0, -1)), (0.5f, Crouching(1, -0.6f)), (1, Crouching(0, -0.8f)),
            (1.5f, Crouching(0.6f, 1)), (2, Crouching(0.2f, 0.8f)), (2.4f, Crouching(0, -1)),
        ],
        Walks = Walking.Steps.Under(Sneaking, seconds: 0.9f, reach: 1.4f, bent: 24, apart: 3),
        Runs = Running.Strides.Under(Scurrying, seconds: 0.4f),
        // The weapon in the air, the mouth to the sky.
        Roars =
        [
            (0, Ready), (0.2f, Armed(0.3f, -0.4f, 0.1f), Out), (0.4f, Armed(0.3f, 1.25f, -0.2f), Out), (0.5f, Armed(0.1f, 1.1f, -0.15f)),
            (0.6f, Armed(0.4f, 1.25f, -0.2f)), (0.7f, Armed(0.1f, 1.1f, -0.15f)), (0.9f, Armed(0.3f, 1.2f, -0.2f)), (1.3f, Ready),
        ],
        Recoils = [(0, Armed(0, 0, 0.9f)), (0.12f, Armed(1.6f, 1.2f, 0), Out), (0.32f, Dizzy(0.8f)), (0.7f, Ready)],
        Guard = Guard.From(Ready, Guarding, seconds: 0.12f),
        Reels = [(0, Dizzy(0, 1)), (0.32f, Dizzy(1)), (0.65f, Dizzy(0, 1)), (0.98f, Dizzy(-1)), (1.3f, Dizzy(0, 1))],
        IsStruck = static side => Dizzy(1.8f * side, 1),
        Jolt = (0.34f, 11, 9, 0.5f),
        // He turns once about himself, and falls like a tree.
        Dies =
        [
            (0, Dizzy(0)), (0.1f, Dizzy(2, 1), Out), (0.4f, Dizzy(-1.4f, 1)), (0.7f, Dizzy(0.8f, 1)),
            (1.1f, Down(0.95f, 6, 0.3f), In), (1.2f, Down(0.86f, 8, 0.32f, 0.04f), Out),
            (1.32f, Down(1, 8, 0.34f), In), (1.7f, Down(1, 8, 0.34f)),
        ],
    };

    /// <summary>High beside his head, and straight down.</summary>
    public static readonly Blow Chop = new(Answer.EvadeEither)
    {
        With = [Limb.RightArm], Lands = 0.29f,
        WindUp = [(0, Ready), (0.3f, Brandishing(0.9f), Out), (0.75f, Brandishing(1.05f))],
        Strike =
        [
            (0, Brandishing(1.05f)), (0.12f, Armed(0.2f, 1.2f, -0.1f)), (0.3f, Lunging(0.05f, 0), In),
            (0.38f, Lunging(-0.1f, -0.75f), Out), (0.6f, Lunging(-0.1f, -0.7f)),
        ],
        Return = [(0, Lunging(-0.1f, -0.7f)), (0.3f, Armed(0.1f, -0.4f, 0.7f)), (0.75f, Ready)],
    };

    /// <summary>Far out to one side, and from there across everything.</summary>
    public static readonly Blow Swing = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm],
        WindUp = [(0, Ready), (0.32f, Brandishing(0.2f, 0.9f), Out), (0.75f, Brandishing(0.2f))],
        Strike =
        [
            (0, Brandishing(0.2f)), (0.13f, Armed(1.3f, 0.2f, 0)), (0.32f, Lunging(0.3f, 0), In),
            (0.44f, Lunging(-1.7f, 0.05f), Out), (0.65f, Lunging(-1.6f, 0)),
        ],
        Return = [(0, Lunging(-1.6f, 0)), (0.35f, Armed(-0.5f, 0, 0.5f)), (0.75f, Ready)],
    };

    /// <summary>The same from the other shoulder.</summary>
    public static readonly Blow Backhand = new(Answer.EvadeRight)
    {
        With = [Limb.RightArm with { From = "handR" }],
        WindUp = [(0, Ready), (0.32f, Across(0.9f), Out), (0.75f, Across(1))],
        Strike =
        [
            (0, Across(1)), (0.13f, Armed(-1.5f, 0.2f, 0)), (0.32f, Lunging(-0.2f, 0), In),
            (0.44f, Lunging(1.8f, 0.1f), Out), (0.65f, Lunging(1.7f, 0.05f)),
        ],
        Return = [(0, Lunging(1.7f, 0.05f)), (0.35f, Armed(1, 0.1f, 0.5f)), (0.75f, Ready)],
    };

    /// <summary>A backhand out of a swing, and a swing out of a backhand.</summary>
    public static readonly Blow AndBack = Backhand with
    {
        Name = nameof(AndBack), FollowsOn = true,
        WindUp = [(0, Lunging(-1.6f, 0)), (0.25f, Across(1.05f), Out), (0.45f, Across(1))],
    };

    public static readonly Blow AndForth = Swing with
    {
        Name = nameof(AndForth), FollowsOn = true,
        WindUp = [(0, Lunging(1.7f, 0.05f)), (0.25f, Brandishing(0.2f, 0.9f), Out), (0.45f, Brandishing(0.2f))],
    };

    /// <summary>Out of his guard, and round whatever somebody else guards himself with.</summary>
    public static readonly Blow Retort = Swing with
    {
        Name = nameof(Retort), WindUp = [(0, Guarding(1)), (0.35f, Brandishing(0.2f, 0.95f), Out), (0.7f, Brandishing(0.2f))],
    };

    /// <summary>He jumps up and down with rage, and then comes with both feet and the weapon at once.</summary>
    public static readonly Blow Leap = new(Answer.Shield)
    {
        With = [Limb.RightArm, Limb.LeftArm], Lands = 0.33f, Waits = 0.2f, Opening = 0.45f, IsHeavy = true, Dents = 4,
        WindUp =
        [
            (0, Ready), (0.2f, Raging(0.1f), Out), (0.38f, Raging(-0.12f), In),
            (0.56f, Raging(0.12f), Out), (0.76f, Raging(-0.12f), In), (1, Raging(-0.15f)),
        ],
        Strike =
        [
            (0, Raging(-0.15f)), (0.18f, Leaping(0.4f, 0.45f, 1.1f), Out), (0.34f, Lunging(0, -0.5f), In),
            (0.4f, Lunging(0, -0.9f), Out), (0.6f, Lunging(0, -0.85f)),
        ],
        Return = [(0, Lunging(0, -0.85f)), (0.4f, Lunging(0.1f, -0.6f)), (0.6f, Leaping(0.35f, 0.1f, 0.1f)), (0.95f, Ready)],
    };

    // Before his belly, so that the weapon stands out on his left and leaves his face free.
    static Posture Across(float far) => Armed(-0.6f * far, -0.1f, -0.1f) with { ArmR = [(-72, -44 * far, 0), -14, 66] };

    static Posture Raging(float height) => Leaping(0, height, 0.3f) with { Arms = [(-14, 0, 78), (-16, 0, 22), 70] };

    static Posture Lunging(float x, float y) => Armed(x, y, 1.1f).Moved(ahead: 0.2f).Levelled(y);
}
