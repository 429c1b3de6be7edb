using Engine;

namespace Wyrmbinder;

/// <summary>Shows the player how things are done: one lesson at a time, each once, and some of them one after another.</summary>
// It starts late, when the saved game and the quests are there.
[Order(50)]
public sealed class TutorialsManager : Manager<TutorialsManager>
{
    static readonly string[] firstLessons =
    [
        "Attack_Tutorial", "RunButton_Tutorial", "MoveCamera_Tutorial", "UseShield_Tutorial",
        "Evade_Tutorial", "Potion_Tutorial", "QuestMenu_Tutorial", "ChargedAttack_Tutorial",
    ];

    /// <summary>The templates, each on an object of its name that is in no scene.</summary>
    public Tutorial[] m_Tutorials = [];

    readonly Dictionary<string, Tutorial> m_kTutorials = new(StringComparer.Ordinal);
    readonly Stack<Tutorial> m_kActiveTutorials = [];
    UIPage? m_pOldPage;

    public static bool TutorialsEnabled { get; set; } = true;

    /// <summary>The lesson on the screen.</summary>
    public string ActiveTutorialName { get; set; } = "";
    public bool InTutorial => ActiveTutorialName != "";

    /// <summary>A name without a lesson counts as watched.</summary>
    public bool HasWatched(string strTut) => Template(strTut)?.Watched ?? true;

    /// <summary>Shows a lesson, unless it was watched, does not belong here, or another one is on the screen.</summary>
    public void ShowTutorial(string strTutorialName)
    {
        if (!TutorialsEnabled) return;
        if (Template(strTutorialName) is not { } template)
            Log.Warn($"TutorialsManager::ShowTutorial -> Tutorial ({strTutorialName}) not found !");
        else if (m_kActiveTutorials.Count == 0 && IsDue(template) && template.HasItsMoment)
        {
            Log.Info($"TutorialsManager::ShowTutorial ->{strTutorialName}");
            ShowTutorial(template);
        }
    }

    /// <summary>Shows a lesson whatever speaks against it.</summary>
    public void ShowTutorial(Tutorial pTut)
    {
        if (!InTutorial) m_pOldPage = UIManager.Instance.ActivePage;
        ActiveTutorialName = pTut.Owner.Name;
        PutUp(pTut);
    }

    /// <summary>
    /// Shows a lesson after some frames and seconds. A patient one then waits until nothing else has the player's attention.
    /// </summary>
    public void ShowTutorialDelayed(string strTutorialName, float fDelay, int iFrames)
    {
        if (fDelay <= 0 && iFrames <= 0) ShowTutorial(strTutorialName);
        else Start(ShowLater(strTutorialName, fDelay, iFrames));
    }

    /// <summary>Tells the lesson on the screen what the player did, if it is the one that wants to know.</summary>
    public void NotifyTutorial(string strTutorial, Message message)
    {
        if (!InTutorial || !TutorialsEnabled) return;
        foreach (var shown in m_kActiveTutorials)
        {
            if (!shown.Owner.IsActive || shown.Owner.Name != strTutorial) continue;
            shown.Owner.Send(message, required: true);
            return;
        }
    }

    /// <summary>Ends the lessons, and gives the player back the page that they took.</summary>
    public void CloseTutorial(Tutorial pTut)
    {
        RemoveTutorial(pTut);
        ActiveTutorialName = "";
        ReturnToOldPage();
        WorldGame.Instance.UnlockInput();
    }

    /// <summary>Takes the newest lesson off the screen.</summary>
    public void RemoveTutorial(Tutorial pTut)
    {
        if (!m_kActiveTutorials.TryPop(out var top)) return;
        top.Owner.SetActive(false);
        top.Owner.Destroy();
    }

    internal Tutorial? Template(string name) => m_kTutorials.GetValueOrDefault(name);

    /// <summary>A lesson is learnt. Where the next one can't be shown, they end.</summary>
    internal void GoOn(Tutorial learnt)
    {
        if (learnt.SecondHalf is { } rest)
        {
            RemoveTutorial(learnt);
            PutUp(rest);
            return;
        }
        if (learnt.NextTutorial != "")
        {
            RemoveTutorial(learnt);
            ShowTutorial(learnt.NextTutorial);
            if (m_kActiveTutorials.Count > 0) return;
        }
        CloseTutorial(learnt);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        foreach (var template in m_Tutorials) m_kTutorials[template.Owner.Name] = template;
        m_Tutorials = [];
    }

    protected override void WhenStarted()
    {
        if (World.Current is { FirstQuest: { } quest } world && world.Scene == Scenes.Current && GameData.IsStarted(world.Type))
            BeginAnewIfLeftEarly(world, quest);
    }

    // A fight, a talk or a cut-scene may come between. The lesson then makes room, and has not been watched.
    protected override void EachFrame()
    {
        if (!m_kActiveTutorials.TryPeek(out var shown) || shown.HasItsMoment) return;
        CloseTutorial(shown);
        if (shown.IsPatient) ShowTutorialDelayed(shown.Owner.Name, 0.5f, 1);
    }

    void PutUp(Tutorial template)
    {
        var copy = template.Owner.Copy();
        m_kActiveTutorials.Push(copy.Need<Tutorial>());
        UIRoot.Instance.Owner.Add(copy);
    }

    static bool IsDue(Tutorial template) =>
        (template.WorldID == Tutorial.AnyWorld || template.WorldID == Scenes.Current) && !template.Watched;

    IEnumerator<Wait> ShowLater(string name, float delay, int frames)
    {
        for (var i = 0; i < frames; i++) yield return Wait.FrameEnd;
        yield return Wait.Seconds(Math.Max(0, delay));
        if (TutorialsEnabled && Template(name) is { IsPatient: true } template && IsDue(template))
            while (!template.HasItsMoment || Manners.PatientLesson.MustWait) yield return Wait.Frame;
        ShowTutorial(name);
    }

    void ReturnToOldPage()
    {
        // A lesson that lay over a page has taken none, and whoever has gone to another page since then keeps it.
        if (UIManager.IfAny is not { ActivePage.Owner: var taken } pages || taken.Get<Tutorial>() == null
            || m_pOldPage.OrNone() is not { } page)
            return;
        pages.GoToPage(page);
        if (Attention.IsOn(Sight.Scene | Sight.Talk) && page.Get<UIWorldHUD>() != null) page.Owner.SetActive(false);
    }

    /// <summary>Who has left before he read his first task gets the prologue again, and in the first world its lessons with it.</summary>
    static void BeginAnewIfLeftEarly(World world, string firstQuest)
    {
        if (Scenes.Find(firstQuest)?.Get<Quest>() is not { IsCompleted: false, StepsCompleted: 0 } quest) return;
        // In the first world the beast of the prologue waits on the road until the task is done.
        if (world != World.First && !quest.GetBackupStep().IsNew) return;
        quest.AnnulQuest();
        GameData.SetStarted(world.Type, false);
        DataManager.SaveGlobalData();
        if (world == World.First)
            foreach (var lesson in firstLessons) DataManager.SetGenericData(Tutorial.KeyOf(lesson), false);
    }
}
