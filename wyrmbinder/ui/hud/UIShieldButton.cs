using Engine;

namespace Wyrmbinder;

/// <summary>Shows on the button that raises the shield how much the shield still takes, and when it is broken.</summary>
public sealed class UIShieldButton : Component
{
    public SceneObject? brokenShieldIco, goodShieldIco;
    public UITextField? tfShield;

    Character? playerRef;

    protected override void WhenCreated()
    {
        brokenShieldIco ??= Owner.Child("BrokenShieldIco");
        goodShieldIco ??= Owner.Child("GoodShieldIco");
        tfShield ??= Owner.Child("tfShield")?.Get<UITextField>();
    }

    protected override void WhenEnabled()
    {
        playerRef = GameManager.Instance.playerGO?.Get<Character>();
        UpdateShieldUI();
    }

    public void UpdateShieldUI()
    {
        if (playerRef == null) return;
        var holds = playerRef.ShieldEnergy > 0;
        brokenShieldIco?.SetActive(!holds);
        goodShieldIco?.SetActive(holds);
        if (tfShield == null) return;
        tfShield.text = Numerals.Of(playerRef.ShieldEnergy);
        tfShield.Owner.SetActive(holds);
    }
}
