using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Makes the copies of all effects. Those that come with every blow are kept and used again; the others are made for one
/// time. An effect is known by its template's name.
/// </summary>
public sealed class Effects : Manager<Effects>
{
    public const int POOL_SIZE = 150;

    readonly Dictionary<string, SceneObject> templates = [];
    readonly SceneObject?[] pool = new SceneObject?[POOL_SIZE];
    SceneObject? parent;

    /// <summary>The parent of all copies, once there was one.</summary>
    public static SceneObject? EffectsPlaceholder => IfAny?.parent.OrNone();

    /// <summary>Shows an effect somewhere for some seconds.</summary>
    /// <param name="cache">The copy is kept for the next time.</param>
    public static SceneObject? AddCachedEffect(Vector3 position, SceneObject? template, float lifetime,
        bool cache, Quaternion? rotation = null)
    {
        if (template == null || IfAny is not { } effects) return null;
        effects.templates.TryAdd(template.Name, template);
        return AddCachedEffectInternal(position, template.Name, lifetime, cache, rotation);
    }

    /// <summary>The same for a template that is known by now.</summary>
    public static SceneObject? AddCachedEffectInternal(Vector3 position, string name, float lifetime,
        bool cache, Quaternion? rotation = null)
    {
        if (IfAny is not { } effects || !effects.templates.TryGetValue(name, out var template)) return null;
        var turned = rotation ?? Quaternion.Identity;
        if (cache) return effects.Reuse(position, turned, template, lifetime);
        var copy = effects.Place(template.Copy(), position, turned);
        copy.Destroy(after: lifetime > 0 ? lifetime : 1);
        return copy;
    }

    /// <summary>Shows an effect once where nobody sees it, so that it comes without a jolt later.</summary>
    public static void Precache(SceneObject? template) => AddCachedEffect(new(9999, 999, 999), template, 1, cache: false);

    /// <summary>Lets go of all kept copies that are not seen now.</summary>
    public static void ClearEffects()
    {
        if (IfAny is not { } effects) return;
        foreach (ref var copy in effects.pool.AsSpan())
        {
            if (copy is not { IsActiveSelf: false }) continue;
            copy.Destroy();
            copy = null;
        }
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        parent?.DestroyNow();
    }

    SceneObject Reuse(Vector3 position, Quaternion rotation, SceneObject template, float lifetime)
    {
        var free = -1;
        for (var i = 0; i < POOL_SIZE; i++)
        {
            if (!pool[i].IsAlive()) free = i;
            else if (pool[i] is { IsActive: false } waiting && waiting.Name == template.Name) return Show(waiting);
        }
        if (free < 0)
        {
            // Everything is in use: the first one ends as it would have, and then is gone.
            pool[free = 0]!.Destroy(after: pool[0]!.Need<DisableAfterTimeout>().Left);
        }
        var copy = template.Copy();
        copy.Add(new DisableAfterTimeout());
        return Show(pool[free] = copy);

        SceneObject Show(SceneObject copy)
        {
            copy.Need<DisableAfterTimeout>().Init(lifetime);
            copy.SetActive(false);
            Place(copy, position, rotation).SetActive(lifetime > 0);
            return copy;
        }
    }

    // Particles are born where their object comes to life, so it is in its place before that.
    SceneObject Place(SceneObject copy, Vector3 position, Quaternion rotation)
    {
        if (!parent.IsAlive()) parent = Scenes.Add(new SceneObject("Effects"));
        (copy.LocalPosition, copy.LocalRotation) = (position, rotation);
        copy.SetParent(parent, keepWorldPlace: false);
        return copy;
    }
}
