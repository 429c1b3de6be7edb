using System.Numerics;
using Engine;

namespace Wyrmbinder;

// The orbit knows nothing of the land. Here the eye is raised over what lies behind the hero, and kept out of what is too high for that.
public sealed partial class WorldCamera
{
    const float BallAroundEye = 0.3f, NearPlane = 0.61f, NearPlaneWhenBlocked = 2.1f, NearestPlane = 0.1f;
    /// <summary>His face, below what it circles.</summary>
    const float BelowHead = 0.1f;
    /// <summary>Degrees that it rises at most, and that it keeps above the ground.</summary>
    const float HighestLift = 30, Clearance = 5;

    readonly ThingsInTheWay thingsInTheWay = new();
    float lift, liftSpeed;
    /// <summary>The share of its arm that it lacks.</summary>
    float pulledIn, pullSpeed;
    /// <summary>Where it put the eye last. If it is elsewhere, somebody else has had it.</summary>
    Vector3? shownAt;

    void TakeOverEye()
    {
        if (Owner.Position == shownAt) return;
        (orbitPlace, orbitTurn) = (Owner.Position, Owner.Rotation);
        (lift, liftSpeed, pulledIn, pullSpeed, bend, bendSpeed, aim) = (0, 0, 0, 0, default, default, Quaternion.Identity);
    }

    void LetGoOfEye()
    {
        if (shownAt == null) return;
        shownAt = null;
        eye.Near = NearPlane;
        thingsInTheWay.Clear();
    }

    void PlaceEye(SceneObject target, Vector3 head)
    {
        var (arm, axis, delta) = (orbitPlace - head, Vector3.Transform(Vector3.UnitX, orbitTurn), TimeManager.deltaTime);
        var length = Math.Max(arm.Length(), 0.01f);
        var wanted = FindLift(head, arm, axis, out var isOpen);
        lift = Smoothing.Towards(lift, wanted, ref liftSpeed, wanted > lift ? 0.14f : 0.35f, delta);
        var raise = Angles.About(axis, lift);
        arm = Vector3.Transform(arm, raise);

        arm = BesideWalls(head, arm, isOpen, delta);
        length = arm.Length();

        // It sees what a turn leads it into and comes in softly. Out of what it has not foreseen it gets at once.
        // Where it is tight it slides aside, and needs less room for that.
        var (room, ahead) = (Room(head, arm), Math.Max(RoomAhead(head, arm), Roomy));
        if (room < Roomy) room = Math.Max(room, Math.Min(Room(head, arm, SmallBall), Roomy));
        var (missing, foreseen) = (1 - room / length, Math.Max(1 - ahead / length, 0));
        var isTooNear = length * (1 - pulledIn) < Tight;
        pulledIn = Smoothing.Towards(pulledIn, foreseen, ref pullSpeed, foreseen > pulledIn || isTooNear ? 0.12f : 0.4f, delta);
        if (pulledIn < missing) (pulledIn, pullSpeed) = (missing, 0);
        var distance = length * Math.Max(1 - pulledIn, 0);

        // Only what is shown shakes: in the orbit itself a shake would add up from frame to frame.
        var (noise, turn) = (cameraManager.Noise, Aim(raise * orbitTurn, arm * (-Math.Max(distance, Tight) / length) - new Vector3(0, BelowHead, 0), delta));
        Owner.Position = head + arm * (distance / length) + noise;
        Owner.Rotation = Angles.Look(Vector3.Transform(Vector3.UnitZ, turn) + noise, Vector3.Transform(Vector3.UnitY, turn));
        shownAt = Owner.Position;
        eye.Near = FindNearPlane(distance);
        thingsInTheWay.Fade(target, head, Owner.Position, isSteered: true);
    }

    void LookThroughTrees(SceneObject hero, Vector3 middle)
    {
        shownAt = Owner.Position;
        eye.Near = FindNearPlane(0);
        thingsInTheWay.Fade(hero, middle, Owner.Position, isSteered: false);
    }

    /// <summary>The fewest degrees that it has to rise to stand free.</summary>
    /// <param name="isOpen">It stands free as it is.</param>
    float FindLift(Vector3 head, Vector3 arm, Vector3 axis, out bool isOpen)
    {
        var (low, high, enough) = (0f, HighestLift, arm.Length() - 0.01f);
        var level = RoomAt(low);
        isOpen = level > enough;
        if (isOpen) return low;
        // Before a steep wall rising gains nothing, and would only show the ground.
        if (RoomAt(high) is var raised && raised <= enough) return high * Math.Clamp(raised / Math.Max(level, 0.5f) - 1.3f, 0, 1);
        for (var i = 0; i < 6; i++)
            if (RoomAt((low + high) / 2) > enough) high = (low + high) / 2;
            else low = (low + high) / 2;
        return high;

        float RoomAt(float degrees) => Room(head, Vector3.Transform(arm, Angles.About(axis, degrees - Clearance)));
    }

    /// <summary>Degrees that the view still turns by itself.</summary>
    float RestOfTurn() => Signed(m_fPosX - Angles.Heading(Vector3.Transform(Vector3.UnitZ, orbitTurn)));

    /// <summary>The least room on the rest of a turn and a little beyond.</summary>
    float RoomAhead(Vector3 head, Vector3 arm)
    {
        var (turn, least) = (RestOfTurn(), arm.Length());
        if (MathF.Abs(turn) < 1) return least;
        for (var share = 0.5f; share < 2; share += 0.5f) least = Math.Min(least, Room(head, Vector3.Transform(arm, Angles.Turn(turn * share))));
        return least;
    }

    float Room(Vector3 head, Vector3 arm, float ball = BallAroundEye)
    {
        var room = Physics.Sphere(head, ball, arm, arm.Length(), groundLayer)?.Distance ?? arm.Length();
        // Under an overhang the ball begins in the rock, and so never meets it.
        return Physics.Ray(head, arm, room + ball / 2, groundLayer) is { } hit ? Math.Max(hit.Distance - ball / 2, 0) : room;
    }

    // Where the near plane cuts the ground or a wall, one looks into them.
    float FindNearPlane(float distance)
    {
        var near = closeCam && distance > NearPlaneWhenBlocked + 1 ? NearPlaneWhenBlocked : NearPlane;
        if (IsClear(near)) return near;
        return near > NearPlane && IsClear(NearPlane) ? NearPlane : NearestPlane;

        bool IsClear(float ahead)
        {
            for (var corner = 0; corner < 4; corner++)
                if (Physics.IsBlocked(Owner.Position, eye.FromViewport(new(corner % 2, corner / 2, ahead)), groundLayer)) return false;
            return true;
        }
    }
}
