using Engine;

namespace Wyrmbinder;

// What the hero can take and deal out, by his equipment, and what more of it costs.
public sealed partial class GameplaysManager
{
    /// <summary>The best equipment that each level of the hero can carry.</summary>
    static readonly int[] bestEquipment = [1, 2, 4, 6, 8, 9, 11, 12, 13, 14, 15, 16, 17];

    int HealthStartValue, HealthIncreaseEachlevel, ShieldStartValue, ShieldIncreaseEachlevel, SwordStartValue, SwordIncreaseEachlevel;

    /// <summary>
    /// Seconds until things that heal, or that can be tapped, are back; and how often, one in so many, tapping finds something.
    /// </summary>
    public int RespawnTime_Min_Healing_Items => Setting.Whole("Healing_Item_Respawn_Time_Min");
    public int RespawnTime_Max_Healing_Items => Setting.Whole("Healing_Item_Respawn_Time_Max");
    public int RespawnTime_Min_Tapping_Items => Setting.Whole("Tapping_Item_Respawn_Time_Min");
    public int RespawnTime_Max_Tapping_Items => Setting.Whole("Tapping_Item_Respawn_Time_Max");
    public int itemFindingProb => Setting.Whole("Item_Finding_Probability_Tapping");
    public int itemFindingProbMC => Setting.Whole("Item_Finding_Probability_TappingMC");

    public int MaxPlayerHealthBasedOnRank() =>
        Kept(ref HealthStartValue, "Start_Health")
            + Kept(ref HealthIncreaseEachlevel, "Health_Increase_Each_Level") * (GameData.ArmorLevel - 1)
        + (ArmorBoosterActive ? Setting.Whole("Health_Blessing") : 0)
        + AmuletOfLife.value1 + EmblemOfTheCastle.value1;

    public int MaxPlayerShieldBasedOnRank() =>
        Kept(ref ShieldStartValue, "Start_Shield_Energy")
            + Kept(ref ShieldIncreaseEachlevel, "Shield_Increase_Each_Level") * (GameData.ShieldLevel - 1)
        + (ShieldBoosterActive ? Setting.Whole("Shield_Blessing") : 0)
        + EmblemOfTheWolf.value2 + EmblemOfTheOak.value1 + EmblemOfTheCastle.value2;

    public int MaxPlayerDamageBasedOnRank() =>
        Kept(ref SwordStartValue, "Start_Sword_Damage")
            + Kept(ref SwordIncreaseEachlevel, "Sword_Increase_Each_Level") * GameData.SwordLevel
        + (SwordBoosterActive ? Setting.Whole("Sword_Blessing") : 0);

    /// <summary>What the hero's present blow does, more for one that he drew back for.</summary>
    public float PlayerDamage =>
        MaxPlayerDamageBasedOnRank() * playerChar.PowerChargeLevel switch { 0 => 2, 1 => 5.25f, 2 => 8.75f, 3 => 13.5f, _ => 1 };
    public float PlayerCriticalDamage => PlayerDamage * 1.5f;

    public int MaxReachableEquipmentLevel() => bestEquipment[^1];
    public int MaxEquipmentForLevel() =>
        GameData.PlayerLevel is >= 1 and <= 13 and var level ? bestEquipment[level - 1] : MaxReachableEquipmentLevel();

    public int CostOfStatUpgrade(int level) => (int)(Setting.Whole($"CoinsNeedSkillLevelUp{level}") * World.Current.Dearness);
    public int CostOfRepair() => Math.Max(0, MaxPlayerShieldBasedOnRank() - playerChar.ShieldEnergy) * Setting.Whole("Shield_Repair_Cost");

    /// <summary>Puts the hero and his companion where he was last, as strong as he was then.</summary>
    void InitPlayer()
    {
        var hero = playerChar;
        if (GameData.CurrentHP <= 0)
        {
            GameData.CurrentHP = (int)(MaxPlayerHealthBasedOnRank() * 0.7f);
            DataManager.SavePlayerData();
        }
        hero.SetHp(GameData.CurrentHP, MaxPlayerHealthBasedOnRank());
        hero.OnSetShieldEnergy(GameData.CurrentShieldEnergy, MaxPlayerShieldBasedOnRank());
        Log.Info($"LastGateName set to {GameData.LastGateName}");
        if (GameData.LastGateName == "" || Scenes.Find(GameData.LastGateName) is not { } gate) return;
        Log.Info("LastGateName SET! ");
        (hero.Owner.Position, hero.Owner.Rotation) = (gate.Position, gate.Rotation);
        (Ysolde.LastPos, Ysolde.LastRot) = (gate.Position, gate.Rotation);
        if (Companion is { Owner: var companion }) (companion.Position, companion.Rotation) = (gate.Position, gate.Rotation);
    }

    // Settings that arrive in the middle of a world must not change what the hero is.
    static int Kept(ref int value, string setting) => value > 0 ? value : value = Setting.Whole(setting);
}
