using Engine;

namespace Wyrmbinder;

/// <summary>A shield whose colour says how whole it is.</summary>
public sealed class UIShieldStateButton : Component
{
    public SceneObject goodIcon = null!, yellowIcon = null!, redIcon = null!;

    Character? playerRef;

    protected override void WhenEnabled()
    {
        playerRef = GameManager.Instance.playerGO?.Get<Character>();
        UpdateShieldUI();
    }

    public void UpdateShieldUI()
    {
        if (playerRef?.GetShieldPercent is not { } percent) return;
        redIcon.SetActive(percent <= 25);
        yellowIcon.SetActive(percent is > 25 and <= 75);
        goodIcon.SetActive(percent > 75);
    }
}
