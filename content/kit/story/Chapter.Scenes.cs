using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutscenesManager;

namespace Content;

// Scenes: a time and a thing on each line. The words for shakes, sounds and effects are those of CutsceneScript.
public abstract partial class Chapter
{
    /// <summary>Whoever is about to speak with his hands has no sword in them from the first picture on.</summary>
    static readonly Direction handsAreFree = new(static () =>
    {
        if (WorldGame.IfWorld?.Player is { Sword.IsActiveSelf: true } hero) hero.PutUpArms();
    });

    readonly Dictionary<Cutscene, Talk> lastTalks = [];

    /// <summary>
    /// A scene in the open world. It comes up out of the dark, so that people can be put on their marks at 0. Its clock stands
    /// still during each talk, and it ends with its last line, which may be <see cref="End"/>.
    /// </summary>
    /// <param name="name">Of its object; the keys of its lines begin with it.</param>
    protected Cutscene Scene(string name, params (float At, Direction What)[] script)
    {
        // Each talk ends a cut-scene, and its last line begins the next.
        var first = Reel(name);
        var (reel, began, talks) = (first, 0f, 0);
        reel.Owner.Add(0, CutsceneScript.Event(CutsceneFlowEventTypes.fadeToNormal));
        reel.Owner.Add(0, Cue(reel, Call(static () => WorldGame.IfWorld?.GenericHUD.QuestStepObj?.SetActive(false))));
        reel.Owner.Add(0, Cue(reel, handsAreFree));
        foreach (var (number, (at, what)) in script.OrderBy(static line => line.At).Index())
        {
            var isLast = number == script.Length - 1;
            if (what.Talk is not { } talk)
            {
                reel.Owner.Add(at - began, what.Entry ?? Cue(reel, what));
                if (isLast && what != TheWorldIsWon) reel.Owner.Add(reel.totalDuration = at - began, Cue(reel, HandsFree));
                continue;
            }
            lastTalks[first] = Story.Take(talk, $"{name}_{++talks}_Line");
            reel.Owner.Add(at - began, CutsceneScript.Say(talk.First.Owner.Name));
            if (isLast) talk.Then(AtEase);
            else (reel, began) = (GoOn(reel, talk, Reel($"{name} {talks + 1}")), at);
        }
        return first;
    }

    /// <summary>Lets a scene last until its time.</summary>
    protected static Direction End => new(static () => { });

    /// <summary>The last line of a world's last scene. The picture stays behind the final reward until the player has seen enough.</summary>
    protected static Direction TheWorldIsWon { get; } = new(static () => CutscenesManager.IfAny?.Do(CutsceneScript.Event(CutsceneFlowEventTypes.rewardPos)));

    /// <summary>The world begins with this scene. <see cref="World.FirstQuest"/> says until when.</summary>
    protected void Prologue(Cutscene scene) => Story.Prologue = scene;

    protected static Direction Play(Cutscene scene) => new(() => CutscenesManager.IfAny?.PlayCutscene(scene));

    /// <summary>At once, unless a scene is on or about to begin: it may still need things as they were.</summary>
    protected Direction AfterTheScene(params Direction[] directions)
    {
        var hand = Story.Hook("After the scene", directions).Get<Stagehand>()!;
        return new(() => GameManager.IfAny?.Start(CueAfterTheScene(hand)));
    }

    static IEnumerator<Wait> CueAfterTheScene(Stagehand hand)
    {
        // Scenes pause for their talks, and the last one of a world leaves its picture standing.
        while (Attention.IsOn(Sight.Sequel | Sight.Talk) || !Attention.IsOn(Sight.Road)) yield return Wait.Frame;
        hand.OnCue();
    }

    /// <summary>Anything else: <c>Call(events.RestoreGoblinBridge)</c>.</summary>
    protected static Direction Call(Action handler) => new(handler);

    protected static Direction Show(SceneObject thing) => new(() => thing.SetActive(true));
    protected static Direction Hide(SceneObject thing) => new(() => thing.SetActive(false));

    /// <summary>The scene goes over into the fight of this spawner. It is the last thing that happens in it.</summary>
    protected static Direction Fight(SceneObject spawner) => new(
        run: () =>
        {
            spawner.SetActive(true);
            spawner.Send(Messages.OnBattleTriggered, required: true);
            WorldGame.IfWorld?.Player.TakeArms();
        },
        problem: () => spawner.IsLive || spawner.IsDestroyed ? null : $"{spawner.Name} is not in this world");

    /// <summary>Any direction as an entry of a battle's own cut-scene.</summary>
    protected CutsceneData AsEntry(Direction what) => what.Entry ?? CutsceneScript.Tell(Story.Hook("Cue", what), nameof(Stagehand.OnCue));

    /// <summary>The player comes back at this gate from now on.</summary>
    protected static Direction ComeBackAt(string gate) => new(
        run: () => Teleporter.SetLastGate(gate),
        problem: () => Teleporter.IfAny?.Owner.Child(gate) == null ? $"there is no gate \"{gate}\"" : null);

    /// <summary>The camera is there at once, or glides there.</summary>
    protected static Direction Film(Vector3 from, Vector3 to, float seconds = 0, EasingTypes easing = EasingTypes.EaseInOutQuad) =>
        new(() => Aim(from, to, seconds, easing));

    /// <summary>Cuts to somebody's face, wherever he stands, above the box with his words.</summary>
    /// <param name="side">Degrees to his right from where he looks, give or take a few when another's elbow would be in the picture.</param>
    protected static Direction CloseUp(Actor actor, float side = 25, float away = 2.4f) => new(() =>
    {
        if (actor.Figure is not { } figure) return;
        (Mark Face, float Away)[] views =
            [.. from step in stepsAside select (new Mark(actor.Face, figure.Angle.Y + side + step.Turn), away * step.Nearer)];
        var (face, near) = views.FirstOrDefault(view => !CutsSomebodyInHalf(view.Face, view.Away, figure)
            && !Physics.IsBlocked(view.Face.At, view.Face[0, 0, view.Away], Layers.Mask(WorldCamera.GroundLayer)), views[0]);
        Aim(face[0, 0, near], face[0, -0.12f * near, 0], 0, EasingTypes.None);
    });

    static readonly (float Turn, float Nearer)[] stepsAside =
        [(0, 1), (0, 0.85f), (12, 1), (-12, 1), (12, 0.85f), (-12, 0.85f), (-24, 0.85f), (24, 0.85f), (0, 0.72f), (-36, 0.85f), (36, 0.85f)];

    static bool CutsSomebodyInHalf(Mark face, float away, SceneObject shown)
    {
        // How wide the picture is to each side, a metre from the camera, and somebody with his shield.
        const float HalfWidth = 0.74f, Elbow = 0.5f;
        foreach (var other in (SceneObject?[])[GameManager.IfAny?.playerGO, WorldGame.IfAny?.YsoldeNPC?.Owner, WorldGame.IfAny?.OrvinNPC])
        {
            if (other is not { IsActive: true } || other == shown) continue;
            var from = Vector3.Transform(other.Position - face.At, Angles.Turn(-face.Yaw));
            if (away - from.Z is > 0 and < 4 and var ahead && MathF.Abs(MathF.Abs(from.X) - HalfWidth * ahead) < Elbow) return true;
        }
        return false;
    }

    /// <summary>Cuts to two people from the side, with the first on the left.</summary>
    protected static Direction TwoShot(Actor left, Actor right) => new(() =>
    {
        var (middle, across) = ((left.Face + right.Face) / 2, right.Face - left.Face);
        var away = 2.6f + 0.6f * across.Length();
        var view = new Mark(middle, Angles.Heading(across));
        Aim(view[away, 0.1f, 0], view[0, -0.12f * away, 0], 0, EasingTypes.None);
    });

    // After a battle nobody else would bring the camera behind him.
    static Direction AtEase => new(static () =>
    {
        WorldGame.IfWorld?.Player.GoIdle();
        WorldGame.IfWorld?.Cam.Restore(0, bInstantRestore: true);
    });

    // A talk in the middle has taken the world out of the player's hands, and leaves that to the scene's end.
    static Direction HandsFree => new(static () =>
    {
        AtEase.Run();
        WorldGame.IfWorld?.Cam.InputEnabled = true;
    });

    static void Aim(Vector3 from, Vector3 to, float seconds, EasingTypes easing) =>
        CutscenesManager.IfAny?.Do(CutsceneScript.Glide(CutsceneScript.View("View", from, to), seconds, seconds > 0 ? easing : EasingTypes.None));

    Cutscene Reel(string name)
    {
        var reel = new Cutscene { totalDuration = -1, nextGameplay = GameplaysManager.GameplayTypes.OpenWorld };
        Story.Add(new SceneObject(name) { reel });
        return reel;
    }

    static CutsceneData Cue(Cutscene reel, Direction what)
    {
        var hand = Stagehand.For("Cue", what);
        reel.Owner.Add(hand);
        return CutsceneScript.Tell(hand, nameof(Stagehand.OnCue));
    }

    static Cutscene GoOn(Cutscene before, Talk talk, Cutscene next)
    {
        talk.Last.DontReactivateHUD = true;
        talk.Then(new Direction(() =>
        {
            // It is replaced, not ended, and would remember what it has shown.
            foreach (var entry in before.CutsceneDatas) entry.Started = false;
            DialogsManager.IfAny?.IsInDialog = false;
            CutscenesManager.IfAny?.PlayCutscene(next);
        }));
        return next;
    }
}
