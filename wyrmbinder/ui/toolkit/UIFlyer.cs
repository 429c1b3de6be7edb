/*
 * Lives in a pool and is used again and again. A request rewinds the clip to its start, Play lets
 * it run and signals onPlay, and UpdateFlyer, which has to be called while it runs, gives the
 * flyer back once the clip is through. Stop gives it back early. OnFreed signals onEnd and clears
 * the flags for the next use.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>A small effect of the interface, such as a text that rises and fades. It plays its clip once and is put away.</summary>
public sealed class UIFlyer : IntrusiveListNode<UIFlyer>, IPoolCollectionObject<UIFlyer>
{
    public Signal onPlay = Signal.Create<UIFlyer>();
    public Signal onEnd = Signal.Create<UIFlyer>();

    ClipPlayer flyerAnimation = null!;
    PlayedClip? flyerAnimState;
    /// <summary>
    /// A paused flyer still counts as playing, so both can be true, and Stop works on it too.
    /// </summary>
    bool isPlaying, isPaused;

    public Pool<UIFlyer> Pool { get; set; }
    public bool IsUsed { get; set; }
    public uint InstanceID { get; set; }
    public PoolCollection<UIFlyer> PoolCollection { get; set; }
    public uint OriginalID { get; set; }

    protected override void WhenCreated()
    {
        flyerAnimation = Owner.GetBelow<ClipPlayer>(inactiveToo: true).Needed();
        flyerAnimState = flyerAnimation.Current;
        if (flyerAnimState == null)
        {
            Log.Error($"The flyer \"{Owner.Name}\" has no clip to play.");
            return;
        }
        // Its end is seen by how far it is, so it must not stop there.
        flyerAnimState.Wrap = Wrap.Hold;
        if (!flyerAnimation.IsPlaying) flyerAnimation.Play();
    }

    protected override void WhenDestroyed()
    {
        PoolCollection.OnDestroyed(this);
        Pool.OnDestroyed(this);
    }

    public void Play()
    {
        // Serves as start and as resume: after a pause only the speed comes back, and onPlay is
        // not signalled a second time.
        if (isPlaying && !isPaused) return;
        SetSpeed(1);
        isPaused = false;
        if (isPlaying) return;
        isPlaying = true;
        onPlay.Invoke(this);
    }

    public void Pause()
    {
        if (!isPlaying || isPaused) return;
        // The clip is slowed to nothing, not stopped, so it keeps its place for Play to go on
        // from.
        SetSpeed(0);
        isPaused = true;
    }

    /// <summary>Puts the flyer away at once.</summary>
    public void Stop()
    {
        if (!isPlaying) return;
        if (flyerAnimState != null) flyerAnimState.Progress = 0;
        SetSpeed(0);
        isPlaying = false;
        PoolCollection.Free(this);
    }

    public void UpdateFlyer()
    {
        // Progress is 1 at the clip's end. A flyer without a clip would never get there, so it
        // goes at the first update.
        if (flyerAnimState == null || flyerAnimState.Progress >= 1) PoolCollection.Free(this);
    }

    public void OnInstantiation() => SetSpeed(0);

    public void OnRequested()
    {
        if (flyerAnimState != null)
        {
            flyerAnimation.Play(flyerAnimState.Clip.Name);
            flyerAnimState.Progress = 0;
            // Applies the rewound clip at once, so that the flyer doesn't appear with the last
            // look of its former use.
            flyerAnimation.Sample();
        }
        (isPlaying, isPaused) = (false, false);
    }

    public void OnFreed()
    {
        onEnd.Invoke(this);
        (isPlaying, isPaused) = (false, false);
    }

    void SetSpeed(float speed)
    {
        if (flyerAnimState != null) flyerAnimState.Speed = speed;
    }
}
