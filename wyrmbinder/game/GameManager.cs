using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Holds a world scene together. It sets battles up, lets everything follow that a cut-scene leads to, and runs what must
/// outlive the object that began it.
/// </summary>
public sealed partial class GameManager : Manager<GameManager>
{
    public SceneObject playerGO { get => field ??= Missing<SceneObject>(); private set; }
    public SceneObject cameraGO { get => field ??= Missing<SceneObject>(); private set; }
    /// <summary>The root of all pages and popups.</summary>
    public SceneObject uiGO { get => field ??= Missing<SceneObject>(); private set; }

    /// <summary>The icons of quests on the maps, and the playlists. Each enters itself.</summary>
    public List<MasterCartographerIcon> MasterCartIcons { get; } = [];
    public List<AudioSequence> AudioSequences { get; } = [];

    /// <summary>The screen fades, and the player has no say in what still happens behind it.</summary>
    public bool IsQuitting { get; private set; }

    // A place that is no world of its own has no title, and names the one to go back to.
    static string LastWorld => Preferences.Get("LastStagePlayed", Scenes.Current);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        // One that isn't there is named when somebody asks for it.
        (playerGO, cameraGO, uiGO) = (Scenes.FindTagged("Player")!, Scenes.FindTagged("MainCamera")!, Scenes.FindTagged("UI")!);
    }

    /// <summary>Some fights at sea are won by tapping.</summary>
    public void TouchInput()
    {
        if (GameplaysManager.Instance.CurrentGameplayType is GameplayTypes.Pump or GameplayTypes.Resist)
            currentBattleGO.Needed().Send(Messages.TouchInput);
    }

    /// <summary>Leaves the world and comes back to its title.</summary>
    /// <param name="saveQuests">Not if they belong to a game that was just replaced.</param>
    public void QuitGame(bool saveQuests = true)
    {
        if (saveQuests) QuestManager.IfAny?.SaveActiveQuests();
        UIManager.Instance.ActivePage?.Owner.SetActive(false);
        if (UIRoot.Instance.fader.OrNone() == null) LoadWorld(LastWorld);
        else Start(FadeAndQuit());
    }

    IEnumerator<Wait> FadeAndQuit()
    {
        IsQuitting = true;
        UIManager.Instance.ClearPopups();
        UIRoot.Instance.FadeToBlack(1);
        // In real seconds, like the fade: a fight that goes on behind it may slow the game down or pause it.
        var end = Time.Real + 1.5;
        while (Time.Real < end) yield return Wait.Frame;
        LoadWorld(LastWorld);
    }

    /// <summary>Goes to a world by way of the loading screen.</summary>
    /// <param name="passesTitle">He comes from another world, and goes on at once.</param>
    public static void LoadWorld(string world, bool passesTitle = false)
    {
        // A pause would come along.
        UIManager.Instance.ClearPopups();
        LoadingScreen.LevelToLoad = world;
        UIStartPage.ChangedScene = passesTitle;
        Scenes.Load("loading");
    }
}
