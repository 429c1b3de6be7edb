using Engine;
using static Wyrmbinder.IComboDisplay;

namespace Wyrmbinder;

/// <summary>Counts the hits of a combo in large numbers and announces what it wins.</summary>
public sealed class UICombos : Component, IComboDisplay
{
    public SceneObject? HitObj;
    public UIBitmapTextField? btfHitNum;
    public UITextField? tfHitLabel, tfMaxComboLabel;
    /// <summary>The clips "hit_num_anim" on the number and "LightHit" on the flash behind it.</summary>
    public ClipPlayer? numHitAnim, lightHitAnim;

    public SceneObject? BonusObj;
    /// <summary>The clip "combo_bonus_anim".</summary>
    public ClipPlayer? BonusAnim;
    public UIBitmapTextField? tfBonusNum;
    /// <summary>The word for a critical hit, and the units of health and experience.</summary>
    public UITextField? tfBonusLabel, tfGreenText, tfBrownText;
    public SpriteView? BonusIcon;
    /// <summary>"icon_gem", "icon_shield_small", "icon_coins" and "icon_potion".</summary>
    public List<Sprite?> icons = [];

    protected override void WhenEnabled() => ResetCombos();

    public void ResetCombos()
    {
        Write(tfBonusNum, "");
        Write(tfBonusLabel, "");
        Write(tfGreenText, "");
        Show(btfHitNum, "0");
        Show(tfHitLabel, LocalizationsManager.GetLocaleString("hit"));
        Write(tfMaxComboLabel, LocalizationsManager.GetLocaleString("max_hit"));
        tfMaxComboLabel?.Owner.SetActive(false);
        HitObj?.SetActive(false);
        BonusObj?.SetActive(false);
    }

    public void CombosExpired() => ResetCombos();

    public void Hit(int num)
    {
        HitObj?.SetActive(true);
        Write(btfHitNum, $"{num}");
        Write(tfHitLabel, LocalizationsManager.GetLocaleString("hit"));
        Replay(lightHitAnim, "LightHit");
        Replay(numHitAnim, "hit_num_anim");
    }

    public void MaxCombo()
    {
        Hit(0);
        btfHitNum?.Owner.SetActive(false);
        tfHitLabel?.Owner.SetActive(false);
        tfMaxComboLabel?.Owner.SetActive(true);
    }

    public void PrizeWon(ComboPrizeTypes t, int num)
    {
        BonusObj?.SetActive(true);
        Replay(BonusAnim, "combo_bonus_anim");
        ShowOrHide(tfBonusNum, t == ComboPrizeTypes.CriticalHit ? "" : $"+{num}");
        ShowOrHide(tfBonusLabel, t == ComboPrizeTypes.CriticalHit ? LocalizationsManager.GetLocaleString("critical_hit") : "");
        ShowOrHide(tfGreenText, t == ComboPrizeTypes.Heal ? LocalizationsManager.GetLocaleString("hp_short") : "");
        ShowOrHide(tfBrownText, t == ComboPrizeTypes.Xp ? LocalizationsManager.GetLocaleString("xp_short") : "");
        if (BonusIcon != null) BonusIcon.Sprite = t switch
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
        foreach (var icon in icons)
            if (icon?.Name == name) return icon;
        return null;
    }

    static void Replay(ClipPlayer? player, string clip)
    {
        if (player == null) return;
        player.Stop();
        player.Play(clip);
        player.Sample();
    }

    static void Write<T>(UIText<T>? field, string text) where T : UIText<T>
    {
        if (field != null) field.text = text;
    }

    static void Show<T>(UIText<T>? field, string text) where T : UIText<T>
    {
        Write(field, text);
        field?.Owner.SetActive(true);
    }

    static void ShowOrHide<T>(UIText<T>? field, string text) where T : UIText<T>
    {
        Write(field, text);
        field?.Owner.SetActive(text != "");
    }
}
