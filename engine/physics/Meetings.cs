using System.Numerics;
using System.Runtime.InteropServices;
using Jitter2.Collision;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>What takes all colliders on its object and below it through the world: a mover or a body.</summary>
interface ICarrier;

/// <summary>
/// Who is inside a trigger, and which body has run into what. It is found out once a step, from where everything is by then:
/// who came and went between two steps was never there. Only what has changed since the last step is looked at.
/// </summary>
static class Meetings
{
    /// <summary>A body that went further than this in one step has been placed, not thrown.</summary>
    const float LongestFlight = 3;

    /// <summary>Solid things count as touching within this distance, as they never rest quite against each other.</summary>
    const float Close = 0.02f;

    readonly record struct Pair(Collider One, Collider Other);

    struct Meeting { public long Seen; public int LifeOfOne, LifeOfOther; }

    readonly record struct News(Collider Who, ContactKind Kind, Contact Contact);

    static readonly Dictionary<Pair, Meeting> all = [];
    static readonly List<Collider> news = [], passing = [];
    static readonly List<News> toTell = [];
    static readonly List<Piece> own = [], near = [];
    static readonly List<RayHit> path = [];
    static long step;

    /// <summary>A collider is new, has moved or has changed.</summary>
    public static void Note(Collider collider)
    {
        if (collider.Outline.IsNews) return;
        collider.Outline.IsNews = true;
        news.Add(collider);
    }

    public static void Step()
    {
        Physics.Follow();
        step++;
        foreach (var collider in passing) Note(collider);
        passing.Clear();
        foreach (var pair in all.Keys)
            if (pair.Other.Outline.IsNews) Note(pair.One);
        for (var i = 0; i < news.Count; i++)
            if (news[i].IsOn) Look(news[i]);
        FindPartings();
        foreach (var collider in news) collider.Outline.IsNews = false;
        news.Clear();
        Tell();
    }

    static void Look(Collider collider)
    {
        var (min, max) = (collider.Outline.Min, collider.Outline.Max);
        if (collider.Carrier is not { } carrier)
        {
            // What can't move by itself only makes those who can look again.
            var waking = new Waking();
            Physics.Tree.Query(ref waking, new JBoundingBox(min, max));
            return;
        }
        Physics.Gather(min - new Vector3(Close), max + new Vector3(Close), Layers.Everything, near);
        var met = default(Collider);
        foreach (ref readonly var piece in Physics.Span(near))
        {
            var other = piece.Collider;
            if (other == met || !CanMeet(collider, carrier, other, out var within)) continue;
            var (low, high) = piece.Bounds;
            own.Clear();
            collider.Gather(low - new Vector3(Close), high + new Vector3(Close), own);
            foreach (ref readonly var mine in Physics.Span(own))
            {
                if (mine.GapTo(piece, out var point, out var normal) >= within) continue;
                Meet(collider, other, point, normal);
                met = other;
                break;
            }
        }
        if (carrier is RigidBody) LookBack(collider, carrier, (min + max) / 2);
    }

    /// <summary>What is fast may have flown right through something since the last step.</summary>
    static void LookBack(Collider collider, ICarrier carrier, Vector3 middle)
    {
        var before = collider.Outline.Before ?? middle;
        collider.Outline.Before = middle;
        var way = Vector3.Distance(before, middle);
        if (way is < 0.05f or > LongestFlight) return;
        Physics.RayAll(before, middle - before, way, Layers.Everything, path);
        foreach (var hit in path)
            if (CanMeet(collider, carrier, hit.Collider, out _)) Meet(collider, hit.Collider, hit.Point, hit.Normal);
        if (path.Count > 0) passing.Add(collider);
    }

    static bool CanMeet(Collider collider, ICarrier carrier, Collider other, out float within)
    {
        var isTrigger = collider.IsTrigger || other.IsTrigger;
        within = isTrigger ? 0 : Close;
        var otherCarrier = other.Carrier;
        return otherCarrier != carrier && (isTrigger || carrier is RigidBody || otherCarrier is RigidBody);
    }

    static void Meet(Collider collider, Collider other, Vector3 point, Vector3 normal)
    {
        var isTurned = other.Carrier != null && other.Serial < collider.Serial;
        var pair = isTurned ? new Pair(other, collider) : new Pair(collider, other);
        ref var meeting = ref CollectionsMarshal.GetValueRefOrAddDefault(all, pair, out var isKnown);
        var (lifeOfOne, lifeOfOther) = (pair.One.Outline.Life, pair.Other.Outline.Life);
        var isNew = !isKnown || meeting.LifeOfOne != lifeOfOne || meeting.LifeOfOther != lifeOfOther;
        meeting = new() { Seen = step, LifeOfOne = lifeOfOne, LifeOfOther = lifeOfOther };
        if (!isNew) return;
        var kind = collider.IsTrigger || other.IsTrigger ? ContactKind.Entered : ContactKind.Touched;
        toTell.Add(new(collider, kind, new(other, point, normal)));
        toTell.Add(new(other, kind, new(collider, point, -normal)));
    }

    static void FindPartings()
    {
        foreach (var (pair, meeting) in all)
        {
            var (one, other) = pair;
            if (meeting.Seen == step) continue;
            if (one.IsOn && other.IsOn && one.Outline.Life == meeting.LifeOfOne && other.Outline.Life == meeting.LifeOfOther)
            {
                if (!one.Outline.IsNews && !other.Outline.IsNews) continue;
                if (one.IsTrigger || other.IsTrigger)
                {
                    toTell.Add(new(one, ContactKind.Left, new(other, default, default)));
                    toTell.Add(new(other, ContactKind.Left, new(one, default, default)));
                }
            }
            all.Remove(pair); // who was switched off leaves without a word
        }
    }

    static void Tell()
    {
        foreach (var (who, kind, contact) in toTell)
        {
            // Someone who heard of this step before may have switched them off.
            if (!who.IsOn || !contact.Other.IsOn) continue;
            // Only who did the touching feels it.
            if (kind != ContactKind.Touched || who.Carrier is RigidBody) contact.Tell(who.Owner, kind);
        }
        toTell.Clear();
    }

    /// <summary>Of those who are destroyed, too: while the clock stands still no step does that.</summary>
    public static void ForgetSurroundings()
    {
        news.RemoveAll(static collider => collider.IsDestroyed);
        passing.RemoveAll(static collider => collider.IsDestroyed);
        foreach (var pair in all.Keys)
            if (pair.One.IsDestroyed || pair.Other.IsDestroyed) all.Remove(pair);
        own.Clear();
        near.Clear();
        path.Clear();
    }

    public static void Reset()
    {
        all.Clear();
        news.Clear();
        passing.Clear();
        toTell.Clear();
    }

    struct Waking : ISink<IDynamicTreeProxy>
    {
        public readonly void Add(in IDynamicTreeProxy proxy)
        {
            if (proxy is Outline { Collider: { Carrier: not null } collider }) Note(collider);
        }
    }
}
