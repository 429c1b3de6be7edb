using Engine;

namespace Wyrmbinder;

/// <summary>What the hero wears and carries.</summary>
public sealed class UIEquipmentPopup : Component
{
    public enum SubMenus { None, Equipment, Amulets, Runes, Emblems }

    static UIEquipmentPopup() => Game.Forgotten += static () => NextMenu = SubMenus.None;

    /// <summary>What it shows the next time that it opens.</summary>
    public static SubMenus NextMenu { get; set; }

    public void ShowMenu(SubMenus menu) => NextMenu = menu;
}
