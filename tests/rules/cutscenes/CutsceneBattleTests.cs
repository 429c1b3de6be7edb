/*
 * Plays cut-scenes against a battle and checks what reaches the beast, the battle, the lights, the
 * effects and the dialogs. Play puts a beast and a battle into the scene, announces the battle to
 * the player of cut-scenes, and only then starts the story. The two Fighter components note the
 * messages that arrive at their own objects, so a test can tell who was addressed.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Tests;

public class CutsceneBattleTests : CutsceneTest
{
    sealed class Fighter : Component
    {
        public readonly List<string> Heard = [];
        /// <summary>
        /// Reads the move while the message is being handled, so the move must be set on the
        /// Character before OnSpecialOne is sent.
        /// </summary>
        void OnSpecialOne() => Heard.Add(Get<Character>()!.CurrentMove!.name);
        void OnMinionCall() => Heard.Add("minions");
    }

    readonly Fighter beast = new(), battle = new();

    void Play(params (float At, CutsceneData What)[] entries)
    {
        Scenes.Add(new("Beast", at: new(5, 0, 0)) { beast, new Character(), new CharacterScriptedMovement() });
        Scenes.Add(new("Battle") { battle, new BattleData { mainBeastGO = beast.Owner, cameraFOV = 33 } });
        Player.Owner.Send(Messages.OnInitBattle, battle.Get<BattleData>()!);
        // The battle has to be announced before the story starts, since entries at 0 already need
        // its beast and its field of view.
        var story = new SceneObject("Story") { new Cutscene { totalDuration = 9 } };
        foreach (var (at, what) in entries) story.Add(at, what);
        Player.PlayCutscene(Add(story));
        Frames(2);
    }

    [Fact]
    public void ItDirectsTheBattleThatWasBegunLast()
    {
        Play((0, Beast(new SpecialMoveData("roar"))), (0, BeastTo(new("mark", at: new(1, 2, 3), yaw: 90))),
            (0, Event(CutsceneFlowEventTypes.minionCall)), (0, Zoom(to: -1)));
        Assert.Equal(["roar"], beast.Heard);
        Assert.Equal(["minions"], battle.Heard);
        Assert.Equal((new(1, 2, 3), 90f), (beast.Owner.Position, MathF.Round(beast.Owner.Angle.Y)));
        // A zoom to -1 takes the battle's cameraFOV, here 33.
        Assert.Equal(33, Camera.FieldOfView);
    }

    [Fact]
    public void TheBeastHasALightOfItsOwn()
    {
        Play((0, new CutsceneData { type = CutsceneDataTypes.flowEvent, flowEventType = CutsceneFlowEventTypes.beastLightOn, lightRotation = new(30, 60, 0) }),
            (1, Event(CutsceneFlowEventTypes.beastLightOff)));
        Expect.All((true, false, 60f), (BeastLight.Owner.IsActive, DayLight.Owner.IsActive, MathF.Round(BeastLight.Owner.Angle.Y)));
        Seconds(1);
        Assert.Equal((false, true), (BeastLight.Owner.IsActive, DayLight.Owner.IsActive));
    }

    [Fact]
    public void AnEffectOnItsWayDoesNotWaitForALock()
    {
        Scenes.Add(new("Effects") { new EffectsManager { Fx_GroundHit_effect = new("Dust") { new Particles() } } });
        var effect = Effect(CutsceneEffectsType.groundHit, new("place"));
        // The effect and the lock both come at 0. The two seconds of delay run on while the
        // cut-scene's time stands still, so the dust is missing at about 1.93 s and there at about
        // 2.13 s.
        effect.lockedCutsceneDelay = 2;
        Play((0, effect), (0, Event(CutsceneFlowEventTypes.lockCutscene)));
        Seconds(1.9f);
        Assert.Equal(0, Dust());
        Seconds(0.2f);
        Assert.Equal(1, Dust());

        static int Dust() => Scenes.FindAll<Particles>().Count;
    }

    [Fact]
    public void ATalkHoldsItAndItsLastWordEndsIt()
    {
        Scenes.Add(new("Dialogs")
        {
            new DialogsManager(),
            new SceneObject("first") { new Dialog { Duration = 1, DontReactivateHUD = true, TriggerSpecificEvent = true, OnCloseDialog = true, Caller = Player.Owner, FunctionName = "OnUnlockCutscene" } },
            new SceneObject("last") { new Dialog { Duration = 1 } },
        });
        var start = TimeManager.time;
        // The first talk opens at 0.5 and closes at about 1.5, which undoes the lock. The beat
        // lies 0.2 s behind the lock, so it comes at about 1.7 instead of 0.7.
        Play((0.5f, Say("first")), (0.5f, Event(CutsceneFlowEventTypes.lockCutscene)), (0.7f, Tell(EarsGO, "OnBeat")), (1, Say("last")));
        Seconds(1.3f);
        Assert.Empty(Ears.Heard);
        Seconds(0.6f);
        Assert.InRange(Assert.Single(Beats(start)), 1.65f, 1.8f);
        Seconds(1.55f);
        // The last talk opens at about 2 s and closes a second later. That close ends the
        // cut-scene, long before its nine seconds are over.
        Assert.Single(Managers.Ended);
    }
}
