using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A window on the picture of the land, north up, with the signs of all map icons. The mask of its object is its outline.
/// </summary>
public sealed class MapView : Component
{
    const float Above = -0.01f, RoomForASign = 0.17f, PointerAt = 0.2f, RoomForAPointer = 0.1f;

    readonly List<SpriteView> signs = [], pointers = [];

    /// <summary>What the picture shows, in the world's x and z.</summary>
    public Area Land;
    /// <summary>One unit wide before it is scaled.</summary>
    public SceneObject Picture = null!;
    /// <summary>
    /// Stands for whom the player steers, and points where he looks: that is where he will run. As it is, it points to the top.
    /// </summary>
    public SceneObject Arrow = null!;
    /// <summary>Points from the sign of a goal at the rim to where it really lies. As it is, it points to the top.</summary>
    public Sprite? Pointer;
    public float UnitsPerMetre = 0.03f;
    public float SignSize = 1;

    /// <summary>The place of the world that is in the middle.</summary>
    public Vector2 Middle { get; set; }

    /// <summary>Moves the middle so that nothing beyond the land is seen.</summary>
    public void KeepOnLand()
    {
        var room = Vector2.Max(default, Land.Size - Need<Mask>().Area.Size / UnitsPerMetre) / 2;
        Middle = Vector2.Clamp(Middle, Land.Centre - room, Land.Centre + room);
    }

    public void Show(SceneObject player)
    {
        Picture.LocalScale = new(Land.Size * UnitsPerMetre, 1);
        Picture.LocalPosition = new((Land.Centre - Middle) * UnitsPerMetre, 0);
        Arrow.LocalPosition = PlaceOf(player, 2 * Above);
        Arrow.LocalAngles = new(0, 0, -(Camera.Main?.Owner ?? player).Angle.Y);

        var icons = MapIcon.Shown;
        while (signs.Count < icons.Count) AddSign();
        for (var i = 0; i < signs.Count; i++)
        {
            signs[i].Enabled = pointers[i].Enabled = i < icons.Count;
            if (i >= icons.Count) continue;
            signs[i].Sprite = icons[i].Sprite;
            if (icons[i].IsGoal) KeepInSight(icons[i].Owner, signs[i].Owner, pointers[i]);
            else (signs[i].Owner.LocalPosition, pointers[i].Enabled) = (PlaceOf(icons[i].Owner, Above), false);
        }
    }

    void KeepInSight(SceneObject goal, SceneObject sign, SpriteView pointer)
    {
        var outline = Need<Mask>();
        var (place, reach) = (PlaceOf(goal, 0).AsVector2(),
            outline.Area.Size / 2 - new Vector2((RoomForASign + RoomForAPointer) * SignSize));
        var beyond = outline.IsRound ? (place / reach).Length() : MathF.Max(MathF.Abs(place.X / reach.X), MathF.Abs(place.Y / reach.Y));
        var seenAt = place / MathF.Max(1, beyond);
        sign.LocalPosition = new(seenAt, 1.5f * Above);
        pointer.Enabled = beyond > 1;
        if (beyond <= 1) return;
        var way = Vector2.Normalize(place - seenAt);
        // Half under its sign.
        pointer.Owner.LocalPosition = new(way * PointerAt, -Above / 2);
        pointer.Owner.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y)));
    }

    Vector3 PlaceOf(SceneObject thing, float depth) =>
        new((new Vector2(thing.Position.X, thing.Position.Z) - Middle) * UnitsPerMetre, depth);

    void AddSign()
    {
        signs.Add(new() { Mask = Need<Mask>() });
        pointers.Add(new() { Mask = Need<Mask>(), Sprite = Pointer });
        Owner.Add(new SceneObject("Sign", scale: new(SignSize), layer: Owner.Layer)
        {
            signs[^1], new SceneObject("Pointer", layer: Owner.Layer) { pointers[^1] },
        });
    }
}
