/*
 * Builds the stage for the cut-scene tests, afresh for each test, because the test framework makes
 * a new instance every time. The constructor sets up the listener, the camera, the lights and the
 * managers, then lets two frames pass so that they have begun before a test acts. Tests add a
 * story with Add, start it through Player, move time with Seconds, and read the results from Ears
 * and Managers.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A stage for cut-scenes: a camera, the player of cut-scenes, and somebody who notes what he hears.</summary>
public abstract class CutsceneTest : GameTest
{
    protected sealed class Listener : Component
    {
        /// <summary>When each beat came.</summary>
        public readonly List<float> Heard = [];
        public void OnBeat() => Heard.Add(TimeManager.time);
    }

    /// <summary>Stands where the game's own coordinator does.</summary>
    protected sealed class Coordinator : Component
    {
        public readonly List<Cutscene> Ended = [];
        public readonly List<GameplaysManager.GameplayTypes> Modes = [];
        public Cutscene? PlaysNext;
        public int Restarts;

        void OnCutSceneEnded(Cutscene cutscene)
        {
            Ended.Add(cutscene);
            if (PlaysNext is not { } next) return;
            // Cleared before the next story starts, so that its own end does not start it once
            // more.
            PlaysNext = null;
            CutscenesManager.Instance.PlayCutscene(next);
        }

        void OnChangeGameplay(GameplaysManager.GameplayTypes type)
        {
            Modes.Add(type);
            // Hands the mode on to the camera's object, where the CameraManager switches its
            // cameras by it.
            CameraManager.Instance.Owner.Send(Messages.OnGameplayChanged, type);
        }

        void OnRestart() => Restarts++;
    }

    protected readonly Listener Ears = new();
    protected readonly Coordinator Managers = new();
    protected readonly SceneObject EarsGO;
    protected readonly Camera Camera = new();
    protected readonly Sun DayLight = new(), BeastLight = new();

    protected CutsceneTest()
    {
        EarsGO = Scenes.Add(new("Ears") { Ears });
        Scenes.Add(new("Main Camera", tag: "MainCamera") { Camera, new CameraManager(), new CutsceneCamera() });
        Scenes.Add(new("Lights", tag: "LightsManager")
        {
            new LightsManager { envLight = DayLight, beastLight = BeastLight },
            new SceneObject("Day") { DayLight },
            new SceneObject("Beast", active: false) { BeastLight },
        });
        // The value is thrown away; the read is made for its effect, before the player of
        // cut-scenes enters the scene.
        _ = TimeManager.Instance;
        // Both sit on one object, so whatever is sent to Player.Owner reaches the coordinator too.
        Scenes.Add(new("GameManagers", tag: "GameManagers") { Managers, new CutscenesManager() });
        Frames(2);
    }

    protected static CutscenesManager Player => CutscenesManager.Instance;
    protected static CameraManager Cameras => CameraManager.Instance;
    protected SceneObject View => Camera.Owner;

    protected static Cutscene Add(SceneObject written)
    {
        Scenes.Add(written);
        // The story must have its Cutscene on the outermost object, not on a child.
        return written.Get<Cutscene>()!;
    }

    /// <summary>How many seconds after a moment each beat came.</summary>
    protected float[] Beats(float since) => [.. Ears.Heard.Select(at => at - since)];

    /// <summary>
    /// Rounds to whole frames at sixty a second: 1.55 s are 93 frames.
    /// </summary>
    protected void Seconds(float seconds) => Frames((int)MathF.Round(seconds * 60));
}
