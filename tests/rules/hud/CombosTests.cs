using Engine;
using Wyrmbinder;
using static Wyrmbinder.IComboDisplay;

namespace Tests;

public class CombosTests : HudTest
{
    UICombos Combos => Fight.combosUISystem!;
    /// <summary>All texts that can be read, without their shades.</summary>
    string Read => string.Join(" ", Combos.Owner.GetAllBelow<IText>().Where(t => t.Words != "" && ((Component)t).Owner.Name != "Shade").Select(t => t.Words));

    void Show(Action what)
    {
        what();
        Frames(1);
    }

    [Fact]
    public void AFullComboStaysUntilItIsOver()
    {
        Begin();
        Assert.Equal("", Read);
        Show(() => Combos.Hit(7));
        Assert.Equal("7 hits", Read);
        Show(Combos.MaxCombo);
        Assert.Equal("Full combo!", Read);
        Show(() => Combos.Hit(2));
        Assert.Equal("Full combo!", Read);
        Show(Combos.CombosExpired);
        Assert.Equal("", Read);
        Show(() => Combos.Hit(2));
        Assert.Equal("2 hits", Read);
    }

    [Theory]
    [InlineData(ComboPrizeTypes.Gem, 1, "+1", "icon_gem")]
    [InlineData(ComboPrizeTypes.Shield, 2, "+2", "icon_shield_small")]
    [InlineData(ComboPrizeTypes.CriticalHit, -1, "Critical hit!", null)]
    [InlineData(ComboPrizeTypes.Heal, 12, "+12 HP", null)]
    [InlineData(ComboPrizeTypes.Gold, 8, "+8", "icon_coins")]
    [InlineData(ComboPrizeTypes.Potion, 1, "+1", "icon_potion")]
    [InlineData(ComboPrizeTypes.Xp, 3, "+3 XP", null)]
    public void EachPrizeIsAnnounced(ComboPrizeTypes type, int amount, string text, string? icon)
    {
        Begin();
        // What another prize has left must be gone.
        Combos.PrizeWon(type == ComboPrizeTypes.Heal ? ComboPrizeTypes.Xp : ComboPrizeTypes.Heal, 5);
        Show(() => Combos.PrizeWon(type, amount));
        Assert.Equal((text, icon), (Read, Combos.BonusIcon!.Sprite?.Name));
    }
}
