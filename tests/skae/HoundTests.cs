using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class HoundEncounterTests() : EncounterPlayTest("skae")
{
    static void Does(params Move[] moves) => Rules.CurrentBattleData!.Owner.Send(Messages.OnForceSliceMoveSequence, Round.Numbered([moves]));

    [Theory, Played]
    public void AHellHoundSpitsFireDownTheMiddle(bool inWindow)
    {
        using var _ = Begin("ArenaEmber", inWindow);
        Does(FireBlows.Spit);
        game.Until(static () => Beast.IsAttackingCharge);
        Look("fireball", 0.3f, 0.3f, 0.4f);
        game.Until(static () => Beast.IsAttackingOnly);
        Look("fireball", 0.2f, 0.1f, 0.1f, 0.1f, 0.1f);
        game.Until(static () => Hero.Hp < Hero.HpMax);

        // And past who steps aside.
        var health = Hero.Hp;
        game.Until(static () => Beast.IsAttackingCharge);
        game.Until(static () => Beast.IsAttackingOnly);
        game.Wait(0.15f);
        game.Hold(Keyboard.A, () => Look("fireball", 0.15f, 0.1f, 0.1f, 0.1f));
        game.Wait(0.5f);
        Assert.Equal(health, Hero.Hp);
    }

    [Theory, Played]
    public void YoungHoundsLeapIntoTheSword(bool inWindow)
    {
        Scenes.Register("ArenaPack", static () => Rings.Ash.With(static at => (HellHound.WithAFriend with { Band = (2, 2) }).Roaming("pack", at), gear: 6));
        using var _ = Begin("ArenaPack", inWindow);
        Look("young-hounds", 0.1f);
        game.Until(static () => Rules.CurrentBattleData!.minionLeft!.Get<Character>()!.IsAttackingOnly || Rules.CurrentBattleData!.minionRight!.Get<Character>()!.IsAttackingOnly);
        Look("young-hounds", 0.1f, 0.2f, 0.15f, 0.15f);
        var (low, high) = game.TakePictures("skae/young-hounds");
        Assert.True(low < 45_000 && high < 150_000, $"{low} and {high} triangles");
        Wound(to: 10);
        for (var hound = 0; hound < 2; hound++)
        {
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
            Look("young-hounds", 0.4f, 0.4f);
            if (Rules.CurrentBattleData!.Get<MinionFightDirector>()!.IsLeftQteMinion) PressForTargets(1);
            else PressForArrow("young-hounds");
            Look("young-hounds", 0.1f, 0.15f, 0.15f, 0.15f, 0.2f, 0.3f);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
            Assert.True(Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead);
        }
    }

    [Theory, Played]
    public void WhoOnlyWatchesIsKnockedOver(bool inWindow)
    {
        using var _ = Begin("ArenaHounds", inWindow);
        Wound(to: 10);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
        var health = Hero.Hp;
        game.Until(() => Hero.Hp < health);
        Look("missed", 0.05f, 0.15f, 0.2f, 0.2f, 0.3f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Look("missed", 0.1f, 0.2f);
        Assert.False(Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead);
    }

    [Theory, Played]
    public void TheSpecterVanishesAndBitesFromTheSide(bool inWindow)
    {
        game = PlayedGame.Start("ArenaSpecter", inWindow);
        using var _ = game;
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene);
        Look("specter", 0.5f, 0.5f, 1, 0.7f, 0.5f, 0.5f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Does(new Vanish());
        // Once from each side.
        Chance.Seed(3);
        for (var i = 0; i < 2; i++)
        {
            game.Until(static () => Beast.IsAttackingCharge);
            Look("specter", 0.5f, 0.2f);
            game.Until(static () => !Beast.rootTr!.IsActive);
            Look("specter", 0.1f, 0.5f);
            game.Until(static () => Beast.IsAttackingOnly);
            Look("specter", 0.1f, 0.15f, 0.2f);
            game.Until(static () => Beast.IsIdle);
        }
        Rules.CurrentBattleData!.Owner.Send(Messages.OnChangeSlice);
        Wound(to: 0);
        Look("specter", 0.5f, 0.5f, 0.5f, 0.6f);
        game.Until(static () => Rules.completedBattle);
    }
}
