/*
 * Fills the manager's table for WorldType.FRISEL from one list, where each row is a general id and
 * its tiers, and each tier pairs a reward with a target. Create only hands the list over; AddTable
 * makes an Achievement of each row and links the tiers back to it. AddStep later finds a row by
 * its general id, letter for letter, and silently drops a report whose id is not in the table. The
 * tiers made here start without progress, so LoadAchievements has to run afterwards to bring back
 * what was saved.
 */
using static Wyrmbinder.TierReward;

namespace Wyrmbinder;

/// <summary>What can be achieved in the snow world, in the order of the menu. The ids of the tiers are keys of saved games.</summary>
public static class Achievements_Frisel
{
    /// <summary>
    /// Targets are running totals, so they must rise within a row: once the reward for the 5 of
    /// CompleteQuests is taken, the second tier starts at 5 and needs 10 more to reach 15. The
    /// digits in a tier id do not set its target, as 00_3q counts to 5. Changing an id cuts that
    /// tier off from its saved progress.
    /// </summary>
    public static void Create(AchievementsManager manager) => manager.AddTable(WorldType.FRISEL,
        ("CompleteQuests", [Gold(100).For(5, "00_3q"), Gems(1).For(15, "00_10q"), Gems(1).For(35, "00_20q")]),
        ("CollectGold", [Gold(120).For(500, "01_1kgd"), Gems(1).For(3500, "01_15kgd"), Gems(2).For(15000, "01_150kgd")]),
        ("CollectGems", [Gold(200).For(10, "02_500gm")]),
        ("DrinkPots", [Gold(150).For(3, "03_3p"), Gold(250).For(10, "03_5p"), Gems(1).For(20, "03_10p")]),
        ("CollectStuff", [Gold(100).For(15, "21_clcfz1"), Gems(1).For(50, "21_clcfz2"), Gems(2).For(225, "21_clcfz3")]),
        ("TapTap", [Gems(1).For(500, "05_500tt")]),
        ("SwordMax", [Gems(1).For(1, "06_swmax")]),
        ("ScareRabbits", [Gold(100).For(10, "08_sdhfz1"), Gold(260).For(20, "08_sdhfz2"), Gems(1).For(40, "08_sdhfz3")]),
        ("FindTreasures", [Gold(150).For(7, "22_fndtr1"), Gems(1).For(17, "22_fndtr2"), Gems(3).For(30, "22_fndtr3")]),
        ("TrustyShield", [Gold(120).For(25, "09_trshld"), Gold(220).For(75, "09_irnshld"), Gems(1).For(300, "09_tbasti")]),
        ("StreetFighter", [Gold(150).For(20, "11_combmastr1"), Gold(260).For(80, "11_combmastr2"), Gems(1).For(300, "11_combmastr3")]),
        ("TheWall", [Gold(150).For(20, "10_twall")]),
        ("Evader", [Gold(120).For(25, "12_evadr1"), Gold(250).For(100, "12_shadw2"), Gems(1).For(250, "12_ghost3")]),
        ("StrongAttack", [Gold(100).For(10, "28_strAttack1"), Gems(1).For(50, "28_strAttack2"), Gems(2).For(150, "28_strAttack3")]),
        ("KillLesserMobs", [Gold(100).For(10, "14_kllmobs1"), Gold(250).For(50, "14_kllmobs2"), Gems(1).For(160, "14_kllmobs3")]),
        ("ReachLv12", [Gems(3).For(1, "13_rchlvlfz2")]),
        ("Walk", [Gold(120).For(1000, "16_wlkmls"), Gems(1).For(5000, "16_wlkmls2"), Gems(2).For(15000, "16_wlkmls3")]),
        ("RepairShield", [Gold(100).For(5, "18_rprshfz1"), Potions(1).For(12, "18_rprshfz2"), Gems(1).For(30, "18_rprshfz3")]),
        ("Revive", [Potions(1).For(1, "19_rvvcfz")]),
        ("OrvinChest", [Gems(1).For(10, "15_omcfz")]),
        ("Rest", [Potions(1).For(1, "20_rstfz")]),
        ("Blessed", [Potions(1).For(1, "25_blessed")]),
        ("SecretWall", [Gold(100).For(1, "26_secretWall")]),
        ("DiscoverFrostwindRiver", [Gold(150).For(1, "25_dscfwrvr")]),
        ("WinFastBattle", [Gems(1).For(1, "17_fstbtlfz")]),
        ("WinCleanBattle", [Gold(250).For(1, "23_cleanbtlfz")]),
        ("NoShield", [Gold(300).For(1, "24_noShield")]));
}
