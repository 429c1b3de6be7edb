/*
 * Builds the lessons as scene objects and hands them to one TutorialsManager. A builder here makes
 * the lesson component, wraps it in a page or an overlay, and then passes its banner, card, button
 * or hand to Showing. The wrapping has to come first, because Showing adds the parts to the
 * lesson's Owner. Text fields and hints reach the component through out arguments while the parts
 * are built, and the buttons call the lesson's methods by name.
 */
using Engine;
using Wyrmbinder;
using static Content.Boxes;
using static Content.LessonParts;

namespace Content;

/// <summary>All lessons, with their manager. Those of a duel are shown only in one that has a <see cref="FightLesson"/>.</summary>
public static class Tutorials
{
    public static SceneObject Create() => new("Tutorials")
    {
        new TutorialsManager
        {
            // Lessons follow one another by name: Run passes "MoveCamera_Tutorial", the very name
            // that LookAround gives its page. Rename one and the other must follow.
            m_Tutorials =
            [
                FightTutorials.Shield(then: "Evade_Tutorial"),
                FightTutorials.Evade(then: "Attack_Tutorial"),
                FightTutorials.Attack(then: "ChargedAttack_Tutorial"),
                FightTutorials.Charge(then: "TutorialComplete"),
                FightTutorials.Potion(),
                FightTutorials.Swipe(),
                Run(then: "MoveCamera_Tutorial"),
                LookAround(then: "TutorialComplete"),
                QuestBook(),
                Herb(),
                Bow(),
                BowIcon(),
                ExplosiveArrows(),
                Complete(),
            ],
        },
    };

    static Tutorial Run(string then)
    {
        var lesson = new UIRunButtonTutorial { WorldID = "Frisel", NextTutorial = then, LockCamera = true, Heading = null };
        var page = Page("RunButton_Tutorial", lesson);
        // With a release method given, Calling also hooks it to a release outside the button, so a
        // finger that slides off still ends the run.
        var button = Calling(page, nameof(lesson.TutorialRun), nameof(lesson.TutorialRunRelease));
        var run = Taught("RunButton", button, MenuIcons.Boot, 1.4f, Controls.Run, out lesson.HelpObject);
        // A second key for the same button; Taught has already added Controls.Run and draws only
        // that one.
        run.Add(new UIButtonKey { Key = Controls.AlsoRun });
        return lesson.Showing(Banner(Words(out lesson.Text)), Corner(-1, run.At(1.25f, 1.05f)));
    }

    static Tutorial LookAround(string then)
    {
        var lesson = new UIMoveCameraTutorial { WorldID = "Frisel", NextTutorial = then, HelpObject = Dragging(new(1.6f, 0)) };
        // The returned page is not needed, but the call is: it gives the lesson the Owner that
        // Showing adds to.
        Page("MoveCamera_Tutorial", lesson);
        return lesson.Showing(Banner(Words(out lesson.Text), Picture("Mouse", MenuIcons.Mouse, 0.4f).Wide(0.7f)), lesson.HelpObject);
    }

    static Tutorial QuestBook()
    {
        // The method itself is passed, not its result, so the hand can look for the book's button
        // later, when there is a world.
        var lesson = new UIQuestMenuTutorial { LockCamera = true, HelpObject = Pointing(ButtonOfBook).At(0.85f, -0.08f) };
        Overlay("QuestMenu_Tutorial", lesson, overPopups: true);
        // One low line, which leaves the book its room.
        var words = Label("Text", "tutorial_quest_menu", 22, Skin.Ink);
        return lesson.Showing(Banner(words).Padded(0.24f, 0.11f).AtMost(8.3f).Anchored(0, -1, margin: 0.03f), lesson.HelpObject);
    }

    static Tutorial Herb()
    {
        var lesson = new UICollectablesTutorial { HelpObject = Pointing(FirstHerb) };
        Overlay("Collectables_Tutorial", lesson);
        // Banner and hand share one anchor, which the lesson keeps in CenterAnchor; the hand is
        // therefore not passed to Showing a second time.
        lesson.CenterAnchor = new("CenterAnchor") { Banner(Words(out lesson.Text)).AtMost(4.4f).Anchored(0, -1), lesson.HelpObject };
        return lesson.Showing(lesson.CenterAnchor);
    }

    static Tutorial Bow()
    {
        var lesson = new UIBowTutorial { WorldID = "Skae", LockCamera = true, PauseGame = true };
        // This lesson pauses the game, yet its card still springs into view, because PopsUp counts
        // in real time.
        var page = Page("Bow_Tutorial", lesson, isCard: true);
        return lesson.Showing(Card(Calls(page, nameof(lesson.OnClose)), out lesson.ButtonText,
            Heading("Title", out lesson.Title, 32), Paper("Paper", Words(out lesson.Text), Words(out lesson.SecondText))));
    }

    static Tutorial BowIcon()
    {
        var lesson = new UIBowIconTutorial { WorldID = "Skae", LockCamera = true, PauseGame = true };
        var page = Page("BowIcon_Tutorial", lesson, isCard: true);
        return lesson.Showing(Card(Calls(page, nameof(lesson.OnClose)), out lesson.ButtonText,
            Heading("Title", out lesson.Title, 32), Paper("Paper", Words(out lesson.Text))));
    }

    static Tutorial ExplosiveArrows()
    {
        var lesson = new UIBowExplosiveTutorial { WorldID = "Skae", LockCamera = true };
        var over = Overlay("BowExplosive_Tutorial", lesson);
        var swap = Taught("ArrowsButton", Calling(over, nameof(lesson.SwappedArrowsInTutorial)), Icons.Target, 0.9f, Controls.SwapArrows, out lesson.HelpObject);
        // Side 1 is the right corner, so x is negative to bring the button back into the screen.
        return lesson.Showing(Banner(Words(out lesson.Text)).AtMost(4.4f).Anchored(0, -1), Corner(1, swap.At(-0.85f, 2.3f)));
    }

    // Several rows of lessons end with it, so it is never marked as watched.
    static Tutorial Complete()
    {
        var lesson = new UITutorialComplete { LockCamera = true, PauseGame = true, Save = false };
        var page = Page("TutorialComplete", lesson, isCard: true);
        return lesson.Showing(Card(Calls(page, nameof(lesson.OnContinue)), out lesson.ButtonText,
            Picture("Done", FightSigns.Check, 0.7f), Paper("Paper", Words(out lesson.Text))));
    }

    /// <summary>
    /// Null outside a world, or when the quest menu has no button named "btOn"; the first ?. skips
    /// the whole chain.
    /// </summary>
    static SceneObject? ButtonOfBook() => WorldGame.IfWorld?.QuestMenu.Owner.GetAllBelow<UIButton>().Find(static button => button.Owner.Name == "btOn")?.Owner;

    static SceneObject? FirstHerb() => Scenes.Find(UICollectablesTutorial.Herb) ?? UICollectablesTutorial.Nearest();
}
