using Engine;

namespace Wyrmbinder;

/// <summary>Shows the player how things are done: one lesson at a time, each once. The lessons are the objects below it.</summary>
public sealed class TutorialsManager : Manager<TutorialsManager>
{
    readonly HashSet<string> watched = [];

    static TutorialsManager() => Game.Forgotten += static () => TutorialsEnabled = false;

    public static TutorialsManager? Instance => Get();
    public static bool TutorialsEnabled { get; set; }

    /// <summary>The lesson on the screen. It takes its name away when it is over.</summary>
    public string ActiveTutorialName { get; set; } = "";
    public bool InTutorial => ActiveTutorialName != "";

    /// <summary>A name without a lesson counts as watched.</summary>
    public bool HasWatched(string name) => Owner.Child(name) == null || watched.Contains(name);

    public void ShowTutorial(string name)
    {
        if (!TutorialsEnabled || InTutorial || HasWatched(name)) return;
        watched.Add(name);
        ActiveTutorialName = name;
        Owner.Child(name)?.SetActive(true);
    }

    /// <summary>Tells the lesson on the screen what the player did, if it is the one that wants to know.</summary>
    public void NotifyTutorial(string tutorial, string message)
    {
        if (ActiveTutorialName == tutorial) Owner.Child(tutorial)?.Send(message);
    }
}
