/*
 * Gives the manager the rows for WorldType.KELMAR in one call to AddTable, which replaces any
 * table that world already had. Some general ids, such as CompleteQuests and OrvinChest, stand in
 * another world's table too. AddStep looks only in the table of the world being played, so each
 * world keeps its own count. The tier ids begin with klm, which keeps them apart from those of the
 * other worlds in the saves.
 */
using static Wyrmbinder.TierReward;

namespace Wyrmbinder;

/// <summary>What can be achieved in the sea world, in the order of the menu. The ids of the tiers are keys of saved games.</summary>
public static class Achievements_Kelmar
{
    /// <summary>
    /// What goes past a target is not carried on: if BigDamage jumps from 900 to 1200, its first
    /// tier is done, but the second starts from 1000 and still needs 7000 to reach 8000. Reports
    /// that come while a reward waits are dropped as well. General ids must differ within the
    /// table, since adding one twice throws.
    /// </summary>
    public static void Create(AchievementsManager manager) => manager.AddTable(WorldType.KELMAR,
        ("CompleteQuests", [Gold(100).For(3, "klm00_3q1"), Gems(1).For(15, "klm00_10q2"), Gems(2).For(30, "klm00_20q3")]),
        ("TapCoconuts", [Gold(100).For(10, "klm01_coco1"), Gems(1).For(30, "klm01_coco2"), Gems(2).For(50, "klm01_coco3")]),
        ("ShieldMaster", [Gems(1).For(2, "klm14_shieldMaster1")]),
        ("KillLesserMobs", [Gold(100).For(10, "klm_kllmobs1"), Gold(250).For(35, "klm_kllmobs2"), Gems(1).For(150, "klm_kllmobs3")]),
        ("CatchFish", [Gold(150).For(10, "klm02_fsh1"), Gems(1).For(25, "klm02_fsh2"), Gems(2).For(50, "klm02_fsh3")]),
        ("HeavyFish", [Gold(200).For(1, "klm03_hfsh1")]),
        ("Fatality", [Gold(100).For(1, "klm28_ftl1"), Potions(1).For(8, "klm28_ftl2"), Gems(1).For(30, "klm28_ftl3")]),
        ("FindTreasures", [Gold(150).For(5, "klm_fndtr1"), Gems(1).For(15, "klm_fndtr2"), Gems(3).For(28, "klm_fndtr3")]),
        ("BlockOrEvade", [Gold(150).For(15, "klm_safe1"), Gems(1).For(150, "klm_safe2"), Gems(2).For(500, "klm_safe3")]),
        ("FishGorgedSalmon", [Gold(220).For(1, "klm05_gslm1")]),
        ("FishRainbowSeabass", [Gems(1).For(1, "klm06_mnry1")]),
        ("FishTerrorfish", [Gems(1).For(1, "klm07_trf1")]),
        ("FishJunk", [Gems(1).For(10, "klm08_pllw1")]),
        ("TapTapGem", [Gold(100).For(1, "klm_500ttgem1"), Gold(250).For(3, "klm_500ttgem2"), Gold(500).For(6, "klm_500ttgem3")]),
        ("FasterThanLightning", [Gems(1).For(1, "klm09_fasLig")]),
        ("GoldBag", [Gems(1).For(250, "klm10_rbnhd")]),
        ("KickingDay", [Gems(1).For(20, "klm27_kickingday")]),
        ("DiscoverRNX", [Gems(1).For(1, "klm11_rnx")]),
        ("NoEvades", [Gold(300).For(1, "klm12_solid")]),
        ("PerfectBlocksRow", [Gold(150).For(1, "klm15_perfectRow")]),
        ("BigDamage", [Gold(120).For(1000, "klm13_bigDamage1"), Gems(1).For(8000, "klm13_bigDamage2"),
            Gems(2).For(35000, "klm13_bigDamage3")]),
        ("DiscoverSnapjawSight", [Gems(1).For(1, "klm17_snpjw")]),
        ("OrvinChest", [Gems(1).For(10, "klm18_orvch")]),
        ("ArmorMax", [Gems(1).For(6, "klm19_shmax")]),
        ("Island", [Gems(1).For(1, "klm20_isld")]),
        ("ReachLv12", [Gems(3).For(1, "klm21_rchlvl")]));
}
