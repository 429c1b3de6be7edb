using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Moves the hand of a lesson, also while the game stands still: it taps, or it drags.</summary>
sealed class Beckons : Component
{
    /// <summary>What it taps, if not the place where it is.</summary>
    public Func<SceneObject?>? Target;
    /// <summary>It drags from the opposite point to this one.</summary>
    public Vector2 HalfWay;

    SceneObject? target;
    double since;

    protected override void WhenEnabled()
    {
        (since, target) = (Time.Real, Target?.Invoke());
        EachFrameLate();
    }

    protected override void EachFrameLate()
    {
        var seconds = (float)(Time.Real - since);
        var tap = 0.5f + 0.5f * MathF.Cos(seconds * MathF.Tau / 0.9f);
        var drag = Math.Clamp(seconds % 1.5f - 0.2f, 0, 1);
        var place = Target == null ? Vector2.Zero : OnScreen(target.OrNone());
        var way = HalfWay == default ? new Vector2(0.14f, -0.18f) * tap : -HalfWay * MathF.Cos(drag * MathF.PI);
        Owner.LocalPosition = new((place ?? default) + way, 0);
        Owner.Children[0].SetActive(place != null);
    }

    static Vector2? OnScreen(SceneObject? thing)
    {
        if (thing == null || UIManager.IfAny is not { } pages) return null;
        if (thing.Layer == Layers.Interface) return (thing.Position - pages.Owner.Position).AsVector2();
        if (Camera.Main?.ToScreen(thing.Position + new Vector3(0, 0.25f, 0)) is not { Z: > 0 } pixel) return null;
        return (pages.ScreenToWorld(pixel with { Z = 0 }) - pages.Owner.Position).AsVector2();
    }
}
