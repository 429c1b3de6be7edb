using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A lasting effect around a thing, borrowed from the pool for as long as the player is near.</summary>
struct Aura
{
    const float ForEver = 1_000_000;

    SceneObject? shown;

    /// <param name="size">Of its first particles, if the thing has a say in it.</param>
    public void Show(bool isShown, SceneObject? template, SceneObject thing, Vector3 at, Vector3 angles, float? size = null)
    {
        if (!isShown) Release();
        if (!isShown || shown.IsAlive()) return;

        shown = Effects.AddCachedEffect(thing.Position, template, ForEver, cache: true);
        if (shown == null) return;

        // Particles are born when they are switched on, so all is in its place before that.
        shown.SetActive(false);
        shown.SetParent(thing, keepWorldPlace: false);
        (shown.LocalPosition, shown.LocalAngles) = (at, angles);
        if (size is { } wide) shown.GetBelow<Particles>(inactiveToo: true)?.Size = wide;
        shown.SetActive(true);
    }

    /// <summary>The pool lends out whatever is not seen, so what is hidden must be forgotten too.</summary>
    public void Release()
    {
        shown?.SetActive(false);
        shown = null;
    }
}
