using SQLite;

namespace Wyrmbinder;

/// <summary>How far the hero is in one world.</summary>
public sealed class PlayerData
{
    /// <summary>The name of its scene.</summary>
    [PrimaryKey] public string PlayerWorldID { get; set; } = "";
    public int PlayerLevel { get; set; } = 1;
    public int PlayerExp { get; set; }
    public int PlayerExpNext { get; set; }
    public int ArmorLevel { get; set; } = 1;
    public int SwordLevel { get; set; } = 1;
    public int ShieldLevel { get; set; } = 1;
    public int CurrentHP { get; set; }
    public int CurrentShieldEnergy { get; set; }
    public string? LastGateName { get; set; }
    public int TempCollectedTreasures { get; set; }

    /// <summary>A file can say anything. What no game can have reached becomes the nearest thing that one can.</summary>
    internal void BringIntoRange()
    {
        const int BestEquipment = 17, Most = GameData.MAX_VAL;
        (PlayerLevel, PlayerExp) = (Math.Clamp(PlayerLevel, 1, Most), Math.Clamp(PlayerExp, 0, Most));
        if (PlayerExpNext is < 1 or > Most) PlayerExpNext = Setting.Whole($"XPNeedToLevelUp{PlayerLevel + 1}");
        ArmorLevel = Math.Clamp(ArmorLevel, 1, BestEquipment);
        SwordLevel = Math.Clamp(SwordLevel, 1, BestEquipment);
        ShieldLevel = Math.Clamp(ShieldLevel, 1, BestEquipment);
        (CurrentHP, CurrentShieldEnergy) = (Math.Clamp(CurrentHP, 0, Most), Math.Clamp(CurrentShieldEnergy, 0, Most));
        TempCollectedTreasures = Math.Clamp(TempCollectedTreasures, 0, Most);
    }
}
