/*
 * Shows the hit count of a running combo and the bonus it earns, in two groups of objects that are
 * switched on and off separately. Hit and PrizeWon each switch on their group and replay its
 * clips. ResetCombos hides both groups, and runs whenever the component is enabled or the combo
 * expires. MaxCombo puts its own label in place of the number, and that lasts until the next
 * ResetCombos, for Hit writes the number but does not switch its object on again.
 */
using Engine;
using static Wyrmbinder.IComboDisplay;

namespace Wyrmbinder;

/// <summary>Counts the hits of a combo in large numbers and announces what it wins.</summary>
public sealed class UICombos : Component, IComboDisplay
{
    public SceneObject HitObj = null!;
    public UIBitmapTextField btfHitNum = null!;
    public UITextField tfHitLabel = null!, tfMaxComboLabel = null!;
    /// <summary>The clips "hit_num_anim" on the number and "LightHit" on the flash behind it.</summary>
    public ClipPlayer numHitAnim = null!, lightHitAnim = null!;

    public SceneObject BonusObj = null!;
    /// <summary>The clip "combo_bonus_anim".</summary>
    public ClipPlayer BonusAnim = null!;
    public UIBitmapTextField tfBonusNum = null!;
    /// <summary>The word for a critical hit, and the units of health and experience.</summary>
    public UITextField tfBonusLabel = null!, tfGreenText = null!;
    public UITextField tfBrownText = null!;
    public SpriteView BonusIcon = null!;
    /// <summary>"icon_gem", "icon_shield_small", "icon_coins" and "icon_potion".</summary>
    public List<Sprite?> icons = [];

    protected override void WhenEnabled() => ResetCombos();

    public void ResetCombos()
    {
        tfBonusNum.text = "";
        tfBonusLabel.text = "";
        tfGreenText.text = "";
        // "0" is not empty, so Show also switches the number's own object on again after MaxCombo
        // has switched it off; the same holds for the word beside it.
        Show(btfHitNum, "0");
        Show(tfHitLabel, LocalizationsManager.GetLocaleString("hit"));
        tfMaxComboLabel.text = LocalizationsManager.GetLocaleString("max_hit");
        tfMaxComboLabel.Owner.SetActive(false);
        HitObj.SetActive(false);
        BonusObj.SetActive(false);
    }

    public void CombosExpired() => ResetCombos();

    public void Hit(int num)
    {
        HitObj.SetActive(true);
        btfHitNum.text = Numerals.Of(num);
        tfHitLabel.text = LocalizationsManager.GetLocaleString("hit");
        lightHitAnim.Replay("LightHit");
        numHitAnim.Replay("hit_num_anim");
    }

    public void MaxCombo()
    {
        // Called for the group and its clips only: the 0 it writes is hidden by the next two
        // lines.
        Hit(0);
        btfHitNum.Owner.SetActive(false);
        tfHitLabel.Owner.SetActive(false);
        tfMaxComboLabel.Owner.SetActive(true);
    }

    public void PrizeWon(ComboPrizeTypes t, int num)
    {
        BonusObj.SetActive(true);
        BonusAnim.Replay("combo_bonus_anim");
        // A Heal of 20 reads "+20" with the unit of health and no icon, a Gem of 3 reads "+3" with
        // its icon, and a critical hit is a word alone, whatever num is.
        Show(tfBonusNum, t == ComboPrizeTypes.CriticalHit ? "" : $"+{num}");
        Show(tfBonusLabel, t == ComboPrizeTypes.CriticalHit ? LocalizationsManager.GetLocaleString("critical_hit") : "");
        Show(tfGreenText, t == ComboPrizeTypes.Heal ? LocalizationsManager.GetLocaleString("hp_short") : "");
        Show(tfBrownText, t == ComboPrizeTypes.Xp ? LocalizationsManager.GetLocaleString("xp_short") : "");
        // Kinds without an icon set null, or the icon of the bonus before would stay.
        BonusIcon.Sprite = t switch
        {
            ComboPrizeTypes.Gem => GetIconSprite("icon_gem"),
            ComboPrizeTypes.Shield => GetIconSprite("icon_shield_small"),
            ComboPrizeTypes.Gold => GetIconSprite("icon_coins"),
            ComboPrizeTypes.Potion => GetIconSprite("icon_potion"),
            _ => null,
        };
    }

    public Sprite? GetIconSprite(string name)
    {
        // Entries of the list may be null and are passed over. If no name matches, the bonus
        // appears without an icon.
        foreach (var icon in icons)
            if (icon?.Name == name) return icon;
        return null;
    }

    /// <summary>A field without a text is hidden.</summary>
    static void Show<T>(UIText<T> field, string text) where T : UIText<T>
    {
        field.text = text;
        field.Owner.SetActive(text != "");
    }
}
