using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>What the hero has borrowed for a new world.</summary>
public static class NewEquipmentPage
{
    public static SceneObject Create()
    {
        var (news, ok) = (new UIEquipmentNotificationPopup(), new UIButton());
        var popup = Popup("NewEquipmentPopup", UIRoot.LEVEL_UP_POPUP_PRIORITY, news, Column("Whole", Window("Menu", out news.popupTitle, close: null,
            Stack("Icons", Gear("summer_icon"), Gear("flames_icon")),
            Heading("Name", out news.popupLevel, 30),
            MainButton("btOk", ok, Line("Text", out news.okButtonText, 26)).AtLeast(2.2f, 0.58f).AsBack().Silent()).Centred().Gap(0.16f)));
        ok.onReleaseEvent.Add(popup, nameof(news.Signals_BtCloseRelease));
        return popup;
    }

    /// <summary>As he wears it, and as it hangs in his inventory.</summary>
    static SceneObject Gear(string name)
    {
        var gear = Picture(name, GearPictures.Armour, 2);
        gear.Add(ArtifactParts.Rays("Rays", 3.4f, Skin.Gold));
        return gear;
    }
}
