using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Where the fight takes place: it comes to the hero, so that he never jumps to it.
public sealed partial class BattleData
{
    const float HighestStep = 0.5f;

    /// <summary>Places the fight where the hero met the beast. The spawner decides, if there is one.</summary>
    public bool relativizePositions;
    /// <summary>
    /// All places of the fight, the hero's at the origin and the beast's before him. Only what comes to the hero needs them.
    /// </summary>
    public SceneObject? positionsContainer, firstPlayerPos, firstBeastPos;
    /// <summary>What one can stand on.</summary>
    public uint layerMaskForGround = Layers.Mask(Layers.Default, WorldCamera.GroundLayer);

    readonly List<(SceneObject Place, Vector3 LocalPosition)> grounded = [];
    Vector3 containerPosition;
    Quaternion containerRotation = Quaternion.Identity;

    public void RelativizePositions()
    {
        var (container, heroPlace, hero) = (positionsContainer.Needed(), firstPlayerPos.Needed(), Hero);
        var way = Beast.Position - hero.Position;
        way.Y = 0;
        if (way.LengthSquared() < 1e-6f) way = hero.Forward with { Y = 0 };
        way = Vector3.Normalize(way);
        var ahead = hero.Position + way * 0.344f;
        var anchor = OnGround(ahead);
        // What hangs over him is not where he stands.
        if (anchor.Y > ahead.Y + HighestStep) anchor = ahead;

        var turn = Angles.Of(Angles.Look(way)).Y - Angles.Of(Angles.Look(heroPlace.Forward with { Y = 0 })).Y;
        Log.Info($"DELTA POS {anchor - heroPlace.Position}");
        container.Position += anchor - heroPlace.Position;
        container.TurnAround(anchor, Vector3.UnitY, turn);

        SetOnGround(firstBeastPos);
        if (MinionsCount == 0) return;
        SetOnGround(minionLeftPos);
        SetOnGround(minionRightPos);
    }

    /// <summary>A fighter may stand a little higher or lower than the fight, but not on a rock.</summary>
    void SetOnGround(SceneObject? place)
    {
        if (place == null) return;
        grounded.Add((place, place.LocalPosition));
        var at = place.Position;
        place.Position = at with { Y = Math.Clamp(OnGround(at).Y, at.Y - 0.2f, at.Y + 0.2f) };
    }

    Vector3 OnGround(Vector3 place) =>
        Physics.Ray(place + new Vector3(0, 3, 0), -Vector3.UnitY, 4, layerMaskForGround) is { } hit
            ? place with { Y = hit.Point.Y } : place;

    void RememberPositions()
    {
        if (positionsContainer is { } container) (containerPosition, containerRotation) = (container.Position, container.Rotation);
    }

    void PutPositionsBack()
    {
        foreach (var (place, position) in grounded) place.LocalPosition = position;
        grounded.Clear();
        if (positionsContainer is not { } container) return;
        if (Spawner?.MainBeastOnly == null) (container.Position, container.Rotation) = (containerPosition, containerRotation);
        else if (relativizePositions) (container.LocalPosition, container.LocalRotation) = (default, Quaternion.Identity);
    }
}
