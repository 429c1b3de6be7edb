using Engine;

namespace Wyrmbinder;

/// <summary>A shield whose colour says how whole it is.</summary>
public sealed class UIShieldStateButton : Component
{
    public SceneObject goodIcon = null!, yellowIcon = null!, redIcon = null!;

    protected override void WhenEnabled() => UpdateShieldUI();

    public void UpdateShieldUI()
    {
        var percent = GameManager.Instance.playerGO.Needed().Need<Character>().GetShieldPercent;
        redIcon.SetActive(percent <= 25);
        yellowIcon.SetActive(percent is > 25 and <= 75);
        goodIcon.SetActive(percent > 75);
    }
}
