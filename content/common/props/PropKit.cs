using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What all things to tap are made of. Each is given the point of the ground that it stands on.</summary>
public static class PropKit
{
    /// <summary>What can be touched is a little brighter than what can't.</summary>
    public static readonly Colour Bright = new(1.12f, 1.12f, 1.12f);

    /// <summary>Particles fly along z: this lets them rise.</summary>
    public static readonly Vector3 Upwards = new(-90, 0, 0);

    public static Vector3 Up(float metres) => new(0, metres, 0);

    /// <summary>A point so far from the middle, in a direction, at a height.</summary>
    public static Vector3 Around(float degrees, float away, float height = 0) =>
        Vector3.Transform(new(0, height, away), Angles.Turn(degrees));

    /// <summary>Some direction, but always the same one at the same place.</summary>
    public static float AnyYaw(Vector3 at) => (at.X * 73 + at.Z * 131) % 360;

    /// <summary>Shows what can be touched: bright, and with its outline kept at any quality.</summary>
    public static ModelView Shown(ModelName model) => new(model) { Tint = Bright, IsLookedAt = true };

    /// <summary>A model that moves a little.</summary>
    public static SceneObject Body(ModelName model, Lively? motion = null, string name = "body") =>
        new(name) { Shown(model), motion ?? new() };

    /// <summary>The motion of what is too heavy to sway.</summary>
    public static Lively Heavy(float squash = 0.06f) => new() { Sway = 0, Breath = 0.008f, Squash = squash };

    /// <summary>Where a finger finds it: larger than the thing, so that nobody has to aim.</summary>
    public static SphereCollider Touchable(float radius, float above = 0) => new() { Radius = radius, Centre = Up(above), IsTrigger = true };

    /// <summary>Lets the player's taps on a thing call a handler of it.</summary>
    /// <param name="isSecret">Nothing tells from afar that there is something to tap.</param>
    public static SceneObject Tapped(this SceneObject thing, string handler, float within = Tap.COLLECT_DISTANCE, bool isSecret = false)
    {
        thing.Add(new OnTapEvent { PlayerDistance = within, Mask = Tap.Felt, Caller = thing, Function = handler, AnswersFromAfar = !isSecret });
        return thing;
    }

    /// <summary>An empty object that looks from one point at another: for the camera.</summary>
    public static SceneObject Lookout(Vector3 from, Vector3 to) => new("Camera", from) { LocalRotation = Angles.Look(to - from) };

    /// <summary>Turns a bone on the right side of a figure, and its twin on the left the other way.</summary>
    public static Key Pair(this Key key, string bone, float pitch, float yaw, float roll)
    {
        key[bone + "R"] = new(pitch, yaw, roll);
        key[bone + "L"] = new(pitch, -yaw, -roll);
        return key;
    }
}
