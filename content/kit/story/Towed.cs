/*
 * Drags an object after the hero from the end of one quest until it is delivered, and then shows
 * what stands there instead. WhenStarted reads the saved flag; after that EachFrame compares the
 * state with what is shown, tests whether he has arrived, and otherwise lets Follow move the thing
 * and its rope. The owner must have a child named "Thing", which Show switches on and off.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>Something too large to carry: the hero drags it along on a rope, until he comes to where it belongs.</summary>
public sealed class Towed : Component
{
    const float Rope = 1.2f, Lost = 14, Shoulder = 1.15f;
    /// <summary>It comes along beside him: behind him it would hide him.</summary>
    const float Aside = 2.3f;

    /// <summary>
    /// It is one unit long along Z, so Follow can use the distance from knot to shoulder as its Z
    /// scale.
    /// </summary>
    public static readonly Sculpt Line = new("tow-rope", cell: 0.012f, triangles: 40, s => s.Limb("root", default, Vector3.UnitZ, 0.022f, 0.022f, 0xC09A5C).Hard());

    readonly SceneObject line = new("Rope", active: false) { new ModelView(Line) };

    public required Quest Since, Until;
    public required Mark To;
    /// <summary>What is there from then on.</summary>
    public required SceneObject Delivered;
    public required float Within;
    /// <summary>From its middle to the end at which the rope is.</summary>
    public required float Reach;

    bool wasDelivered;

    /// <summary>
    /// The saved flag hangs on the owner's name: under another name, an earlier delivery is not
    /// found.
    /// </summary>
    string Deed => $"{Owner.Name}_Delivered";
    bool IsDelivered => Until.IsCompleted || wasDelivered;

    protected override void WhenStarted()
    {
        Scenes.Add(line);
        wasDelivered = DataManager.GetFlag(Deed);
        Show();
    }

    protected override void EachFrame()
    {
        var isUnderWay = Since.IsCompleted && !IsDelivered;
        // Whether the rope is active serves as the memory of what was last shown, so Show runs on
        // a change and not in each frame.
        if (isUnderWay != line.IsActiveSelf) Show();
        if (!isUnderWay || WorldGame.IfAny?.PlayerTransform is not { } hero) return;
        if (Attention.IsOn(Sight.Road) && Vector3.Distance(hero.Position, To.At) < Within)
        {
            DataManager.SetGenericData(Deed, wasDelivered = true);
            Show();
            return;
        }
        Follow(hero);
    }

    void Show()
    {
        var (isThere, isDone) = (Since.IsCompleted, IsDelivered);
        Owner.Child("Thing")!.SetActive(isThere && !isDone);
        line.SetActive(isThere && !isDone);
        Delivered.SetActive(isThere && isDone);
    }

    void Follow(SceneObject hero)
    {
        var goal = hero.Position - hero.Right * Aside;
        var way = goal - Owner.Position;
        // With a Reach of 1 the rope is taut at 2.2: from 3 away the thing moves 0.8 closer, and
        // nearer than 2.2 it rests. Beyond 14 it is set down behind the goal at once.
        if (way.Length() > Lost) Owner.Position = goal - hero.Forward * (Rope + Reach);
        else if (way.Length() > Rope + Reach) Owner.Position += Vector3.Normalize(way) * (way.Length() - Rope - Reach);
        way = (goal - Owner.Position) with { Y = 0 };
        if (way.LengthSquared() > 0.01f) way = Vector3.Normalize(way);
        // It lies on the ground with both its ends.
        var (front, back) = (OnGround(Owner.Position + way * Reach), OnGround(Owner.Position - way * Reach));
        Owner.Position = (front + back) / 2;
        // Ends that almost meet give no direction to turn to. The share is capped at 1, so a slow
        // frame can't turn it too far.
        if ((front - back).LengthSquared() > 0.01f) Owner.Rotation = Quaternion.Slerp(Owner.Rotation, Angles.Look(front - back), MathF.Min(1, 8 * Time.Delta));
        var (knot, shoulder) = (Owner.Position + Owner.Forward * Reach + new Vector3(0, 0.3f, 0), hero.Position + new Vector3(0, Shoulder, 0));
        (line.Position, line.Rotation, line.LocalScale) = (knot, Angles.Look(shoulder - knot), new(1, 1, Vector3.Distance(knot, shoulder)));
    }

    /// <summary>
    /// The ray starts 2 above and is 6 long, so it finds ground down to 4 below. Without a hit the
    /// place stays as it was.
    /// </summary>
    static Vector3 OnGround(Vector3 place) =>
        Physics.Ray(place + new Vector3(0, 2, 0), -Vector3.UnitY, 6, Layers.Mask(WorldCamera.GroundLayer))?.Point ?? place;
}
