/*
 * Turns the hero into a fisherman: Equip replaces six of his animator's states with the clips
 * above it and puts the rod into his hand. The clips are blends between a few postures, each a
 * function of how far he sways, tugs, heaves or bounces, so one function gives both ends of a
 * movement. Equip needs a hero with a "jory" child that has an Animator and a "handR", and with a
 * WorldPlayer.
 */
using Engine;
using Wyrmbinder;
using static Content.Motion;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>Jory as a fisherman. The rod is in his left hand, so that the right is free for the catch.</summary>
public static class Angler
{
    /// <summary>
    /// Like the other loops here it ends on the pose it began with, so it comes round without a
    /// jump.
    /// </summary>
    static readonly Clip Waits = Loop([(0, Patient(0)), (1.6f, Patient(1)), (3.2f, Patient(0))]);
    static readonly Clip Holds = Loop([(0, Straining(0)), (0.3f, Straining(1)), (0.6f, Straining(0))]);
    /// <summary>
    /// The tug runs between 0.6 and 1.2 and never down to 0, so he stays bent to the side while he
    /// pulls.
    /// </summary>
    static readonly Clip PullsLeft = Loop([(0, Straining(0.6f, -1)), (0.22f, Straining(1.2f, -1)), (0.44f, Straining(0.6f, -1))]);
    static readonly Clip PullsRight = Loop([(0, Straining(0.6f, 1)), (0.22f, Straining(1.2f, 1)), (0.44f, Straining(0.6f, 1))]);
    /// <summary>
    /// Begins with Straining(0), the first pose of Holds, so the heave grows out of the struggle.
    /// It plays once and comes to rest a little lower, at 0.6 of the full swing.
    /// </summary>
    static readonly Clip Heaves = Once([(0, Straining(0)), (0.42f, Stooping), (0.68f, Heaving(1), Out), (1.6f, Heaving(0.6f))]);
    static readonly Clip Boasts = Loop([(0, Proud(0)), (0.6f, Proud(1)), (1.2f, Proud(0))]);

    /// <summary>Gives the hero the rod, and teaches him what to do with it.</summary>
    public static void Equip(SceneObject hero)
    {
        var body = hero.Child("jory")!;
        // The states are copied before they are changed, so that whoever else uses the same set
        // keeps the old clips. The local name holds the copy that the animator now has.
        var moves = body.Get<Animator>()!.States = body.Get<Animator>()!.States.Copy();
        moves["Pla_fishing_idle"] = Waits;
        moves["Pla_fishing_hurry"] = Holds;
        moves["Pla_fishing_left"] = PullsLeft;
        moves["Pla_fishing_right"] = PullsRight;
        moves["Pla_fishing_retrieve"] = Heaves;
        moves["Pla_fishing_reward"] = Boasts;

        var player = hero.Get<WorldPlayer>()!;
        (player.FishingRod, player.FishingRodPos) = (Tackle.Rod(), new("FishingRodPos", at: new(0.03f, -0.1f, 0.01f), angles: new(20, 0, 0)));
        // FishingRodPos has to be set before this line, which makes it a child of the new holder.
        // The holder follows the left hand's bone, and FishingRodPos adds the grip's offset and
        // tilt.
        body.Add(player.FishingRodParent = new("handL") { new OnBone("handL"), player.FishingRodPos });
        body.Child("handR")!.Add(new SceneObject("FishPosHolder", at: new(-0.03f, -0.1f, 0.03f)));
    }

    static Posture Patient(float sway) => new()
    {
        Shift = new(0.01f * sway, -0.015f, 0),
        Trunk = [(0, -14, 0), (2 + sway, -6, 0), (2, -4, 0)],
        Head = [(4, 12, 0), (5 - 3 * sway, 10, 3 * sway)],
        ArmL = [(-32 - 3 * sway, 26, 8), -42, 16],
        ArmR = [(-14 - 2 * sway, -38, -8), -58, 10],
        LegL = [(4, 0, -5), 6, -8],
        LegR = [(-10, 16, 5), 10, 0],
        Cloth = (8 + 8 * sway, 0, 4),
        Face = Mien.Friendly,
    };

    /// <param name="side">Where he pulls the rod to: -1 is left.</param>
    static Posture Straining(float tug, float side = 0) => new()
    {
        Shift = new(0.08f * side, -0.08f - 0.015f * tug, -0.09f),
        Trunk = [(-9, -14 + 10 * side, 0), (-5 - 4 * tug, -6 + 16 * side, -7 * side), (-3 - 3 * tug, -4 + 12 * side, -6 * side)],
        Head = [(10, 12 - 14 * side, 0), (12, 10 - 14 * side, 6 * side)],
        ArmL = [(-36, 26, 8), -42 - 6 * tug, 14],
        ArmR = [(-16, -38, -8), -58 - 6 * tug, 10],
        LegL = [(-8, 0, -10 - 5 * side), 44, -26],
        LegR = [(-26, 16, 9 - 5 * side), 16, 12],
        Cloth = (20 + 14 * tug, 0, 14 * side),
        Face = side == 0 ? Mien.Keen : Mien.Fierce,
    };

    /// <summary>
    /// Only hips, trunk and head change; arms, legs and face stay those of Straining(0), so a
    /// change there shows here too.
    /// </summary>
    static Posture Stooping => Straining(0) with
    {
        Shift = new(0, -0.1f, -0.02f),
        Trunk = [(4, -14, 0), (14, -6, 0), (10, -4, 0)],
        Head = [(-6, 12, 0), (-8, 10, 0)],
    };

    /// <summary>
    /// Takes over the low stance of Straining(0) and throws trunk and arms back by far: the left
    /// arm goes from -50 to -84 at 1, and to about -70 at the 0.6 where Heaves ends.
    /// </summary>
    static Posture Heaving(float far) => Straining(0) with
    {
        Trunk = [(-10, -14, 0), (-12 * far, -6, 0), (-8 * far, -4, 0)],
        Head = [(-2, 12, 0), (-6, 10, 0)],
        ArmL = [(-50 - 34 * far, 26, 8), -40, 24],
        ArmR = [(-34 - 34 * far, -38, -8), -56, 10],
        Face = Mien.Glad,
    };

    /// <summary>
    /// The right arm is up, at -100 to -107, because the catch is held by the FishPosHolder in that
    /// hand.
    /// </summary>
    static Posture Proud(float bounce) => new()
    {
        Shift = new(-0.02f, -0.02f * bounce, 0),
        Trunk = [(0, 0, 2), (-3, 0, 3), (-3, 0, 3 + 2 * bounce)],
        Head = [(0, 8, 0), (-3, 10, -5)],
        ArmL = [(-12, -24, -10), -84, 0],
        ArmR = [(-100 - 7 * bounce, 58, 0), -24, 20],
        LegL = [(0, -8, -7), 4 + 8 * bounce, -4 * bounce],
        LegR = [(-4, 10, 5), 6 + 8 * bounce, -4 * bounce],
        Cloth = (10 + 10 * bounce, 0, -6),
        Face = Mien.Glad,
    };
}
