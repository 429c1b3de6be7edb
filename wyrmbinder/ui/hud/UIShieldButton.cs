using Engine;

namespace Wyrmbinder;

/// <summary>Shows on the button that raises the shield how much the shield still takes, and when it is broken.</summary>
public sealed class UIShieldButton : Component
{
    // What a scene does not name is a child of that name.
    public SceneObject brokenShieldIco { get => field ??= Owner.Need("BrokenShieldIco"); set; }
    public SceneObject goodShieldIco { get => field ??= Owner.Need("GoodShieldIco"); set; }
    public UITextField tfShield { get => field ??= Owner.Need<UITextField>("tfShield"); set; }

    protected override void WhenEnabled() => UpdateShieldUI();

    public void UpdateShieldUI()
    {
        var energy = GameManager.Instance.playerGO.Needed().Need<Character>().ShieldEnergy;
        var holds = energy > 0;
        brokenShieldIco.SetActive(!holds);
        goodShieldIco.SetActive(holds);
        tfShield.text = Numerals.Of(energy);
        tfShield.Owner.SetActive(holds);
    }
}
