/*
 * Turns a test into the chapter it plays. Begin keeps the test's story, registers a scene that is
 * handed this very object as its story, and starts a game there; Write then runs the kept story.
 * Begin has to come first, because Played is null until it returns. Helpers that act on the game
 * run frames or wait afterwards, so that a test can read the screens through the static
 * properties, which look up the current singletons at each use.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A test that is its own chapter: it writes a few quests, and plays them in the yard with all the screens of a world.</summary>
public abstract class StoryTest : Chapter, IDisposable
{
    /// <summary>
    /// Does nothing until Begin replaces it, so Write can be called at any time.
    /// </summary>
    Action write = static () => { };

    protected PlayedGame Played { get; private set; } = null!;

    protected static QuestManager Quests => QuestManager.Instance;
    protected static UIRoot Root => UIRoot.Instance;
    protected static SceneObject Book => WorldGame.Instance.QuestMenu.Owner;
    protected static SceneObject Hero => WorldGame.Instance.PlayerTransform;
    protected static string Active => string.Join(" ", Quests.ActiveQuests.Select(static quest => quest.Owner.Name));
    /// <summary>
    /// Empty both without a HUD and with a hidden step, so a test cannot tell the two apart here.
    /// </summary>
    protected static string Banner => WorldGame.Instance.GenericHUD is { QuestStepObj.IsActive: true } layer ? layer.QuestStepText!.text : "";
    protected static string Line => DialogsManager.Instance.LineOnScreen?.DialogText ?? "";

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        // Played is still null if a test ends before its game has started.
        Played?.Dispose();
    }

    protected override void Write() => write();

    protected void Begin(Action story, bool inWindow = false)
    {
        // Set before the scene is registered and started, so that Write finds the story whenever
        // the scene is built.
        write = story;
        Scenes.Register("Frisel_Story", () => Yard.With([], story: new(this)));
        Played = PlayedGame.Start("Frisel_Story", inWindow);
        Arrive();
    }

    /// <summary>Closes the game, and opens it some hours later by the player's clock.</summary>
    protected void ComeBack(double hours = 0) => Open(Played.Host.UtcNow.AddHours(hours));

    void Open(DateTime at)
    {
        // The same folder goes to the new host, so what the last game stored there can be found
        // again. Only the clock moves: ComeBack(5) at 12:00 starts at 17:00.
        Played.Begin(new HeadlessHost { Folder = Played.Folder, StartedAt = at }, "Frisel_Story");
        Arrive();
    }

    void Arrive()
    {
        // Set on both sides of the frames: off while they run, and off afterwards even if
        // something in them switches it on.
        TutorialsManager.TutorialsEnabled = false;
        Played.Frames(3);
        TutorialsManager.TutorialsEnabled = false;
    }

    protected void Notify<T>(Message<T> what, T about, int times = 1, bool all = false)
    {
        // All the messages go out before the one frame, so times = 3 means three within the same
        // frame.
        for (var i = 0; i < times; i++) Quests.Notify(what, about, all);
        Played.Frames(1);
    }

    protected void Block(int times = 1) => Notify(Messages.GenericTaskDone, QuestStep.GenericTaskTypes.Blocks, times);

    protected static QuestPart Blocks(int count = 1) => Do("Block.", count, QuestStep.GenericTaskTypes.Blocks);

    protected void GoTo(Mark place)
    {
        Hero.Position = place.At;
        Played.Frames(4);
    }

    protected void AwaitBook()
    {
        // The wait counts from the moment the book is active, so CloseBook does not press its key
        // on the very frame of opening.
        Played.Until(static () => Book.IsActive);
        Played.Wait(0.5f);
    }

    protected void CloseBook()
    {
        AwaitBook();
        Played.Press(Keyboard.Back);
        Played.Until(static () => !Book.IsActive);
    }

    /// <summary>Reads to the end of a talk, and says what was said.</summary>
    protected string Listen()
    {
        Played.Until(static () => Line != "");
        var said = new List<string>();
        // Each line is kept before it is skipped, and an empty Line ends the talk. "Hello." and
        // then "Go." come back as "Hello. Go.".
        while (Line != "")
        {
            said.Add(Line);
            Played.Wait(0.4f);
            DialogsManager.Instance.SkipDialog();
        }
        return string.Join(" ", said);
    }

    protected void TakeReward() => Played.TakeReward();

    protected static SceneObject Below(SceneObject screen, string name) => GameUtils.FindChildRecursive(screen, name)!;

    protected static string Words(SceneObject screen) =>
        string.Join(" | ", screen.GetAllBelow<UITextField>().Select(static field => field.text.Trim()).Where(static text => text != ""));
}
