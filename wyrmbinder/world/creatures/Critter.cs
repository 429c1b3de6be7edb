using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A rabbit, a crab or a toad: its object's name says which. It potters about its home, flees from the player and from his
/// finger, and leaves a mold where it has vanished. Its figure has the states "stay", "run" and "escape".
/// </summary>
public sealed partial class Critter : Component, IGoal
{
    public enum States { IDLE, WALK, RUN, ESCAPE }

    public const float RESPAWN_DELAY = 180;
    /// <summary>The square of the distance from which it is seen, and lives.</summary>
    public const float DISAPPEAR_DISTANCE = 4900;
    /// <summary>How far its object is above the ground.</summary>
    public const float Height = 0.165f;

    public float SPEED;
    public SceneObject gfxMdl = null!;
    /// <summary>It digs itself in, instead of running.</summary>
    public bool StayOnEscape;
    /// <summary>Seconds from the fright until it is gone.</summary>
    public float EscapeDelay;
    public bool AddPuff, AddMold = true;
    public SceneObject? CustomMold;
    public string escapeSound = "", runSound = "", moldSound = "";
    public float escapeSoundVolume = 1, runSoundVolume = 1, moldSoundVolume = 1;
    public float escapeSoundDelay, runSoundDelay, moldSoundDelay;
    public bool isRunSound3D;
    /// <summary>Seconds between two runs.</summary>
    public float nextActionTimeMin = 3, nextActionTimeMax = 8;
    /// <summary>It leaps: a run is one play of its clip.</summary>
    public bool runNoLoop;
    /// <summary>It ends its run before it flees.</summary>
    public bool escapeJustOnIdle;
    /// <summary>Above 0, how long a run is.</summary>
    public float nextPosDistMin = -1, nextPosDistMax = -1;

    Animator figure = null!;
    float m_fAnimTimer, nextRunTime, respawnTime = -1;
    bool haveToEscape, movable;

    /// <summary>Each setting begins the state anew.</summary>
    public States State
    {
        get;
        set
        {
            (field, m_fAnimTimer, movable) = (value, TimeManager.time, value != States.IDLE && !runNoLoop);
            if (value == States.RUN) BeginRun();
            else if (value == States.ESCAPE) BeginFlight();
            else figure.CrossFadeFor("stay", runNoLoop ? 0.4f : 0.2f);
        }
    }

    bool IGoal.IsOver => State == States.ESCAPE;

    bool IsGone => respawnTime > 0;

    protected override void WhenCreated()
    {
        (m_kFixedPos, figure) = (Owner.Position, Owner.GetBelow<Animator>(inactiveToo: true).Needed());
        nextRunTime = TimeManager.time + Chance.Range(0, 2);
    }

    protected override void WhenEnabled()
    {
        haveToEscape = false;
        if (!IsGone) State = States.IDLE;
    }

    protected override void EachFrame()
    {
        var now = TimeManager.time;
        if (IsGone)
        {
            if (now > respawnTime) OnRespawn();
            return;
        }
        var square = Tap.SquareToPlayer(Owner);
        gfxMdl.SetActive(square <= DISAPPEAR_DISTANCE);
        if (square > DISAPPEAR_DISTANCE) return;

        if (State == States.RUN) Run(now - m_fAnimTimer);
        if (State == States.ESCAPE) Flee(now - m_fAnimTimer);
        else if (square < 4 && (!escapeJustOnIdle || State == States.IDLE)) State = States.ESCAPE;
        else if (now > nextRunTime) (nextRunTime, State) = (now + Chance.Range(nextActionTimeMin, nextActionTimeMax), States.RUN);
    }

    public void OnTap()
    {
        if (State == States.ESCAPE) return;
        EffectsManager.Instance.AddCritterTap(Owner.Position);
        if (escapeJustOnIdle && State == States.RUN) haveToEscape = true;
        else State = States.ESCAPE;
    }

    /// <summary>It is gone, for some minutes.</summary>
    public void Escape()
    {
        ReportFright();
        // Who digs himself in is below the ground by now. What he leaves must not be, nor he when he is back.
        if (StayOnEscape) Owner.Position = frightenedAt;

        var ground = Owner.Position - new Vector3(0, Height, 0);
        if (AddPuff) EffectsManager.Instance.AddPuff(ground);
        EffectsManager.Instance.AddCollectEffect(ground);
        if (AddMold) LeaveMold(ground + new Vector3(0, 0.015f, 0));
        Sound(moldSound, moldSoundVolume, moldSoundDelay);
        Show(false);
        respawnTime = TimeManager.time + RESPAWN_DELAY;
    }

    public void OnRespawn()
    {
        Show(true);
        (State, respawnTime) = (States.IDLE, -1);
        EffectsManager.Instance.AddCollectEffect(Owner.Position);
    }

    // Unseen it must not take the taps that are meant for its mold.
    void Show(bool isThere)
    {
        gfxMdl.SetActive(isThere);
        Need<Collider>().Enabled = isThere;
    }

    void ReportFright()
    {
        var name = Owner.Name;
        if (name.Contains("Rabbit"))
        {
            AchievementsManager.Instance.AddStep("ScareRabbits", 1);
            Deeds.Report(QuestStep.GenericTaskTypes.ScareRabbit);
        }
        else if (name.Contains("FireToad")) Deeds.Report(QuestStep.GenericTaskTypes.ScareFireToad);
        if (name.Contains("Crab") || name.Contains("Paguro")) Deeds.Report(QuestStep.GenericTaskTypes.ScareCrabs);
    }

    void LeaveMold(Vector3 at)
    {
        if (CustomMold == null) EffectsManager.Instance.AddMold(at);
        else Effects.AddCachedEffect(at, CustomMold, 10, cache: true)?.Send(Messages.Reset, required: true);
    }

    static void Sound(string name, float volume, float delay)
    {
        if (name != "") GameAudioManager.Instance.PlaySoundDelayed(name, volume, delay);
    }
}
