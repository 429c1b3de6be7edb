using Engine;

namespace Wyrmbinder;

/// <summary>The button that changes between plain arrows and those that explode.</summary>
public sealed class ArrowsToggle : Component
{
    public Arrow.ArrowTypes ArrowType;
    /// <summary>The button, and its two faces.</summary>
    public SceneObject Container = null!, Normal = null!, Explosive = null!;

    public void Setup()
    {
        var explodes = ArrowType == Arrow.ArrowTypes.Explosive;
        Normal.SetActive(!explodes);
        Explosive.SetActive(explodes);
        WorldGame.Instance.YsoldeNPC.Needed().ExplosiveArrowTipEffect.Needed().SetActive(explodes);
        Ysolde.EquippedArrowType = ArrowType;
        Container.SetActive(Ysolde.BowExplosiveDiscovered);
    }

    /// <summary>Somebody else has chosen the arrows.</summary>
    public void Refresh()
    {
        ArrowType = Ysolde.EquippedArrowType;
        // Shown anew, it takes its key back from the lesson that has borrowed it.
        Container.SetActive(false);
        Setup();
    }

    public void ToggleClick(UIButton button)
    {
        if (!Ysolde.BowDiscovered) return;
        Toggle();
        GameAudioManager.Instance.PlaySound("click");
    }

    public void Toggle()
    {
        var explodes = ArrowType == Arrow.ArrowTypes.Normal && Ysolde.BowExplosiveDiscovered;
        ArrowType = explodes ? Arrow.ArrowTypes.Explosive : Arrow.ArrowTypes.Normal;
        Setup();
    }

    protected override void WhenEnabled()
    {
        // A challenge may have lent them.
        if (!Ysolde.BowExplosiveDiscovered) ArrowType = Arrow.ArrowTypes.Normal;
        Setup();
    }
}
