using Engine;

namespace Wyrmbinder;

// The small and the big map, in worlds that have them.
public sealed partial class UIWorldHUD
{
    /// <summary>The small map.</summary>
    public SceneObject? Minimap;
    public UIButton? MinimapButton, CloseMinimapButton;
    /// <summary>The big map with its frame, and what stands in the small one's corner meanwhile.</summary>
    public SceneObject? BigMapPanel, MapOffIcon;
    public SceneObject[] StuffToDisableWhenBigMap = [];

    bool IsMapOpen => BigMapPanel is { IsActive: true };

    public void ToggleMinimap(UIButton button) => Minimap?.SetActive(!Minimap.IsActiveSelf);

    public void ToggleBigMap(UIButton button)
    {
        var opens = !IsMapOpen;
        GameAudioManager.Instance.PlaySound(opens ? "Interface/open_quest_popup" : "Interface/click");
        ForceRunButtonReleaseIfPressed();
        ShowMap(opens);
    }

    void ShowMap(bool visible)
    {
        WorldGame.Instance.Minimap?.IsFullScreen = visible;
        BigMapPanel?.SetActive(visible);
        MapOffIcon?.SetActive(visible);
        foreach (var thing in StuffToDisableWhenBigMap) thing.SetActive(!visible);
        if (!visible && WorldGame.IsCompanionPlayed) SetAsYsoldeHUD(true);
    }

    void PrepareMap()
    {
        MinimapButton?.onPressedEvent.Add(Owner, nameof(ToggleBigMap));
        CloseMinimapButton?.onReleaseEvent.Add(Owner, nameof(ToggleBigMap));
        BigMapPanel?.SetActive(false);
        MapOffIcon?.SetActive(false);
    }
}
