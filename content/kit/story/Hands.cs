using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// The hands of whom the player steers. They do what he clicks, one thing after another: he goes there, puts his sword away and
/// works. When the player runs on, what was begun is done, and what was not is given up.
/// </summary>
sealed class Hands : Component
{
    const float Pace = 6, NearEnough = 0.15f, Longest = 2.6f, SecondsUntilStuck = 0.25f, Turning = 12, DeepestStep = 0.8f;
    /// <summary>Who clicks on something while he runs there stops soon.</summary>
    const float Patience = 1.5f;

    readonly Queue<Task> waiting = [];
    Routine? busy;
    Animator? figure;
    WorldPlayer? hero;
    string idle = "", gait = "";

    /// <param name="Place">What he works on.</param>
    /// <param name="From">Where he stands. Without it he steps up from where he is.</param>
    /// <param name="GivesUp">He has not even begun.</param>
    public readonly record struct Task(Craft Craft, Vector3 Place, Mark? From, Action Begins, Action Lands, Action GivesUp);

    public static Hands? OfThePlayer => WorldGame.IfAny?.PlayerTransform is { } one ? one.Get<Hands>() ?? one.Add<Hands>() : null;

    /// <summary>Something else has the player's attention, or he runs.</summary>
    public bool IsCalledAway => IsRunning || !IsInTheOpen;

    bool IsRunning => hero != null ? hero.State != WorldPlayer.States.IDLE : figure!.IsSet("Running");

    /// <summary>He does not run about then, but finishes what is before him.</summary>
    static bool IsTalking => Attention.IsOn(Sight.Talk);

    static bool IsInTheOpen => Attention.IsOn(Sight.Road) && !Attention.IsOn(Sight.Cutscene);

    public void Do(Task task)
    {
        waiting.Enqueue(task);
        if (busy is not { IsDone: false }) busy = Start(Work());
    }

    protected override void WhenCreated()
    {
        (hero, figure) = (Get<WorldPlayer>(), Owner.GetBelow<Animator>(inactiveToo: true));
        (idle, gait) = hero != null ? ("Pla_idle_simple", "Pla_run") : ("Ysolde_Idle", "Ysolde_Run");
    }

    protected override void WhenDisabled() => GiveUp();

    void GiveUp()
    {
        while (waiting.TryDequeue(out var task)) task.GivesUp();
    }

    IEnumerator<Wait> Work()
    {
        for (var waited = 0f; waited < Patience && IsRunning; waited += Time.Delta) yield return Wait.Frame;
        while (!IsCalledAway && waiting.TryPeek(out var task))
        {
            WorldGame.Instance.Cam.LookAtWork(task.Place);
            var left = Owner.Position;
            for (var way = Go(task); way.MoveNext(); left = Owner.Position)
            {
                yield return Wait.Frame;
                // Somebody has put him elsewhere.
                if (Vector3.Distance(left, Owner.Position) > 1) GiveUp();
            }
            if (IsCalledAway || waiting.Count == 0) break;
            waiting.Dequeue();
            hero?.PutUpArms();
            Play(task.Craft.State, 0.12f);
            task.Begins();
            var passed = 0f;
            for (; passed < task.Craft.Lands && !IsCalledAway; passed += Time.Delta)
            {
                Face(task);
                yield return Wait.Frame;
            }
            GameAudioManager.Instance?.PlaySound(task.Craft.Sound.Name);
            Effects.AddCachedEffect(task.Place, task.Craft.Crumbs, 1, cache: true);
            task.Lands();
            for (; passed < task.Craft.Motion.Length && !IsCalledAway; passed += Time.Delta) yield return Wait.Frame;
        }
        GiveUp();
        // A fight and a scene tell him themselves what to do.
        if (IsInTheOpen && !IsRunning) Play(idle, 0.25f);
    }

    IEnumerator<Wait> Go(Task task)
    {
        var (isWalking, stuck) = (false, 0f);
        for (var seconds = 0f; seconds < Longest && stuck < SecondsUntilStuck && !IsCalledAway && waiting.Count > 0 && !IsTalking; seconds += Time.Delta)
        {
            var (from, way) = (Owner.Position, (task.From is { } mark ? mark.At : task.Place) - Owner.Position);
            way.Y = 0;
            var left = way.Length() - (task.From == null ? task.Craft.Reach : 0);
            if (left < NearEnough) break;
            way = Vector3.Normalize(way);
            if (!IsGroundAhead(way)) break;
            if (!isWalking) Play(gait, 0.12f);
            isWalking = true;
            Owner.Rotation = Quaternion.Slerp(Owner.Rotation, Angles.Look(way), Math.Min(1, Turning * Time.Delta));
            (hero?.GetController() ?? Get<Mover>())?.Walk(way * Math.Min(Pace, left / Math.Max(Time.Delta, 0.001f)));
            stuck = Vector3.Dot(Owner.Position - from, way) < 0.3f * Pace * Time.Delta ? stuck + Time.Delta : 0;
            yield return Wait.Frame;
        }
    }

    /// <summary>What he works on may hang over a ravine.</summary>
    bool IsGroundAhead(Vector3 way) =>
        Physics.Ray(Owner.Position + way * 0.5f + Vector3.UnitY, -Vector3.UnitY, 1 + DeepestStep, Layers.Mask(WorldCamera.GroundLayer)) != null;

    void Face(Task task)
    {
        var way = (task.Place - Owner.Position) with { Y = 0 };
        if (task.From is { } mark) way = Vector3.Transform(Vector3.UnitZ, Angles.Turn(mark.Yaw));
        if (way.LengthSquared() > 0.01f) Owner.Rotation = Quaternion.Slerp(Owner.Rotation, Angles.Look(way), Math.Min(1, Turning * Time.Delta));
    }

    void Play(string clip, float seconds)
    {
        figure!.Set("CanStop", false);
        figure.Speed = clip == gait ? 1.3f : 1;
        figure.CrossFadeFor(clip, seconds);
    }
}
