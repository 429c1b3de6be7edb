/*
 * Counts taps down until the object falls. Crumble takes a tap and either shakes it or calls Fall,
 * which plays the clip and starts Land; that raises OnFall, reports to the quests and, with
 * SaveAndLoad, remembers the fall. On a later visit WhenStarted goes through SkipFall, which shows
 * the end of the clip and raises OnFall without a report. Restore takes back the fall and its
 * memory.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Something rotten that shakes at each tap, and falls at the last.</summary>
public sealed class CrumbleObject : Component, IGoal
{
    const float BetweenTaps = 0.3f;

    public int TapTimes;
    public ClipPlayer Anim = null!;
    public ObjectClip FallClip = null!, CrumbleClip = null!;
    /// <summary>When it has landed, and at once when it lies from an earlier visit.</summary>
    public Signal OnFall = Signal.CreateVoid();
    public bool SaveAndLoad;
    public string tapSoundName = "", crumbleSoundName = "", thudSoundName = "";
    public float crumbleSoundDelay, thudSoundDelay;
    /// <summary>Glows as long as it stands.</summary>
    public SceneObject distanceEffect = null!;

    int m_iCurrentTapTimes;
    /// <summary>
    /// Time of the last tap that counted. Starting at -1 lets even a tap at time 0 through, since 0
    /// - (-1) = 1 is more than 0.3.
    /// </summary>
    float m_fAnimTime = -1;
    Routine? landing;

    public bool Fallen { get; private set; }

    bool IGoal.IsOver => Fallen;

    protected override void WhenStarted()
    {
        m_iCurrentTapTimes = TapTimes;
        if (SaveAndLoad && Owner.Was(nameof(Fallen))) SkipFall();
    }

    public void Crumble()
    {
        if (Fallen || !WorldGame.CanInteractWithWorld || TimeManager.time - m_fAnimTime < BetweenTaps) return;
        m_fAnimTime = TimeManager.time;
        // With TapTimes 3, two taps shake it and the third fells it; with 1 or less, the first
        // does.
        if (--m_iCurrentTapTimes <= 0) Fall();
        else Start(Shake());
    }

    public void Fall()
    {
        Fallen = true;
        distanceEffect.SetActive(false);
        Play(FallClip);
        Sound(crumbleSoundName, crumbleSoundDelay);
        Sound(thudSoundName, thudSoundDelay);
        // Fall can be called again before the landing; two routines would raise OnFall and report
        // twice.
        landing?.Stop();
        landing = WorldGame.Instance.Start(Land());
    }

    public void SkipFall()
    {
        Fallen = true;
        distanceEffect.SetActive(false);
        Anim.Clip = FallClip;
        // Plays whatever clip is set, so FallClip has to be assigned first.
        Anim.SkipToEnd();
        OnFall.Invoke();
    }

    /// <summary>It stands again.</summary>
    public void Restore()
    {
        Log.Info("crumble restore");
        // A landing still under way would otherwise raise OnFall and remember the fall after the
        // object stands again.
        landing?.Stop();
        Owner.Remember(nameof(Fallen), false);
        (Fallen, m_iCurrentTapTimes) = (false, TapTimes);
        distanceEffect.SetActive(true);
        Play(CrumbleClip);
    }

    IEnumerator<Wait> Shake()
    {
        Play(CrumbleClip);
        Sound(tapSoundName, 0);
        distanceEffect.SetActive(false);
        yield return Wait.Seconds(0.15f);
        // Fall may be called within these 0.15 seconds, and then the glow must stay off.
        distanceEffect.SetActive(!Fallen);
    }

    IEnumerator<Wait> Land()
    {
        yield return Wait.Seconds(FallClip.Length);
        OnFall.Invoke();
        yield return Wait.Seconds(0.25f);

        // In one frame: what lies already on the next visit tells no quest.
        Deeds.ReportTouch(Owner);
        if (SaveAndLoad) Owner.Remember(nameof(Fallen));
    }

    void Play(ObjectClip clip)
    {
        Anim.Stop();
        Anim.Clip = clip;
        Anim.Play();
    }

    static void Sound(string name, float delay)
    {
        if (name != "") GameAudioManager.Instance.PlaySoundDelayed(name, delay);
    }
}
