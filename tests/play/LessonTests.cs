using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Tests.Pupil;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The lessons with their screens, on level snow under the name of the first world.</summary>
public class LessonTests
{
    static Character Hero => WorldGame.Instance.PlayerChar;
    static bool IsPaused => TimeManager.Instance.MasterSource!.IsPaused;
    static SceneObject Shown => Scenes.FindFirst<Tutorial>()!.Owner;
    static string Page => UIManager.Instance.ActivePageName;

    [Theory, Played]
    public void ADuelTeachesShieldEvadeBlowAndChargeAndThenGoesOnInEarnest(bool inWindow)
    {
        using var game = Begin(inWindow, teaches: true);
        var (pupil, health) = (new Pupil(game), Hero.Hp);
        Fight(game);
        game.Until(static () => Lesson != "");
        foreach (var (lesson, picture) in ((string, string)[])
        [
            ("UseShield_Tutorial", "shield"), ("Evade_Tutorial", "evade"), ("Evade_Tutorial", "full-speed"),
            ("Attack_Tutorial", "attack"), ("ChargedAttack_Tutorial", "charge"), ("TutorialComplete", "complete"),
        ])
        {
            Assert.Equal(lesson, Lesson);
            game.Wait(4.5f);
            game.CheckLooks(Shown, $"lesson-{picture}");
            pupil.Learn();
        }
        Expect.All(("", "IngamePage", false, health), (Lesson, Page, IsPaused, Hero.Hp));

        // The keys are the battle page's again, and so is the danger.
        game.Hold(Keyboard.S, () => game.Until(static () => Hero.IsBlocking, 2));
        game.Until(() => Hero.Hp < health, 15);
    }

    [Fact]
    public void AnotherDuelIsNotHeldUp()
    {
        using var game = Begin(inWindow: false, teaches: false);
        var health = Hero.Hp;
        Fight(game);
        game.Hold(Keyboard.S, () => game.Until(static () => Hero.IsBlocking, 2));
        game.Until(() => Hero.Hp < health, 15);
        Assert.Equal("", Lesson);
    }

    [Fact]
    public void WhoTalkedWithHisArmsOnHisBackFightsWithThemInHisHands()
    {
        using var game = Begin(inWindow: false, teaches: false);
        var he = WorldGame.Instance.Player!;
        he.IdleCutscene();
        Fight(game);
        game.Frames(2);
        Expect.All((true, true, false), (he.Sword.IsActive, he.Shield.IsActive, he.BackStuff.IsActive));
    }

    [Fact]
    public void APauseOverALessonLeavesItsClockAsItWas()
    {
        using var game = Begin(inWindow: false, teaches: true);
        Fight(game);
        game.Until(static () => Lesson != "");
        game.Press(Keyboard.Back);
        Assert.True(UIManager.Instance.IsPopupInStack("PausePopup"));
        game.Press(Keyboard.S);
        game.Wait(1);
        game.Press(Keyboard.Back);
        game.Until(static () => UIManager.Instance.FrontPopup == null);
        Assert.True(IsPaused);
        game.Press(Keyboard.S);
        Assert.False(IsPaused);
    }

    [Theory, Played]
    public void TheFirstPotionIsFree(bool inWindow)
    {
        using var game = Begin(inWindow, teaches: false);
        Fight(game);
        var purse = (GameData.Potions, GameData.Gems);
        Hero.SetHp(Hero.HpMax / 3, Hero.HpMax);
        game.Until(static () => Lesson == "Potion_Tutorial");
        game.Wait(2.5f);
        game.CheckLooks(Shown, "lesson-potion");
        new Pupil(game).Learn();
        // Once too many, out of haste.
        game.Press(Keyboard.E);
        Assert.True(Hero.Hp > Hero.HpMax / 3);
        Expect.All((purse, "IngamePage", false), ((GameData.Potions, GameData.Gems), Page, IsPaused));
    }

    [Theory, Played]
    public void RunningIsTaughtAfterTheTalkAndAgainAfterAnotherOneCameBetween(bool inWindow)
    {
        using var game = Begin(inWindow, teaches: false);
        var (pupil, talks) = (new Pupil(game), DialogsManager.Instance);
        talks.ShowDialog("Aside", null);
        TutorialsManager.Instance.ShowTutorialDelayed("RunButton_Tutorial", 0, 1);
        game.Wait(0.5f);
        Assert.Equal("", Lesson);
        game.Until(static () => Lesson == "RunButton_Tutorial", 2);

        talks.ShowDialog("Aside", null);
        game.Wait(0.5f);
        Assert.Equal(("", false), (Lesson, WorldGame.Instance.HUD.IsShown()));
        game.Until(static () => Lesson != "", 3);
        game.Hold(Keyboard.Up, () =>
        {
            game.Wait(0.2f);
            Assert.Equal(WorldPlayer.States.RUN, WorldGame.Instance.Player.State);
        });
        foreach (var lesson in (string[])["RunButton_Tutorial", "MoveCamera_Tutorial", "TutorialComplete"])
        {
            Assert.Equal(lesson, Lesson);
            game.Wait(4.5f);
            game.CheckLooks(Shown, $"lesson-walk-{lesson}");
            pupil.Learn();
        }
        Assert.InRange(Hero.Owner.Position.Z, 7, 12);
        Assert.True(Page == "WorldHUD" && WorldGame.Instance.Cam.InputEnabled && !IsPaused);
    }

    [Theory, Played]
    public void TheLessonsOfTheBowAreReadAndPutAway(bool inWindow)
    {
        using var game = Begin(inWindow, teaches: false, world: "Skae");
        Wyrmbinder.Ysolde.BowEnabled = true;
        foreach (var lesson in (string[])["Bow_Tutorial", "BowIcon_Tutorial", "BowExplosive_Tutorial"])
        {
            TutorialsManager.Instance.ShowTutorial(lesson);
            game.Wait(1);
            game.CheckLooks(Shown, $"lesson-{lesson}");
            if (lesson == "BowIcon_Tutorial") game.Press(Keyboard.Back);
            else new Pupil(game).Learn();
            Expect.All((true, "WorldHUD", false), (TutorialsManager.Instance.HasWatched(lesson), Page, IsPaused));
        }
        Assert.Equal(Arrow.ArrowTypes.Explosive, Wyrmbinder.Ysolde.EquippedArrowType);
    }

    [Fact]
    public void ThatTheBowCanBeRaisedIsSaidWhenTheBookIsClosed()
    {
        using var game = Begin(inWindow: false, teaches: false, world: "Skae");
        game.Tap(WorldGame.Instance.HUD.questButton!.Owner);
        game.Until(static () => UIManager.Instance.FrontPopup?.Owner.Name == "QuestMenu");
        TutorialsManager.Instance.ShowTutorialDelayed("BowIcon_Tutorial", 0, 1);
        game.Wait(1.5f);
        Assert.NotEqual("BowIcon_Tutorial", Lesson);
        game.Press(Keyboard.Enter);
        game.Until(static () => UIManager.Instance.FrontPopup == null);
        game.Until(static () => Lesson == "BowIcon_Tutorial", 3);
    }

    [Theory, Played]
    public void TheBookAndTheHerbArePointedAt(bool inWindow)
    {
        using var game = Begin(inWindow, teaches: false);
        var (teacher, hub) = (TutorialsManager.Instance, WorldGame.Instance);
        game.Tap(hub.HUD.questButton!.Owner);
        game.Until(static () => Lesson == "QuestMenu_Tutorial");
        game.Wait(1.5f);
        game.CheckLooks(Shown, "lesson-book");
        new Pupil(game).Learn();
        game.Until(() => UIManager.Instance.FrontPopup == null && hub.Cam.InputEnabled);

        var herb = Scenes.Add(Pickups.ArcticHerb(UICollectablesTutorial.Herb, new(1.5f, 0, 12)));
        teacher.ShowTutorial("Collectables_Tutorial");
        game.Wait(0.5f);
        teacher.NotifyTutorial("Collectables_Tutorial", Messages.ActivateStuff);
        game.Wait(1.5f);
        var lesson = Scenes.FindFirst<UICollectablesTutorial>()!;
        Assert.Equal((LocalizationsManager.GetLocaleString("tutorial_collectables_far"), false), (lesson.Text!.text, lesson.HelpObject!.IsActive));
        herb.Position -= new Vector3(0, 0, 9.5f);
        game.Wait(1.5f);
        Assert.Equal((LocalizationsManager.GetLocaleString("tutorial_collectables_tutorial"), true), (lesson.Text.text, lesson.HelpObject.IsActive));
        game.CheckLooks(Shown, "lesson-herb");
        game.Touch(Camera.Main!.ToScreen(herb.Position + new Vector3(0, 0.25f, 0)).AsVector2());
        game.Until(() => teacher.HasWatched("Collectables_Tutorial"), 3);
    }

    [Fact]
    public void EscapeClosesTheFirstQuestBookToo()
    {
        using var game = Begin(inWindow: false, teaches: false);
        game.Tap(WorldGame.Instance.HUD.questButton!.Owner);
        game.Until(static () => Lesson == "QuestMenu_Tutorial");
        game.Wait(1);
        game.Press(Keyboard.Back);
        game.Until(static () => UIManager.Instance.FrontPopup == null);
        Expect.All((true, ""), (TutorialsManager.Instance.HasWatched("QuestMenu_Tutorial"), Lesson));
    }

    [Theory, Played]
    public void TheFirstMinionWaitsForTheSwipe(bool inWindow)
    {
        using var game = PlayedGame.Start("ArenaAmbush", inWindow);
        game.Until(static () => GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight, 30);
        Scenes.Add(Tutorials.Create());
        TutorialsManager.TutorialsEnabled = true;
        game.Wait(2);
        Scenes.FindFirst<MinionFightDirector>()!.OnCheckHealthChange(1, 100);
        game.Until(static () => Lesson == "Swipe_Tutorial");
        game.Wait(1.2f);
        game.CheckLooks(Shown, "lesson-swipe");
        new Pupil(game).Learn();
        game.Until(static () => GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight);
    }

    [Fact]
    public void WhoQuitsInAFrozenLessonComesBackToARunningGameAndIsTaughtAgain()
    {
        using var game = Begin(inWindow: false, teaches: true);
        Fight(game);
        game.Until(static () => Lesson != "");
        var before = WorldGame.IfAny;
        GameManager.Instance.QuitGame();
        game.Until(() => WorldGame.IfAny is { } hub && hub != before);
        game.Wait(1);
        Assert.False(IsPaused);
        Fight(game);
        game.Until(static () => Lesson == "UseShield_Tutorial");
    }

    static PlayedGame Begin(bool inWindow, bool teaches, string world = "Frisel")
    {
        var game = PlayedGame.Start("Yard", inWindow);
        Scenes.Register(world, () =>
        {
            var (story, at) = (new Story(), new Vector3(0, 0, -40));
            story.Dialogs.Owner.Add(new SceneObject("Aside") { new Dialog { DialogText = "Wait.", Duration = 1 } });
            return Yard.With([], battles: [teaches ? FriselBeast.Prologue(at) : FriselBeast.ForTheSatchel(at)], story);
        });
        Scenes.Load(world);
        game.Wait(3.1f);
        Chance.Seed(1);
        TutorialsManager.TutorialsEnabled = true;
        return game;
    }

    static void Fight(PlayedGame game)
    {
        Scenes.FindFirst<BattleTrigger>()!.ActivateBattle();
        game.Until(static () => GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight || UIManager.Instance.FrontPopup != null, 30);
        while (GameplaysManager.Instance.CurrentGameplayType != GameplayTypes.Fight) game.Press(Keyboard.Enter);
    }
}
