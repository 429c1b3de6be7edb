/*
 * Checks that a win and a potion are in the save as soon as they count, even if the game is killed
 * before it shows them. Each test acts in a running fight, lets one frame pass and notes the
 * values it expects. KillAndLookAgain then copies the saved bytes into the folder of a second game
 * and compares there, without ending the first one properly.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The game is ended from outside, with no time to put anything in order.</summary>
public class KilledInAFightTests : ArenaTest
{
    public KilledInAFightTests()
    {
        BeginFight();
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
    }

    /// <summary>Goes on in a world with nothing in it but what the file holds now.</summary>
    static void KillAndLookAgain(Action look)
    {
        using var next = new TestGame();
        File.WriteAllBytes(Path.Combine(next.Folder, "WyrmbinderDB.bytes"), SavedGame.ToBytes(SaveFile.Reader));
        Scenes.Register("Bare", Content.WorldManagers.Create);
        next.Begin(new HeadlessHost { Folder = next.Folder }, "Bare");
        next.Frames(3);
        look();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABeastThatIsStillFallingHasPaid(bool hasHelper)
    {
        if (hasHelper) GameData.ActivateCoinsDoubler();
        var gold = GameData.Gold;
        Rules.Owner.Send(Messages.OnBattleSuccess);
        Frames(1);
        var won = (gold + GameData.ApplyCoinsMultiplier(Rules.SuccessBattleCoins), Rules.SuccessBattleXP);
        Assert.Equal(hasHelper, won.Item1 > gold + Rules.SuccessBattleCoins);
        // The gold on show has not changed yet, although the reward is fixed; the second game must
        // already find it paid, including the doubled coins.
        Assert.True(Rules.SuccessBattleCoins > 0 && GameData.Gold == gold);
        KillAndLookAgain(() => Assert.Equal(won, (GameData.Gold, GameData.PlayerExp)));
    }

    [Fact]
    public void APotionThatIsGoneHasHealed()
    {
        Hero.SetHp(10, Hero.HpMax);
        WorldGame.Instance.BattleHUD.potions!.Get<UIPotions>()!.DrinkPotion();
        Frames(1);
        var after = (GameData.Potions, Hero.Hp);
        // The potion must heal without filling him up, so that a saved health of HpMax could not
        // pass by accident.
        Assert.InRange(Hero.Hp, 11, Hero.HpMax - 1);
        KillAndLookAgain(() => Assert.Equal(after, (GameData.Potions, GameData.CurrentHP)));
    }
}
