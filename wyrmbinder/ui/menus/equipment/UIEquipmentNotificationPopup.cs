/*
 * Fills in its texts whenever it is enabled, with the name of the hero's gear and the icon of the
 * current world, and closes on a click.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Tells the player that the hero has got the gear of a new world.</summary>
public sealed class UIEquipmentNotificationPopup : Component
{
    public UITextField popupTitle = null!, popupLevel = null!, okButtonText = null!;

    protected override void WhenEnabled()
    {
        popupTitle.Show(GetLocaleString("new_equipment"));
        okButtonText.Show(GetLocaleString("ok"));
        popupLevel.Show(UIEquipmentPopup.GetEquipmentName());
        // The children are matched by name; if none is called like GearIcon, no icon shows.
        foreach (var one in Owner.Need("AnimatedObj/Menu/Icons").Children) one.SetActive(one.Name == World.Current.GearIcon);
    }

    public void Signals_BtCloseRelease()
    {
        GameAudioManager.Instance.PlaySound("click");
        UIRoot.Instance.ClosePopup("NewEquipmentPopup");
    }
}
