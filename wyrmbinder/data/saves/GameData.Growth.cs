using Engine;

namespace Wyrmbinder;

// The levels of the hero and of his equipment.
public static partial class GameData
{
    const int EquipmentLevels = 51;

    static int levelCap;

    /// <summary>Ysolde learns nothing from experience, and at the highest level nobody does.</summary>
    internal static bool CanLearn => !WorldGame.IsCompanionPlayed && !HasHitLevelCap();

    public static void AddExp(int value)
    {
        if (value <= 0 || !CanLearn) return;
        PlayerExp += value;
        if (PlayerExp >= PlayerExpNext) LevelUp();
        if (IsOpen("WorldHUD") && WorldGame.IfAny?.PlayerChar is { } hero)
            EffectsManager.Instance.AddExperienceText(hero.Owner.Position, $"+{value} {LocalizationsManager.GetLocaleString("xp_short")}");
        foreach (var display in Displays) display.ShowExp();
        DataManager.SavePlayerData();
    }

    /// <summary>What is left over counts towards the next level.</summary>
    public static void LevelUp()
    {
        PlayerLevel++;
        if (PlayerLevel == 12) AchievementsManager.Instance.AddStep("ReachLv12", 1);
        PlayerExp = HasHitLevelCap() ? 0 : PlayerExp - PlayerExpNext;
        PlayerExpNext = Setting.Whole($"XPNeedToLevelUp{PlayerLevel + 1}");
        GameManager.Instance.Start(TryToLevelUp());
        RemindOfEquipment();
    }

    /// <summary>Tells of the new level as soon as the player has time for it.</summary>
    static IEnumerator<Wait> TryToLevelUp()
    {
        while (Manners.LevelUp.MustWait) yield return Wait.Frame;
        GameManager.Instance.playerGO.Needed().Send(Messages.OnLevelUp, required: true);
        // Only the popup allows pauses again, so a world without it must not forbid them.
        (UILevelUpPopup.ShowAnim, UILevelUpPopup.CanShowPausePopup) = (true, WorldGame.Instance.LevelUpPopup == null);
        GameManager.Instance.uiGO.Needed().Send(Messages.OpenPopup, "LevelUpPopup");
    }

    /// <summary>The value of a reward in experience.</summary>
    public static int CalculateExp(int value) => value;

    public static int GetLevelMax() => levelCap > 0 ? levelCap : levelCap = Setting.Whole("LevelCap");
    public static bool HasHitLevelCap() => PlayerLevel >= GetLevelMax();

    public static void UpgradeAmor()
    {
        ArmorLevel++;
        AfterUpgrade("ArmorMax");
    }

    public static void UpgradeSword()
    {
        SwordLevel++;
        AfterUpgrade("SwordMax");
    }

    public static void UpgradeShield()
    {
        ShieldLevel++;
        AfterUpgrade("ShieldMaster");
    }

    static void AfterUpgrade(string achievement)
    {
        AchievementsManager.Instance.AddStep(achievement, 1);
        DataManager.SavePlayerData();
        CheckSwordShieldArmorLevelAchievement();
    }

    public static void CheckSwordShieldArmorLevelAchievement()
    {
        if (Math.Min(ArmorLevel, Math.Min(SwordLevel, ShieldLevel)) >= 8) AchievementsManager.Instance.AddStep("SwordShieldArmorLevel8", 1);
    }

    /// <summary>How much of all equipment the hero has in a world, in percent.</summary>
    public static int GetCompletedEquipPercent(WorldType world)
    {
        if (DataManager.Database?.GetPlayerDataOfWorld(world.SceneName()) is not { } player) return 0;
        var levels = player.ArmorLevel + player.SwordLevel + player.ShieldLevel;
        return levels < 4 ? 0 : (int)MathF.Ceiling((float)levels / EquipmentLevels * 100);
    }
}
