/*
 * Shows a picked thing opening, and then lying open, with copies from small pools.
 * OnCollectableCollect sets an opening copy in the item's place; when that copy is done, its
 * ForceDeactivation calls OnPlaceOpenAnimatedCollectable, which lays an opened copy there and
 * starts the wait after which it shrinks away. In both pools an inactive copy is a free one.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Keeps the few models that open for all pick-ups of a world, and those that lie open afterwards. A world has two kinds.
/// </summary>
public sealed class AnimatedCollectablesManager : Manager<AnimatedCollectablesManager>
{
    public AnimatedCollectable[] typeAPoolAnimated = [], typeBPoolAnimated = [];
    public SceneObject[] typeAPoolOpened = [], typeBPoolOpened = [];

    /// <summary>
    /// The running wait of each opened copy. It must be stopped before the copy is used again, or
    /// the old wait would shrink it in its new place.
    /// </summary>
    readonly Dictionary<SceneObject, Routine> vanishing = [];
    float lastNotFoundTime = float.NegativeInfinity;

    public void OnCollectableCollect(Item item)
    {
        var pool = item.animatedType == Item.AnimatedCollectableType.typeB ? typeBPoolAnimated : typeAPoolAnimated;
        if (IsEmpty(pool, item)) return;

        // With none free, the first is cut short. This comes before SetWorldItem, so its earlier
        // item still gets its opened model.
        if (Array.Find(pool, static copy => !copy.Owner.IsActive) is not { } opening) (opening = pool[0]).ForceDeactivation();
        Show(opening.Owner, item);
        opening.SetWorldItem(item);
        opening.PlayAnimation();
    }

    public void OnPlaceOpenAnimatedCollectable(Item item)
    {
        var pool = item.animatedType == Item.AnimatedCollectableType.typeB ? typeBPoolOpened : typeAPoolOpened;
        if (IsEmpty(pool, item)) return;

        var opened = Array.Find(pool, static copy => !copy.IsActive) ?? TakeAway(pool);
        // It may have lain somewhere else until now.
        vanishing.GetValueOrDefault(opened)?.Stop();
        Show(opened, item);
        // A RespawnTime of 60 leaves it open for 18 seconds before it shrinks.
        vanishing[opened] = Start(DeActivateAfter(opened, 0.3f * item.Need<Collectable>().RespawnTime));
    }

    static bool IsEmpty(Array pool, Item item)
    {
        if (pool.Length == 0) Log.Error($"{item.Owner.Name} can't open: this world has no model of the kind {item.animatedType}.");
        return pool.Length == 0;
    }

    static void Show(SceneObject copy, Item item)
    {
        (copy.Position, copy.Rotation, copy.LocalScale) = (item.Owner.Position, item.Owner.Rotation, item.Owner.LocalScale);
        copy.SetActive(true);
    }

    // The first has lain longest, unless it was taken away a moment ago.
    SceneObject TakeAway(SceneObject[] pool)
    {
        // Taking the last does not renew the time: with a full pool, calls at 100, 105 and 111
        // seconds take the first, the last and the first again.
        if (TimeManager.time - lastNotFoundTime < 10) return pool[^1];
        lastNotFoundTime = TimeManager.time;
        return pool[0];
    }

    static IEnumerator<Wait> DeActivateAfter(SceneObject opened, float seconds)
    {
        yield return Wait.Seconds(seconds);
        while (opened.IsActive && !opened.GrowTo(Vector3.Zero, Collectable.RESPAWN_ANIMATION_SPEED)) yield return Wait.FrameEnd;
        // Reached also when something else hid the copy during the shrinking; it goes back to the
        // pool inactive and at full scale.
        opened.LocalScale = Vector3.One;
        opened.SetActive(false);
    }
}
