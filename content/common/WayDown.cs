using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;

namespace Content;

/// <summary>
/// Once the rings of all worlds are back, the ground turns over and the way leads down to the Wyrm, whichever world the
/// player is in. Whoever leaves before the knot is tied is led there again.
/// </summary>
public sealed class WayDown : Component
{
    /// <summary>The scene that the way leads to.</summary>
    public const string Below = "Wyrm";

    const string KnotIsTied = "KnotIsTied";
    const float SecondsOfQuiet = 1.5f, Shakes = 2.2f, Fades = 1;

    static string? cameFrom;

    static WayDown() => Game.Forgotten += static () => cameFrom = null;

    /// <summary>The world in which the player comes up again.</summary>
    public static string CameFrom => cameFrom ?? World.First.Scene;

    /// <summary>The whole tale is told, and the Wyrm sleeps.</summary>
    public static bool IsOver
    {
        get => DataManager.GetFlag(KnotIsTied);
        set => DataManager.SetGenericData(KnotIsTied, value);
    }

    protected override void WhenStarted()
    {
        if (World.All.Any(static world => world.Scene == Scenes.Current)) Start(LeadDown());
        // Whoever ends the game down there begins again in a world.
        else if (Scenes.Current == Below) BeginNextTimeIn(CameFrom);
    }

    static void BeginNextTimeIn(string world)
    {
        Preferences.Set("LastStagePlayed", world);
        Preferences.Save();
    }

    static bool IsQuiet => WorldGame.CanInteractWithWorld && WorldGame.CanInteractWithChest && WorldGame.Instance.HUD.IsShown()
        && !Attention.IsOn(Sight.Titles | Sight.Reward);

    static IEnumerator<Wait> LeadDown()
    {
        // The others can't be finished from here.
        if (IsOver || !World.All.All(static world => world.Scene == Scenes.Current || QuestManager.IsToldToTheEnd(world.Scene))) yield break;
        while (QuestManager.IfAny is not { } quests || !quests.HasCompletedAllNormalQuests() || !QuestManager.IsToldToTheEnd(Scenes.Current))
            yield return Wait.Seconds(1);
        for (var quiet = 0f; quiet < SecondsOfQuiet; quiet = IsQuiet ? quiet + Time.Delta : 0) yield return Wait.Frame;

        // Today's tasks can wait.
        QuestManager.DontShowQuestMenu = true;
        WorldGame.Instance.Player.Stop();
        WorldGame.Instance.LockInput();
        GameAudioManager.Instance.FadeOutMusic(Fades);
        GameAudioManager.Instance.PlaySound(StorySounds.TurnsOver.Name);
        CameraManager.IfAny?.StartShake(ShakeTypes.MoreDown, 0.14f, Shakes, 0.5f, 0.5f, true, true);
        yield return Wait.Seconds(Shakes);
        DialogsManager.Instance.ShowDialog("GroundTurnsOver", callerGO: null);
        while (Attention.IsOn(Sight.Talk)) yield return Wait.Frame;
        WorldGame.Instance.LockInput();
        UIRoot.Instance.FadeToBlack(Fades);
        yield return Wait.Seconds(Fades + 0.2f);
        GoDown();
    }

    static void GoDown()
    {
        cameFrom = Scenes.Current;
        DataManager.SavePlayerData();
        QuestManager.IfAny?.SaveActiveQuests();
        GameManager.LoadWorld(Below, passesTitle: true);
    }
}
