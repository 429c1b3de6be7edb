using Engine;

namespace Wyrmbinder;

// The quest book: when it opens by itself, and what can be done in it.
public sealed partial class QuestManager
{
    readonly List<Routine> telling = [];
    Routine? announcing;

    static QuestManager() => Scenes.Ended += static () => (DontOpenQuestMenu, DontShowQuestMenu) = (false, false);

    /// <summary>The next time that the quest menu would open, it does not.</summary>
    public static bool DontOpenQuestMenu { get; set; }
    /// <summary>The next new quests come without the quest menu.</summary>
    public static bool DontShowQuestMenu { get; set; }

    /// <summary>Seconds that the quest menu waits before it opens with new quests.</summary>
    public float QuestMenuDelay { get; set; } = 2;

    static UIQuestMenu? Book => WorldGame.Instance.QuestMenu.OrNone();

    /// <summary>What follows a step has yet to begin.</summary>
    public bool IsTelling => telling.Exists(static routine => !routine.IsDone);

    public void SkipFirst(UIButton button) => SkipQuest(0);
    public void SkipSecond(UIButton button) => SkipQuest(1);
    public void SkipThird(UIButton button) => SkipQuest(2);

    /// <summary>Passes a quest over, for gems and without its pay.</summary>
    public void SkipQuest(int iIndex)
    {
        // A second tap on the closing book would buy the next quest, which the player has not even seen.
        if (Book?.Need<UIAnimatedPopup>() is { IsClosing: true }) return;
        if (ActiveQuests.ElementAtOrDefault(iIndex) is not { } quest || quest.GetCurrentStep() is not { IsCompleting: false }) return;
        if (!Store.TakesGems(quest.SkipCost)) return;
        foreach (var step in quest.Steps.ToArray())
        {
            step.HasRewards = false;
            step.Complete();
        }
        CloseBook();
    }

    /// <summary>The player has read the book.</summary>
    public void DisableNewStatus()
    {
        if (announcing is { IsDone: false }) EndAnnouncement();
        ActiveQuests.RemoveAll(static quest => quest.GetCurrentStep() == null);
        foreach (var quest in ActiveQuests) quest.GetCurrentStep()!.IsNew = false;
        SaveActiveQuests();
    }

    /// <summary>In a moment, what the player did before he was asked to is counted.</summary>
    public void CheckIfCompleted() => Start(CheckLater());

    /// <summary>Plays what follows a step. The book does not open before that has begun.</summary>
    internal void Tell(IEnumerator<Wait> story)
    {
        telling.RemoveAll(static routine => routine.IsDone);
        telling.Add(Start(story));
    }

    static void CloseBook()
    {
        if (Book.IsShown()) UIRoot.Instance.ClosePopup("QuestMenu");
    }

    IEnumerator<Wait> CheckLater()
    {
        yield return Wait.Seconds(0.6f);
        foreach (var quest in ActiveQuests.ToArray()) quest.CheckIfCompleted();
    }

    /// <summary>The book opens as soon as the player has time for it.</summary>
    /// <param name="isAskedFor">He has no need to read first what is named at the bottom.</param>
    internal void AnnounceQuests(bool isAskedFor = false)
    {
        if (announcing is { IsDone: false } && !isAskedFor) return;
        announcing?.Stop();
        announcing = Start(OpenBookWhenQuiet(isAskedFor ? Sight.Coming : Sight.Coming | Sight.Honour));
    }

    /// <summary>What was said for this one does not hold for the next.</summary>
    void EndAnnouncement()
    {
        announcing?.Stop();
        (DontShowQuestMenu, QuestMenuDelay) = (false, 0.3f);
    }

    IEnumerator<Wait> OpenBookWhenQuiet(Sight others)
    {
        // Whoever picked the quests may begin a scene in the same breath.
        do yield return Wait.Frame;
        while (Manners.QuestBook.MustWait || Attention.IsOn(others)
            || (!DontShowQuestMenu && (QuestMenuDelay -= Time.Delta) > 0));
        if (!DontShowQuestMenu && Book is { } book)
        {
            book.NewQuests = true;
            UIRoot.Instance.OpenPopup("QuestMenu");
        }
        EndAnnouncement();
    }
}
