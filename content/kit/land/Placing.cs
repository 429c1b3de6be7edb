using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Puts things on their spots, as solid as they look.</summary>
public static class Placing
{
    /// <summary>A thing that one can walk through or over.</summary>
    public static SceneObject Thing(ModelName model, Spot spot, float size = 1, float above = 0) =>
        new(model.Name, spot.OnGround(above), spot.Yaw, scale: new(size)) { new ModelView(model) };

    /// <summary>One of thousands that lie about: it casts no shadow, and is not drawn from afar.</summary>
    public static SceneObject Small(ModelName model, Spot spot, float size = 1)
    {
        var thing = Thing(model, spot, size);
        var view = thing.Get<ModelView>()!;
        (view.CastsShadow, view.SeenWithin) = (false, 31 * size);
        return thing;
    }

    /// <summary>A trunk or a post: it stops whoever walks, but not the view.</summary>
    public static SceneObject Trunk(ModelName model, Spot spot, float size = 1, float radius = 0.2f)
    {
        var thing = Thing(model, spot, size);
        thing.Add(new CapsuleCollider { Radius = radius, Height = 4 + 2 * radius, Centre = new(0, 1.5f, 0) });
        return thing;
    }

    /// <summary>A round thing. The camera keeps before it, unless it is slender.</summary>
    public static SceneObject Round(ModelName model, Spot spot, float radius, float size = 1)
    {
        const float Slender = 1;
        var thing = Trunk(model, spot, size, radius);
        return radius < Slender ? Firm(thing) : Hiding(thing);
    }

    /// <summary>It stands upright in a box that is too high to step on, and that the view passes.</summary>
    /// <param name="top">Of the box. The face of somebody who sits there has to look out of it, or no talk finds it.</param>
    public static SceneObject Boxed(ModelName model, Spot spot, float length, float depth, float size = 1, float top = 4)
    {
        var thing = Thing(model, spot, size);
        thing.Add(new BoxCollider { Size = new(length, top + 1, depth), Centre = new(0, (top - 1) / 2, 0) });
        return thing;
    }

    /// <summary>A fence or a log: boxed, with both its ends on the ground.</summary>
    /// <inheritdoc cref="Boxed"/>
    public static SceneObject Barrier(ModelName model, Spot spot, float length, float depth, float size = 1, float top = 4)
    {
        var thing = Boxed(model, spot, length, depth, size, top);
        var rise = spot.Moved(length * size / 2, 0).OnGround().Y - spot.Moved(-length * size / 2, 0).OnGround().Y;
        thing.Rotation = Angles.Rotation(0, spot.Yaw, float.RadiansToDegrees(MathF.Atan2(rise, length * size)));
        return thing;
    }

    /// <summary>Barriers in a row from a spot to one side, until they reach into the rim.</summary>
    /// <param name="side">-1 is left, 1 is right.</param>
    public static IEnumerable<SceneObject> UpToTheRim(ModelName model, Spot from, float side, float length, float depth)
    {
        var room = ((Terrain)from.Floor!).RoomBeside(from, side);
        var end = room + 1;
        for (var begun = 0f; begun < end; begun += length)
        {
            // The last piece overlaps the one before it, and doesn't come out of the rock somewhere else.
            var way = MathF.Max(0, MathF.Min(begun, end - length));
            // A piece that reaches behind the rim must not climb the cliff.
            var (near, far) = (from.Moved(side * MathF.Min(way, room - 1), 0), from.Moved(side * MathF.Min(way + length, room), 0));
            var slope = new Floor((x, z) => float.Lerp(near.OnGround().Y, far.OnGround().Y,
                Vector2.Distance(new(x, z), near.Point) / length));
            yield return Barrier(model, from.Moved(side * (way + length / 2), 0).On(slope), length + 0.2f, depth);
        }
    }

    /// <summary>What has come down on a way, from rim to rim.</summary>
    /// <param name="heap">Four metres of it, along x.</param>
    /// <param name="gap">Half of what is left open in the middle.</param>
    public static IEnumerable<SceneObject> Rockfall(ModelName heap, Spot middle, float gap = 0) =>
        from side in (float[])[-1, 1]
        from piece in UpToTheRim(heap, middle.Moved(side * gap, 0), side, length: 4, depth: 2.4f)
        select Stony(Hiding(piece));

    /// <summary>Boxed, and the view can't pass it.</summary>
    public static SceneObject Wall(ModelName model, Spot spot, float length, float depth, float size = 1) =>
        Hiding(Boxed(model, spot, length, depth, size));

    /// <summary>Stone or ice, as solid as its own surface.</summary>
    public static SceneObject Solid(ModelName model, Spot spot, float size = 1, float above = 0) => Stony(Massive(model, spot, size, above));

    /// <summary>As solid as its own surface, whatever it is made of.</summary>
    public static SceneObject Massive(ModelName model, Spot spot, float size = 1, float above = 0) => Hiding(Thing(model, spot, size, above));

    /// <summary>Is weathered where it is of stone, and clear where it is of ice.</summary>
    public static SceneObject Stony(SceneObject thing)
    {
        thing.Get<ModelView>()!.SharedMaterial = Grounds.Rock;
        return thing;
    }

    /// <summary>Keeps its fine detail from afar: there is something to read on it.</summary>
    public static SceneObject LookedAt(SceneObject thing)
    {
        thing.Get<ModelView>()!.IsLookedAt = true;
        return thing;
    }

    /// <summary>Makes it a part of the ground: the camera keeps before it, steps are heard on it, and nobody gets into what one sees of it.</summary>
    public static SceneObject Hiding(SceneObject thing)
    {
        (thing.Tag, thing.Layer) = ("Rock", WorldCamera.GroundLayer);
        return Firm(thing);
    }

    /// <summary>Where it reaches beyond its post or its box, its own surface stops him.</summary>
    public static SceneObject Firm(SceneObject thing)
    {
        if (thing.Get<MeshCollider>() == null && thing.Get<ModelView>() is { Model: { } model }) thing.Add(new MeshCollider(model));
        return thing;
    }
}
