/*
 * Checks that rewards owed to the player survive a killed game and are paid exactly once, in the
 * world where they arose. Owe records a debt, Pay hands over part or all of it, and Settle drops
 * it; the base class enters worlds and restarts the game.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Item;

namespace Tests;

public class DueTests : SavedWorldTest
{
    [Fact]
    public void WhatIsOwedAtAKillIsPaidTheNextTimeAndOnce()
    {
        Enter("Frisel");
        var (gems, potions) = (GameData.Gems, GameData.Potions);
        var chest = Due.Owe(gold: 40, gems: 2, potions: 1, experience: 5);
        Due.Owe(gold: 1000).Settle();
        Frames(1);
        // Only 15 of the 40 are paid before the kill, so the restart owes 25 more, and the second
        // restart nothing.
        chest.Pay(ItemID.Gold, 15);
        Frames(1);
        Assert.Equal(15, GameData.Gold);
        for (var start = 0; start < 2; start++)
        {
            KillAndStartAgain();
            Frames(3);
            Expect.All((40, gems + 2, potions + 1, 5), (GameData.Gold, GameData.Gems, GameData.Potions, GameData.PlayerExp));
        }
    }

    [Fact]
    public void AWorldThatIsLeftPaysWhenThePlayerIsBack()
    {
        Enter("Kelmar");
        var due = Due.Owe(gold: 7, experience: 5);
        Enter("Skae");
        due.Pay();
        Frames(3);
        Assert.Equal((0, 0), (GameData.Gold, GameData.PlayerExp));
        Enter("Kelmar");
        Frames(3);
        Assert.Equal((7, 5), (GameData.Gold, GameData.PlayerExp));
    }

    [Fact]
    public void TheCountersOfGemsAreSavedWithTheGems()
    {
        Enter("Frisel");
        GameData.AddGems(9, countForAchievement: true);
        GameData.RemoveGems(4, updateGemsSpentCounter: true);
        Frames(1);
        KillAndStartAgain();
        // The found counter starts at 1, so 9 more make 10.
        Assert.Equal((10, 4), (GameData.CurrentWorldGemsFounded, GameData.CurrentWorldGemsSpent));
    }
}
