namespace Wyrmbinder;

/// <summary>Shows the player how things are done, one at a time.</summary>
public sealed class TutorialsManager : Manager<TutorialsManager>
{
    public static TutorialsManager? Instance => Get();

    public string ActiveTutorialName { get; set; } = "";
    public bool InTutorial => ActiveTutorialName != "";
}
