using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Fades away what hides the view without stopping the camera: trees between it and the hero, and the hero when it is at his neck.</summary>
sealed class ThingsInTheWay
{
    const float SecondsToFade = 0.25f, AtHisNeck = 1.1f;
    /// <summary>No tree reaches further from its trunk.</summary>
    const float Widest = 3.5f;

    readonly List<Collider> near = [];
    readonly List<ModelView> inTheWay = [], faded = [];
    List<ModelView> body = [];
    SceneObject? figure;

    public void Fade(SceneObject followed, Vector3 head, Vector3 eye)
    {
        Find(followed, head, eye);
        foreach (var view in inTheWay)
            if (!faded.Contains(view)) faded.Add(view);
        var step = TimeManager.deltaTime / SecondsToFade;
        for (var i = faded.Count - 1; i >= 0; i--)
        {
            var view = faded[i];
            var stays = inTheWay.Contains(view);
            view.Tint = view.Tint.WithAlpha(Math.Clamp(view.Tint.A + (stays ? -step : step), 0, 1));
            if (!stays && view.Tint.A == 1) faded.RemoveAt(i);
        }
    }

    /// <summary>Another camera takes over, and everything is solid again.</summary>
    public void Clear()
    {
        foreach (var view in faded) view.Tint = view.Tint.WithAlpha(1);
        faded.Clear();
    }

    void Find(SceneObject followed, Vector3 head, Vector3 eye)
    {
        if (followed != figure) (figure, body) = (followed, followed.GetAllBelow<ModelView>(inactiveToo: true));
        inTheWay.Clear();
        var distance = Vector3.Distance(head, eye);
        if (distance < AtHisNeck) inTheWay.AddRange(body);
        Physics.Near((head + eye) / 2, distance / 2 + Widest, Layers.Mask(Layers.Default), near);
        foreach (var collider in near)
            if (!collider.IsTrigger && collider.Get<ModelView>() is { } view && Hides(view, trunk: collider.Owner.PointToWorld(collider.Centre), head, eye))
                inTheWay.Add(view);
    }

    static bool Hides(ModelView view, Vector3 trunk, Vector3 head, Vector3 eye)
    {
        var (way, toTrunk) = ((eye - head) with { Y = 0 }, (trunk - head) with { Y = 0 });
        var along = Vector3.Dot(toTrunk, way) / Math.Max(way.LengthSquared(), 0.01f);
        // What he runs up to is to be seen.
        if (along < 0) return false;
        along = Math.Min(along, 1);
        var (min, max) = view.Bounds;
        // Right before the eye even what stands aside fills the picture.
        var reach = Math.Min(max.X - min.X, max.Z - min.Z) * float.Lerp(0.3f, 0.6f, along);
        return max.Y > float.Lerp(head.Y, eye.Y, along) && Vector3.Distance(toTrunk, way * along) < reach;
    }
}
