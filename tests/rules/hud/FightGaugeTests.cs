using Engine;
using Wyrmbinder;

namespace Tests;

public class FightGaugeTests : HudTest
{
    UIHealthBar Bar => Fight.playerHealthBar!;
    float Full => Bar.barBG!.width;
    /// <summary>How long the bar is and what trails behind it, in hundredths of its full length.</summary>
    (int Health, int Trail) Seen => (Share(Bar.barFill!), Share(Bar.barFake!));
    int Share(UINineSlice part) => part.Owner.IsActive ? (int)MathF.Round(100 * part.width / Full) : 0;

    [Fact]
    public void ALossTrailsBehindAndRunsOut()
    {
        Begin();
        Assert.Equal((50, 50), Seen);
        Hero.SetHp(30, 120);
        Assert.Equal((25, 50), Seen);
        Frames(30);
        Assert.Equal((25, 50), Seen);
        // Another blow, and the wait begins anew.
        Hero.SetHp(12, 120);
        Frames(30);
        Assert.Equal((10, 50), Seen);
        Frames(12);
        Assert.InRange(Seen.Trail, 11, 49);
        Frames(60);
        Assert.Equal((10, 10), Seen);
        Assert.Equal(0, Bar.barLight!.Colour.A);
    }

    [Fact]
    public void TheLightOfALossGoesOutAlsoIfTheWindowChangesMeanwhile()
    {
        Begin();
        Hero.SetHp(30, 120);
        Frames(5);
        Assert.Equal(1, Bar.barLight.Colour.A);
        Host.Size = (960, 640);
        Frames(150);
        Assert.Equal(0, Bar.barLight.Colour.A);
    }

    [Fact]
    public void HealthComesBackAtOnce()
    {
        Begin();
        Hero.SetHp(90, 120);
        Assert.Equal((75, 75), Seen);
        Assert.Equal((0, "90/120"), (Bar.barLight!.Colour.A, Bar.barText!.text));
    }

    [Theory]
    [InlineData(0, 120)]
    [InlineData(0, 0)]
    public void AnEmptyBarIsHiddenOnceTheLossHasRunOut(int health, int most)
    {
        Begin();
        Hero.SetHp(health, most);
        Assert.Equal((0, 50), Seen);
        Frames(150);
        Assert.False(Bar.barFill!.Owner.IsActive || Bar.barFake!.Owner.IsActive);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ABeastHasItsNameAndABarOfItsOwn()
    {
        Begin();
        var bar = Fight.enemyHealthBar!;
        Beast.SetHp(40, 100);
        Assert.Equal((0.4f, "Frisel"), (MathF.Round(bar.barFill!.width / bar.barBG!.width, 3), bar.barText!.text));
        Assert.Equal((50, 50), Seen);
        // Who does not say whom he means, means the beast.
        Page.Send(Messages.UpdateHealthBars, null!);
        Assert.Equal(0.4f, MathF.Round(bar.barFake!.width / bar.barBG.width, 3));
    }

    [Fact]
    public void BarsAreAsLongAsTheScreenAllows()
    {
        Begin(width: 960, height: 640);
        var narrow = Bar.barFrame!.width;
        Host.Size = (1280, 720);
        Frames(1);
        Assert.Equal(16 / 9f / 1.5f, Bar.barFrame.width / narrow, 3);
        Assert.Equal((50, 50), Seen);
    }

    [Fact]
    public void TheShieldShowsWhatItTakesUntilItBreaks()
    {
        Begin();
        Fight.SetHUDVisibility(true);
        var button = Fight.shieldButton!.Owner;
        string Signs() => string.Join(" ", new[] { "GoodShieldIco", "BrokenShieldIco", "tfShield" }.Where(name => button.Child(name)!.IsActive));
        Hero.OnSetShieldEnergy(12, 50);
        Assert.Equal(("GoodShieldIco tfShield", "12"), (Signs(), button.Child("tfShield")!.Get<UITextField>()!.text));
        Hero.OnSetShieldEnergy(0, 50);
        Assert.Equal("BrokenShieldIco", Signs());
    }

    [Theory]
    [InlineData(0, "red")]
    [InlineData(1000, "red")]
    [InlineData(1001, "yellow")]
    [InlineData(3000, "yellow")]
    [InlineData(3001, "good")]
    public void TheShieldsColourSaysHowWholeItIs(int energy, string colour)
    {
        Begin();
        Hero.OnSetShieldEnergy(energy, 4000);
        var sign = new UIShieldStateButton { goodIcon = new("good"), yellowIcon = new("yellow"), redIcon = new("red") };
        var owner = Scenes.Add(new SceneObject("Sign") { sign, sign.goodIcon, sign.yellowIcon, sign.redIcon });
        Assert.Equal(colour, Assert.Single(owner.Children, child => child.IsActive).Name);
    }

    [Theory]
    [InlineData(1, "0")]
    [InlineData(2, "2 2 1")]
    [InlineData(3, "3 3 2 1")]
    public void ADotIsLeftForEachPartOfTheBattle(int slices, string expected)
    {
        Begin(slices);
        Fight.SetHUDVisibility(true);
        List<int> dots = [Dots()];
        for (var i = 0; i < slices && slices > 1; i++)
        {
            Battle.Owner.Send(Messages.OnChangeSlice);
            Frames(1);
            dots.Add(Dots());
        }
        Assert.Equal(expected, string.Join(" ", dots));
        int Dots() => Enumerable.Range(1, 3).Count(i => Fight.slicesBar!.Owner.Child($"Dot{i}/Red")!.IsActive);
    }
}
