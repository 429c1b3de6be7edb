/*
 * Fills the list anew whenever the popup is enabled: each item gets the record of its own Deed,
 * while the count runs over InOrder, whatever the list holds.
 */
using Engine;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>Lists the great deeds where no platform does, and marks those that are done.</summary>
public sealed class UIDeedsPopup : Component
{
    public UITextField tfCount = null!;
    public List<UIDeedItem> Items = [];

    protected override void WhenEnabled()
    {
        // Without the achievements the texts stay as they were.
        if (GameCenterAchievements.IfAny is not { } deeds) return;
        foreach (var item in Items) item.Show(deeds.GetAchievement(item.Deed)!);
        tfCount.Show($"{InOrder.Count(deeds.IsDone)} / {InOrder.Count()}");
    }

    public void OnCloseClick(UIButton button)
    {
        GameAudioManager.Instance.PlaySound("Interface/close_quest_popup", playInPause: true);
        UIManager.Instance.PopPopup();
    }
}
