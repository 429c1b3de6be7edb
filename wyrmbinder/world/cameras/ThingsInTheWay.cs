using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Whatever reaches into the room between the lens and the hero fades away, unless somebody stands on it.
/// That room is wide at the lens, where a twig fills the picture, and narrower than he is where he stands.
/// For what he works on it is as narrow everywhere.
/// </summary>
sealed class ThingsInTheWay(SceneObject eye)
{
    /// <summary>Half faded, a fir is a grey film over the picture, so that is over soon.</summary>
    const float SecondsToFade = 0.06f;
    /// <summary>How far the room reaches around the line from the lens to his neck.</summary>
    const float AroundLens = 1.2f, AroundHim = 0.25f, ToHisNeck = 0.35f;
    /// <summary>What is left of a tree under whose branches he stands: what he runs into has to be seen.</summary>
    const float HangsOverHim = 0.35f;
    /// <summary>What was in the way stays away for so long, or it would flicker while he looks round.</summary>
    const float SecondsAway = 0.3f;
    /// <summary>What he works on reaches into a ball before his knees, which is below the sign over it.</summary>
    const float AroundWork = 0.8f;

    readonly List<ModelView> near = [];
    readonly List<Collider> holding = [];
    /// <summary>Him, and what somebody stands on.</summary>
    readonly List<SceneObject> solid = [];
    /// <summary>The pieces of what he works on. They fade as one.</summary>
    readonly List<SceneObject> pieces = [];
    /// <summary>How much is left of each thing.</summary>
    readonly Dictionary<SceneObject, float> inTheWay = [];
    /// <summary>How much of each is seen now, and what is to be left of it until when.</summary>
    readonly Dictionary<SceneObject, (float Share, float Left, float Until)> faded = [];

    /// <summary>Where he works.</summary>
    public Vector3? Work { get; set; }

    /// <param name="head">Its top.</param>
    /// <param name="isSteered">The player has him in his hands, so nobody is to stand before him.</param>
    public void Fade(SceneObject followed, Vector3 head, bool isSteered)
    {
        Find(followed, head - new Vector3(0, ToHisNeck, 0), isSteered);
        var now = TimeManager.time;
        foreach (var (thing, left) in inTheWay)
        {
            // Whoever passes by comes back at once.
            var stays = thing.GetBelow<ModelView>() is { HasLegs: true } ? 0 : SecondsAway;
            faded[thing] = (faded.TryGetValue(thing, out var known) ? known.Share : 1, left, now + stays);
        }
        foreach (var (thing, (before, left, until)) in faded)
        {
            var share = before.Towards(now <= until ? left : 1, TimeManager.deltaTime / SecondsToFade);
            Show(thing, before, share);
            if (share == 1) faded.Remove(thing);
            else faded[thing] = (share, left, until);
        }
    }

    /// <summary>Another camera takes over, and everything is solid again.</summary>
    public void Clear()
    {
        foreach (var (thing, (share, _, _)) in faded) Show(thing, share, 1);
        faded.Clear();
    }

    /// <summary>With all that it carries, but for what somebody else makes fade.</summary>
    static void Show(SceneObject thing, float before, float share)
    {
        if (thing.Get<ModelView>() is { } view && (view.Tint.A == before || view.Tint.A == 1)) view.Tint = view.Tint.WithAlpha(share);
        thing.Get<Particles>()?.Shown = share;
        for (var i = 0; i < thing.Children.Count; i++) Show(thing.Children[i], before, share);
    }

    void Find(SceneObject followed, Vector3 neck, bool isSteered)
    {
        inTheWay.Clear();
        var way = neck - eye.Position;
        ModelView.Near(eye.Position + way / 2, way.Length() / 2 + AroundLens, near);
        FindFloors(followed);
        FindWork();
        foreach (var view in near)
        {
            var whole = WholeOf(view.Owner);
            // A bow on somebody's back makes him no wider.
            if (whole.GetBelow<ModelView>() is { HasLegs: true } body && (body != view || !isSteered)) continue;
            if (!IsSolid(whole) && IsInTheRoom(view, neck, pieces.Contains(whole) ? AroundHim : AroundLens))
                inTheWay[whole] = Vector3.Dot(whole.Position - neck, way with { Y = 0 }) > 0 ? HangsOverHim : 0;
        }
        var hidesHim = false;
        foreach (var piece in pieces) hidesHim |= inTheWay.ContainsKey(piece);
        if (hidesHim)
            foreach (var piece in pieces) inTheWay.TryAdd(piece, 0);
        if (inTheWay.Count > 0) AddWhatHangsOnThem();
    }

    void FindWork()
    {
        pieces.Clear();
        if (Work is not { } place) return;
        place.Y += 0.3f;
        foreach (var view in near)
            if (view.ReachesInto(place, AroundWork) && WholeOf(view.Owner) is var whole && whole.GetBelow<ModelView>() is not { HasLegs: true } && !IsSolid(whole))
                pieces.Add(whole);
    }

    void FindFloors(SceneObject followed)
    {
        solid.Clear();
        solid.Add(followed);
        foreach (var view in near)
            if (view.HasLegs && Physics.Ray(view.Owner.Position + Vector3.UnitY / 2, -Vector3.UnitY, 1, Layers.Mask(WorldCamera.GroundLayer)) is { } floor)
                solid.Add(floor.Collider.Owner);
    }

    /// <summary>The star in a stone would stay behind in the air.</summary>
    void AddWhatHangsOnThem()
    {
        foreach (var view in near)
        {
            if (WholeOf(view.Owner) != view.Owner || IsSolid(view.Owner)) continue;
            Physics.Near(view.Owner.Position, 0.05f, Layers.Mask(Layers.Default, WorldCamera.GroundLayer), holding);
            foreach (var body in holding)
                if (inTheWay.TryGetValue(body.Owner, out var left)) inTheWay.TryAdd(view.Owner, left);
        }
    }

    bool IsSolid(SceneObject whole)
    {
        foreach (var one in solid)
            if (Belongs(one, whole)) return true;
        return false;
    }

    bool IsInTheRoom(ModelView view, Vector3 neck, float aroundLens)
    {
        var length = Vector3.Distance(eye.Position, neck);
        // Most of it is before the lens: what is behind it isn't seen.
        for (float away = AroundLens / 2, wide; away < length - AroundHim; away += wide)
        {
            wide = float.Lerp(aroundLens, AroundHim, away / length);
            if (view.ReachesInto(Vector3.Lerp(eye.Position, neck, away / length), wide)) return true;
        }
        return false;
    }

    static bool Belongs(SceneObject? thing, SceneObject to) => thing != null && (thing == to || Belongs(thing.Parent, to));

    /// <summary>What belongs together fades together: a sign before a tent, or a basket around a flame.</summary>
    static SceneObject WholeOf(SceneObject part)
    {
        for (var above = part; above != null; above = above.Parent)
            if (above.Get<Collider>() is { IsTrigger: false }) return above;
        return part;
    }
}
