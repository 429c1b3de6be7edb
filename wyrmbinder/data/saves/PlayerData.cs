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
}
