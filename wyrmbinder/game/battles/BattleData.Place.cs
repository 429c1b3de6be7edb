using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Where the fight takes place: it comes to the hero, so that he never jumps to it.
public sealed partial class BattleData
{
    /// <summary>Places the fight where the hero met the beast. The spawner decides, if there is one.</summary>
    public bool relativizePositions;
    /// <summary>All places of the fight, the hero's at the origin and the beast's before him.</summary>
    public SceneObject? positionsContainer, firstPlayerPos, firstBeastPos;
    /// <summary>What one can stand on.</summary>
    public uint layerMaskForGround = Layers.Mask(Layers.Default);

    Vector3 containerPosition;
    Quaternion containerRotation = Quaternion.Identity;

    public void RelativizePositions()
    {
        if (positionsContainer is not { } container || firstPlayerPos is not { } heroPlace || HeroObject is not { } hero || !mainBeastGO.IsAlive()) return;
        var way = mainBeastGO.Position - hero.Position;
        way.Y = 0;
        if (way.LengthSquared() < 1e-6f) way = hero.Forward with { Y = 0 };
        way = Vector3.Normalize(way);
        var anchor = OnGround(hero.Position + way * 0.344f);

        var turn = Angles.Of(Angles.Look(way)).Y - Angles.Of(Angles.Look(heroPlace.Forward with { Y = 0 })).Y;
        Log.Info($"DELTA POS {anchor - heroPlace.Position}");
        container.Position += anchor - heroPlace.Position;
        container.TurnAround(anchor, Vector3.UnitY, turn);

        if (firstBeastPos != null) SetOnGround(firstBeastPos);
        GroundMinionPlaces();
    }

    /// <summary>A fighter may stand a little higher or lower than the fight, but not on a rock.</summary>
    void SetOnGround(SceneObject place)
    {
        var at = place.Position;
        place.Position = at with { Y = Math.Clamp(OnGround(at).Y, at.Y - 0.2f, at.Y + 0.2f) };
    }

    Vector3 OnGround(Vector3 place) =>
        Physics.Ray(place + new Vector3(0, 3, 0), -Vector3.UnitY, 4, layerMaskForGround) is { } hit ? place with { Y = hit.Point.Y } : place;

    void PutPositionsBack()
    {
        if (positionsContainer is not { } container) return;
        if (monsterSpawner?.MainBeastOnly == null) (container.Position, container.Rotation) = (containerPosition, containerRotation);
        else if (relativizePositions) (container.LocalPosition, container.LocalRotation) = (default, Quaternion.Identity);
    }
}
