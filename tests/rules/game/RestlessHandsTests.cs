using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>Every button, at every moment: in the fight, in its cut-scenes, after a fall and after a victory.</summary>
public class RestlessHandsTests : ArenaTest
{
    void Fumble()
    {
        if (Chance.Range(0, 5) != 0) return;
        var hero = GameManager.Instance!.playerGO!;
        switch (Chance.Range(0, 12))
        {
            case 0 or 1: hero.Send("OnSwipeRequest", (SwipeDirections)Chance.Range(0, 9)); break;
            case 2: hero.Send("OnSwordRequest"); break;
            case 3: hero.Send("OnSwordRelease"); break;
            case 4: hero.Send("OnBlockRequest"); break;
            case 5: hero.Send("OnBlockRelease"); break;
            case 6: hero.Send("OnEvadeRequest", EvadeDirections.Left); break;
            case 7: hero.Send("OnEvadeRequest", EvadeDirections.Right); break;
            case 8: hero.Send("OnEvadeRelease", EvadeDirections.Left); break;
            case 9: hero.Send("OnEvadeRelease", EvadeDirections.Right); break;
            case 10 when Chance.Range(0, 60) == 0: Rules.Owner.Send("OnPotionUsed"); break;
            case 11 when Fallen is { } question:
                if (Chance.Range(0, 2) == 0) question.Signal_OnSkipSaveMePopupRelease();
                else
                {
                    GameData.AddGems(20, countForAchievement: false);
                    question.Signal_OnContinueGameRelease();
                }
                break;
        }
        Assert.InRange(Hero.Hp, 0, Hero.HpMax);
        Assert.InRange(Hero.ShieldEnergy, 0, Hero.MaxShieldEnergy);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NobodyIsLeftFrozen(int seed)
    {
        BeginFight(seed);
        for (var round = 0; round < 20; round++)
        {
            Frames(600, Fumble);
            // Hands off: whatever was going on comes to its end, and the fight goes on.
            foreach (var release in (string[])["OnSwordRelease", "OnBlockRelease"]) Hero.Owner.Send(release);
            foreach (var side in (EvadeDirections[])[EvadeDirections.Left, EvadeDirections.Right]) Hero.Owner.Send("OnEvadeRelease", side);
            if (Rules.CurrentGameplayType != GameplayTypes.Fight || Hero.IsDead) continue;
            Until(() => Hero.IsIdle || Hero.IsDead);
            Until(() => Beast.IsAttackingReady || Hero.IsDead || Rules.CurrentGameplayType != GameplayTypes.Fight);
        }
    }
}
