/*
 * Plays a cut-scene of 40 entries in a small stage and times the frame in which they are all due.
 * The listener, the story, the interface and the camera are in the scene before PlayCutscene looks
 * for the story by its name. The entries are made fresh again before each frame, so one playing
 * serves for all rounds.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;

namespace Bench;

static class CutsceneCosts
{
    /// <summary>
    /// OnBeat is reached by the name in a string, so renaming it here means renaming it in Tell
    /// too.
    /// </summary>
    sealed class Listener : Component
    {
        public int Beats;
        void OnBeat() => Beats++;
        void OnChangeGameplay() { }
    }

    /// <summary>A whole frame in which all 40 entries of a cut-scene come at once.</summary>
    public static string Step()
    {
        var host = Stage.Begin();
        var ears = Scenes.Add(new("Ears") { new Listener() });
        var story = new SceneObject("Story") { new Cutscene { totalDuration = 1e6f, nextGameplay = GameplaysManager.GameplayTypes.Fight } };
        // The 40 entries are 10 cuts, 10 zooms (to 41, 45 and so on up to 77) and 20 messages, all
        // at time 0.
        for (var i = 0; i < 40; i++) story.Add(0, (i % 4) switch { 0 => Cut(to: ears), 1 => Zoom(to: 40 + i), _ => Tell(ears, "OnBeat") });
        Scenes.Add(story);
        Scenes.Add(new("UI", tag: "UI") { new UIManager(), new SceneObject("StartPage") { new UIPage() } });
        Scenes.Add(new("Main Camera", tag: "MainCamera") { new Camera(), new CameraManager(), new CutsceneCamera() });
        var player = Scenes.Add(new("Player") { new CutscenesManager(), new Listener() }).Get<CutscenesManager>()!;
        player.PlayCutscene("Story");
        var entries = story.Get<Cutscene>()!.CutsceneDatas;
        var cost = Measure.Best(() =>
        {
            foreach (var entry in entries) entry.Started = false;
            host.NextFrame();
        }, 2000);
        Game.End();
        return cost;
    }
}
