using Engine;

namespace Wyrmbinder;

// The big map, in worlds that have one.
public sealed partial class UIWorldHUD
{
    public UIButton? MinimapButton, CloseMinimapButton;
    /// <summary>The map with its frame.</summary>
    public SceneObject? BigMapPanel;
    public SceneObject[] StuffToDisableWhenBigMap = [];

    bool IsMapOpen => BigMapPanel is { IsActive: true };

    public void ToggleBigMap(UIButton button)
    {
        var opens = !IsMapOpen;
        GameAudioManager.Instance?.PlaySound(opens ? "Interface/open_quest_popup" : "Interface/click");
        ForceRunButtonReleaseIfPressed();
        ShowMap(opens);
        if (WorldGame.Instance?.Cam.OrNone() is not { } camera) return;
        if (opens) camera.InputEnabled = false;
        else camera.SetInternalInputEnabled(true);
    }

    void ShowMap(bool visible)
    {
        BigMapPanel?.SetActive(visible);
        SetHUDButtonsVisibility(!visible);
        foreach (var thing in StuffToDisableWhenBigMap) thing.SetActive(!visible);
        if (!visible) SetAsYsoldeHUD(WorldGame.IsCompanionPlayed);
    }

    void PrepareMap()
    {
        MinimapButton?.onPressedEvent.Add(Owner, nameof(ToggleBigMap));
        CloseMinimapButton?.onReleaseEvent.Add(Owner, nameof(ToggleBigMap));
    }
}
