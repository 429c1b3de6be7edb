using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A window on the picture of the land, north up, with the signs of all map icons. The mask of its object is its outline.</summary>
public sealed class MapView : Component
{
    const float Above = -0.01f, RoomForASign = 0.17f;

    readonly List<SpriteView> signs = [];

    /// <summary>What the picture shows, in the world's x and z.</summary>
    public Area Land;
    /// <summary>One unit wide before it is scaled.</summary>
    public SceneObject Picture = null!;
    /// <summary>Stands for whom the player steers, and points where he looks: that is where he will run. As it is, it points to the top.</summary>
    public SceneObject Arrow = null!;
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
            signs[i].Enabled = i < icons.Count;
            if (i < icons.Count) (signs[i].Sprite, signs[i].Owner.LocalPosition) = (icons[i].Sprite, PlaceOf(icons[i]));
        }
    }

    Vector3 PlaceOf(MapIcon icon)
    {
        if (!icon.IsGoal) return PlaceOf(icon.Owner, Above);
        var outline = Need<Mask>();
        var (place, reach) = (PlaceOf(icon.Owner, 0).AsVector2(), outline.Area.Size / 2 - new Vector2(RoomForASign * SignSize));
        var beyond = outline.IsRound ? (place / reach).Length() : MathF.Max(MathF.Abs(place.X / reach.X), MathF.Abs(place.Y / reach.Y));
        return new(place / MathF.Max(1, beyond), 1.5f * Above);
    }

    Vector3 PlaceOf(SceneObject thing, float depth) => new((new Vector2(thing.Position.X, thing.Position.Z) - Middle) * UnitsPerMetre, depth);

    void AddSign()
    {
        signs.Add(new() { Mask = Need<Mask>() });
        Owner.Add(new SceneObject("Sign", scale: new(SignSize), layer: Owner.Layer) { signs[^1] });
    }
}
