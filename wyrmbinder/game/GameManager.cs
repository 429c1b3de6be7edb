using Engine;

namespace Wyrmbinder;

/// <summary>
/// Holds a world scene together: it knows the hero and the interface, and runs what must outlive the object that began it.
/// </summary>
public sealed class GameManager : Manager<GameManager>
{
    public static GameManager? Instance => Get();

    public SceneObject? playerGO { get; private set; }
    /// <summary>The root of all pages and popups.</summary>
    public SceneObject? uiGO { get; private set; }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        playerGO = Scenes.FindTagged("Player");
        uiGO = Scenes.FindTagged("UI");
    }

    /// <summary>Leaves the world and comes back to its title.</summary>
    public void QuitGame()
    {
        QuestManager.Instance?.SaveActiveQuests();
        LoadWorld(Scenes.Current);
    }

    /// <summary>Goes to a world by way of the loading screen.</summary>
    public static void LoadWorld(string world)
    {
        // An open popup may have paused the game, and the pause would come along.
        UIManager.Instance?.ClearPopups();
        LoadingScreen.LevelToLoad = world;
        UIStartPage.ChangedScene = false;
        Scenes.Load("loading");
    }
}
