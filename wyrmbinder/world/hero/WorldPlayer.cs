using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The hero in the open world. He runs where the camera looks as long as he is told to, cheers at a new level, and stands by
/// while he fishes. It is enabled only in that mode, and not while the companion has the player's attention.
/// </summary>
public sealed partial class WorldPlayer : Logic
{
    public enum States
    {
        IDLE, WALK, RUN, RAISE_SWORD, FISHING_IDLE, FISHING_HURRY, FISHING_RIGHT, FISHING_LEFT, FISHING_RETRIEVE, FISHING_REWARD,
    }

    const float SecondsToRaiseSword = 2.5f;
    static readonly StateId idleAnim = "Pla_idle_simple", runAnim = "Pla_run", raiseSwordAnim = "Pla_happy_raise_sword";

    FSMObject<WorldPlayer, States> fsm;
    Mover m_pController = null!;
    Character character = null!;
    Animator m_pAnimator = null!;
    SceneObject? lightsManager;
    float startRaise;
    bool m_bWaitForCrossFade, firstTime = true;

    static WorldPlayer()
    {
        Scenes.Ended += static () => DontReset = false;
        Game.Forgotten += static () => (RunSpeed, RotationSpeed, RunAnimationSpeed) = (6, 6, 1.48f);
    }

    public WorldPlayer() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.OpenWorld, false);

    /// <summary>Metres per second.</summary>
    public static float RunSpeed { get; set; } = 6;
    /// <summary>How quickly he turns to where the camera looks.</summary>
    public static float RotationSpeed { get; set; } = 6;
    public static float RunAnimationSpeed { get; set; } = 1.48f;
    /// <summary>The next time that he takes over, the view stays where it is.</summary>
    public static bool DontReset { get; set; }

    public SceneObject Sword = null!, Shield = null!, Scabbard = null!, BackStuff = null!;
    /// <summary>What flies at him in a fight hits this.</summary>
    public SceneObject projectilesCollider = null!;

    public Mover GetController() => m_pController;
    public Character Character => character;
    public ArtifactsGfxManager? ArtifactsGfxManager => Get<ArtifactsGfxManager>();

    public States State
    {
        get => fsm.State;
        set
        {
            if (value != fsm.State) fsm.State = value;
        }
    }

    bool HasBegun => !firstTime;

    /// <param name="bForced">Also while the player's input is locked: for lessons.</param>
    public void Run(bool bForced)
    {
        if (HasBegun && (bForced || WorldGame.Instance.Cam.InputEnabled) && State is not States.RAISE_SWORD) State = States.RUN;
    }

    public void Stop()
    {
        // Neither a pause nor the key for running takes the rod out of his hands.
        if (HasBegun && State is not States.RAISE_SWORD && !IsFishing) State = States.IDLE;
    }

    public void GoIdle() => GoIdle(0.25f);

    internal void GoIdle(float seconds)
    {
        fsm.State = States.IDLE;
        m_pAnimator.CrossFadeFor(idleAnim, seconds);
    }

    /// <summary>
    /// Puts his arms on his back for a scene in which he talks. He takes them again as soon as he stands or runs by himself.
    /// </summary>
    public void IdleCutscene()
    {
        PutUpArms();
        m_pAnimator.Play("Pla_idle_cutscene");
    }

    /// <summary>Puts his arms on his back, and leaves it to others what he does with his hands.</summary>
    public void PutUpArms()
    {
        BackStuff.SetActive(true);
        ShowArms(false);
        Scabbard.SetActive(false);
    }

    /// <summary>Has them in his hands again.</summary>
    public void TakeArms()
    {
        BackStuff.SetActive(false);
        Scabbard.SetActive(true);
        ShowArms(true);
    }

    protected override void WhenCreated()
    {
        BackStuff.SetActive(false);
        Owner.Add<CharacterFootStepController>();
        Owner.SetLayerBelow(Owner.Layer);
        lightsManager = Scenes.FindTagged("LightsManager");
        (m_pController, character) = (Need<Mover>(), Need<Character>());
        m_pController.Enabled = false;
        m_pAnimator = Owner.Child("jory").Needed().GetBelow<Animator>(inactiveToo: true).Needed();
        SetUpFishingRod();

        (fsm.target, fsm.timeSource) = (this, TimeManager.Instance.MasterSource);
        fsm.AddState(States.IDLE, static (self, _) => self.BeginIdle(), static (self, _) => self.StandStill(), null);
        fsm.AddState(States.RUN, static (self, time) => self.BeginRun(time), static (self, time) => self.KeepRunning(time),
            static (self, _) => self.m_pAnimator.Set("Running", false));
        fsm.AddState(States.RAISE_SWORD, static (self, time) => self.RaiseSword(time), static (self, time) => self.LowerSword(time), null);
        AddFishingStates();
        fsm.State = States.IDLE;
    }

    protected override void WhenStarted()
    {
        if (m_pFishingRod != null) HoldWhatHeCatches();
        Start(PutOnArtifacts());
    }

    protected override void EachFrame()
    {
        if (Manners.FreeHand.MustGo) Stop();
        else if (Controls.Run.IsDown || Controls.AlsoRun.IsDown) Run(false);
        else if (Controls.Run.WentUp || Controls.AlsoRun.WentUp) Stop();
        fsm.Update();
    }

    static IEnumerator<Wait> PutOnArtifacts()
    {
        while (ArtifactsManager.IfAny == null) yield return Wait.Frame;
        ArtifactsManager.Instance.RefreshArtifacts();
    }

    void BeginIdle()
    {
        TakeArms();
        m_pAnimator.Speed = 0.85f;
        FadeTo(idleAnim);
    }

    void StandStill()
    {
        FadeWhenPossible(idleAnim);
        m_pController.Move(WorldGame.Fall);
    }

    void RaiseSword(float time)
    {
        TakeArms();
        m_pAnimator.CrossFadeFor(raiseSwordAnim, 0.1f);
        startRaise = time;
    }

    void LowerSword(float time)
    {
        if (time - startRaise > SecondsToRaiseSword) State = States.IDLE;
    }

    void FadeTo(StateId anim)
    {
        m_bWaitForCrossFade = m_pAnimator.IsFading;
        if (!m_pAnimator.IsFading && !m_pAnimator.Current.Is(anim)) m_pAnimator.CrossFadeFor(anim, 0.2f);
    }

    void FadeWhenPossible(StateId anim)
    {
        if (!m_bWaitForCrossFade || m_pAnimator.IsFading) return;
        m_bWaitForCrossFade = false;
        if (!m_pAnimator.Current.Is(anim)) m_pAnimator.CrossFadeFor(anim, 0.2f);
    }

    void ShowArms(bool value)
    {
        Shield.SetActive(value);
        Sword.SetActive(value);
    }

    // A scene in which he talked may end in a fight.
    void OnGameplayChanged(GameplaysManager.GameplayTypes mode)
    {
        if (mode == GameplaysManager.GameplayTypes.Fight) TakeArms();
    }

    void OnLevelUp() => character.OnForceHealthTo(character.HpMax);

    void OnLevelUpAnim()
    {
        EffectsManager.Instance.AddLevelUpEffect();
        if (HasBegun && State is not (States.FISHING_IDLE or States.FISHING_REWARD)) State = States.RAISE_SWORD;
    }

    void OnRevive()
    {
        if (!Attention.IsOn(Sight.Road)) return;
        fsm.State = States.IDLE;
        // The fighter in him hears of it too, and may take his guard before this frame is over.
        m_bWaitForCrossFade = true;
    }
}
