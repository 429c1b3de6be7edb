using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>What the snow world's duels turn into, played with the keys that the screen names. A window leaves pictures of it.</summary>
public class EncounterPlayTests
{
    PlayedGame game = null!;
    int pictures;

    static GameplaysManager Rules => GameplaysManager.Instance!;
    static Character Hero => GameManager.Instance!.playerGO!.Get<Character>()!;
    static Character Beast => Rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!;

    [Theory, Played]
    public void AThrowerGetsHisDaggerBack(bool inWindow)
    {
        using var _ = Begin("ArenaUlgrot", inWindow);
        Wound(to: 10);
        for (var thrower = 0; thrower < 2; thrower++)
        {
            game.Until(static () => Prompts.Target != null);
            Look("dagger", 0.3f);
            PressForTargets(1);
            Look("dagger", 0.3f);
            PressForArrow("dagger");
            Look("dagger", 0.3f, 0.3f, 0.6f);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
            Assert.True(Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead);
        }
    }

    [Fact]
    public void TheFirstArrowWaitsUntilItIsUnderstood()
    {
        using var _ = Begin("ArenaUlgrot", inWindow: false);
        Wound(to: 10);
        PressForTargets(1);
        Lessons.Offer(("Swipe_Tutorial", new UISwipeTutorial()));
        game.Until(static () => Prompts.Arrow != null);
        game.Wait(3);
        Assert.Equal("Swipe_Tutorial", Pupil.Lesson);
        PressForArrow("lesson");
        game.Until(static () => Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead, within: 2);
        Assert.NotEqual("Swipe_Tutorial", Pupil.Lesson);
    }

    [Theory, Played]
    public void FriselThrowsSnowAndIce(bool inWindow)
    {
        using var _ = Begin("ArenaFrisel", inWindow);
        Wound(to: 40);
        Look("throw", 0.9f, 1.6f, 0.9f, 0.65f, 0.25f);
        game.Until(static () => Prompts.Target != null);
        Look("throw", 0.95f);
        PressForTargets(3);
        Look("throw", 0.5f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);

        Rules.CurrentBattleData!.Owner.Send("OnChangeSlice");
        Wound(to: 30);
        Look("throw", 3.9f);
        PressForArrow("throw");
        Look("throw", 0.35f, 0.4f, 1.4f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }

    [Theory, Played]
    public void MurkjawRearsAndFalls(bool inWindow)
    {
        using var _ = Begin("ArenaMurkjaw", inWindow);
        Wound(to: 5);
        Look("bubbles", 1.3f, 1.4f, 2.35f);
        PressForTargets(3 + 3);
        Look("bubbles", 0);
        PressForTargets(1);
        Look("bubbles", 0.7f);
        PressForTargets(6);
        Look("bubbles", 0.6f, 0.5f, 0.6f, 1.2f);
        game.Until(static () => Rules.completedBattle);
    }

    PlayedGame Begin(string arena, bool inWindow)
    {
        game = PlayedGame.Start(arena, inWindow);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight || UIManager.Instance!.FrontPopup != null, within: 15);
        UIManager.Instance!.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        return game;
    }

    static void Wound(int to) => Beast.Owner.Send("OnHealthDamage", Beast.Hp - Beast.HpMax * to / 100);

    void Look(string what, params float[] waits)
    {
        foreach (var seconds in waits)
        {
            game.Wait(seconds);
            game.TakePicture($"frisel/{what}-{++pictures:00}");
        }
    }

    void PressForTargets(int count)
    {
        for (var i = 0; i < count; i++)
        {
            game.Until(static () => Prompts.Target != null);
            game.Press(Keyboard.Space);
        }
    }

    void PressForArrow(string what)
    {
        game.Until(static () => Prompts.Arrow != null);
        Look(what, 0.3f);
        var way = Prompts.Arrow!.Value;
        var (across, upright) = (way.X < 0 ? Keyboard.A : Keyboard.D, way.Y < 0 ? Keyboard.Down : Keyboard.Up);
        if (way.X != 0 && way.Y != 0) game.Hold(across, () => game.Press(upright));
        else game.Press(way.X != 0 ? across : upright);
    }
}
