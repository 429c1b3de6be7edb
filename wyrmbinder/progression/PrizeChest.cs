using Engine;

namespace Wyrmbinder;

/// <summary>A chest that draws prizes for a price, on a page of its own.</summary>
public abstract class PrizeChest : Component
{
    /// <summary>The chest and its aura.</summary>
    public SceneObject? gfxMdl;

    /// <summary>It is shown however far away the hero is, until it closes.</summary>
    public bool DontCull { get; set; }

    public void EnableGFX() => gfxMdl?.SetActive(true);
}
