/*
 * Passes the rows for WorldType.SKAE to the manager in one call, and the table keeps them in this
 * order. The order decides more than the look of the menu: HasSomethingToCollect walks the rows
 * from the top and has the menu open on the first with a waiting reward. Within a row only the
 * first tier whose reward was not taken is counted, so tiers must stand from the lowest target to
 * the highest.
 */
using static Wyrmbinder.TierReward;

namespace Wyrmbinder;

/// <summary>What can be achieved in the fire world, in the order of the menu. The ids of the tiers are keys of saved games.</summary>
public static class Achievements_Skae
{
    /// <summary>
    /// A row needs one tier or three, because GetCompletedAchievementsPercent gives a tier a third
    /// of its row's share and triples that for a lone tier; a row of two would stop at two thirds.
    /// With 29 rows, the first reward of CompleteQuests adds about 1.16 percent and the only one of
    /// SecretWall about 3.48. Adding or removing a row therefore changes the percentage shown for
    /// progress already made.
    /// </summary>
    public static void Create(AchievementsManager manager) => manager.AddTable(WorldType.SKAE,
        ("CompleteQuests", [Gold(100).For(10, "skae00_q1"), Gems(1).For(20, "skae00_q2"), Gems(2).For(30, "skae00_q3")]),
        ("KillLesserMobs", [Gold(150).For(12, "skae02_q1"), Gems(1).For(70, "skae02_q2"), Gems(2).For(180, "skae02_q3")]),
        ("CollectSkaePlants", [Gold(120).For(15, "skae03_clcfz1"), Gems(1).For(50, "skae03_clcfz2"), Gems(2).For(120, "skae03_clcfz3")]),
        ("FindTreasures", [Gold(150).For(8, "skae01_q1"), Gems(1).For(16, "skae01_q2"), Gems(3).For(28, "skae01_q3")]),
        ("HiddenTreasuresInLava", [Gems(1).For(3, "skae07_trs1")]),
        ("SecretWall", [Gold(150).For(1, "skae05_secretwalls")]),
        ("TapTapPotion", [Gold(180).For(1, "skae06_potionontap")]),
        ("MaxHitCombo", [Gold(150).For(1, "skae07_maxhitcombo")]),
        ("WinBattleLev4AllEquipped", [Gold(200).For(1, "skae08_winbattle_lev4_allequipped")]),
        ("WinBattleLev4NoneEquipped", [Gold(200).For(1, "skae09_winbattle_lev4_noneequipped")]),
        ("SwordShieldArmorLevel8", [Gems(1).For(1, "skae10_sword_shield_armor_lev8")]),
        ("Evader5Row", [Gold(150).For(1, "skae11_ev5row")]),
        ("DiscoveEagleViewBattlefieldTower", [Gold(150).For(1, "skae10_eagleview1")]),
        ("DiscoveEagleViewLavicFields", [Gold(120).For(1, "skae11_eagleview2")]),
        ("AncientChest", [Potions(1).For(2, "skae12_anchch")]),
        ("WinBowChallengeJars", [Gems(1).For(1, "skae13_bc_jars")]),
        ("WinBowChallengeBarrels", [Gems(1).For(1, "skae15_bc_barrels")]),
        ("WinBowChallengeBats", [Potions(1).For(1, "skae14_bc_bats")]),
        ("LongShot", [Gold(120).For(1, "skae04_longsht1"), Gems(1).For(10, "skae04_longsht2"), Gems(1).For(30, "skae04_longsht3")]),
        ("DestroyWithBow", [Gold(100).For(20, "skae02_bow1"), Gems(1).For(60, "skae02_bow2"), Gems(2).For(150, "skae02_bow3")]),
        ("DestroyRedCrystals", [Gold(150).For(20, "skae12_crystals")]),
        ("KillBats", [Gold(150).For(17, "skae01_bats1"), Potions(1).For(35, "skae01_bats2"), Gems(2).For(85, "skae01_bats3")]),
        ("KillMosquitos", [Gold(150).For(15, "skae30_mosq1"), Potions(1).For(30, "skae30_mosq2"), Gems(1).For(50, "skae30_mosq3")]),
        ("KillFlameBatsExplosiveArrow", [Gold(200).For(8, "skae01_bats_exp1")]),
        ("CollectSecretGems", [Gold(120).For(1, "skae13_secretgems")]),
        ("KillBlueMosquitos", [Gold(150).For(1, "skae03_mosq1")]),
        ("ScareBeetles", [Gold(150).For(10, "skae09_betls1"), Potions(1).For(20, "skae09_betls2"), Gems(1).For(50, "skae09_betls3")]),
        ("KillWithFire", [Gems(1).For(1, "skae06_fir1")]),
        ("HitFragileRocks", [Gold(120).For(1, "skae29_fragile1")]));
}
