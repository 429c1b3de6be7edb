using SQLite;

namespace Wyrmbinder;

/// <summary>What the player has in all worlds alike. There is one row.</summary>
public sealed class GlobalData
{
    public const string TheID = "WyrmbinderGlobalData";

    [PrimaryKey] public string GlobalDataID { get; set; } = "";
    public bool UnlockedStageFrisel { get; set; }
    public bool UnlockedStageKelmar { get; set; }
    public bool FriselStarted { get; set; }
    public bool KelmarStarted { get; set; }
    public bool SkaeStarted { get; set; }
    public int Potions { get; set; }
    /// <summary>Where old saves keep the gold; -1 since it moved to an enciphered entry. So do gems.</summary>
    public int Gold { get; set; }
    public int Gems { get; set; }
    public int OrvinAttempts { get; set; }
    public int OrvinNoWins { get; set; }
    public bool HasCoinsDoubler { get; set; }
    public bool HasCoinsProtection { get; set; }
    public bool HasCartographer { get; set; }
    public bool HasCollector { get; set; }
}
