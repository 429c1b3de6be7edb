using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Fades away what hides the view without stopping the camera: whatever is drawn between it and the hero,
/// and whatever comes so near to the lens that it would fill the picture.
/// </summary>
sealed class ThingsInTheWay(Camera lens)
{
    /// <summary>Half faded, a fir is a grey film over the picture, so that is over soon.</summary>
    const float SecondsToFade = 0.12f;
    /// <summary>What is to be seen of him, below the top of his head.</summary>
    const float ToHisFace = 0.1f, ToHisChest = 0.6f, ToHisBelt = 0.9f, ToHisArms = 0.2f;
    /// <summary>So much beside him it is still in the way if it already was.</summary>
    const float Beside = 0.35f;
    /// <summary>A ball before the lens, in which there is to be nothing.</summary>
    const float Ahead = 0.9f, AroundLens = 1.1f;
    /// <summary>A tree beside the lens may not cover so many of some places all over the picture, or fewer once it has faded.</summary>
    const int Columns = 7, Rows = 4, Covered = 5, StillCovered = 3;
    /// <summary>Beside the lens is what is nearer than this share of the way to him.</summary>
    const float BesideLens = 0.72f;
    /// <summary>How near to the lens somebody fades, and how near he can't be seen at all. Nobody wants to see half a head.</summary>
    const float NearForABody = 1.75f, TooNearForABody = 1.35f;

    /// <summary>
    /// What is left of a tree before which he stands and which hangs over him, or of a statue on whose foot he has stepped:
    /// what he runs into has to be seen.
    /// </summary>
    const float TouchesHim = 0.35f;

    /// <summary>Above the hero's feet. What begins higher hangs on something.</summary>
    const float Hangs = 0.5f;

    readonly List<ModelView> near = [], faded = [];
    /// <summary>And how much is left of each.</summary>
    readonly Dictionary<ModelView, float> inTheWay = [];
    readonly List<Collider> holding = [];
    readonly SceneObject eye = lens.Owner;
    readonly Vector3[] places = new Vector3[Columns * Rows];
    (Vector3 Eye, Vector3 Head) now;

    /// <param name="head">Its top.</param>
    /// <param name="isSteered">The player has him in his hands, so nobody is to stand before him.</param>
    public void Fade(SceneObject followed, Vector3 head, bool isSteered)
    {
        now = (eye.Position, head);
        Find(followed, isSteered);
        foreach (var view in inTheWay.Keys)
            if (!faded.Contains(view)) faded.Add(view);
        for (var i = faded.Count - 1; i >= 0; i--)
        {
            var (view, left) = (faded[i], inTheWay.GetValueOrDefault(faded[i], 1));
            Show(view, view.Tint.A.Towards(left, TimeManager.deltaTime / SecondsToFade));
            if (view.Tint.A == 1) faded.RemoveAt(i);
        }
    }

    /// <summary>Another camera takes over, and everything is solid again.</summary>
    public void Clear()
    {
        foreach (var view in faded) Show(view, 1);
        faded.Clear();
    }

    static void Show(ModelView view, float share)
    {
        view.Tint = view.Tint.WithAlpha(share);
        ShowFlames(view.Owner, share);
    }

    /// <summary>They would go on burning on nothing.</summary>
    static void ShowFlames(SceneObject on, float share)
    {
        on.Get<Particles>()?.Shown = share;
        for (var i = 0; i < on.Children.Count; i++) ShowFlames(on.Children[i], share);
    }

    void Find(SceneObject followed, bool isSteered)
    {
        inTheWay.Clear();
        var beside = BesideLens * Vector3.Distance(now.Eye, now.Head);
        for (var i = 0; i < places.Length; i++)
            places[i] = lens.FromViewport(new((i % Columns + 0.5f) / Columns, (i / Columns + 0.5f) / Rows, beside));
        var floor = WhatHeStandsOn(followed);
        ModelView.Near((now.Head + now.Eye) / 2, Vector3.Distance(now.Head, now.Eye) / 2 + AroundLens, near);
        foreach (var view in near)
        {
            if (view.Owner.Layer == Layers.Interface || float.IsFinite(view.SeenWithin) || Belongs(view.Owner, followed)) continue;
            var isUnderHim = floor != null && (Belongs(view.Owner, floor) || Belongs(floor, view.Owner));
            if (isUnderHim && floor!.Layer == WorldCamera.GroundLayer) continue;
            if (!view.HasLegs)
            {
                if (Hides(view) || (isSteered && (HidesHisLegs(view) || FillsThePicture(view))))
                    AddWithAllItCarries(WholeOf(view.Owner), isUnderHim || IsBehindHim(view) ? TouchesHim : 0);
            }
            else if (isSteered && MostOf(view.Owner, faded.Contains(view)) is { } most) AddWithAllItCarries(WholeOf(view.Owner), 0, most);
        }
        if (inTheWay.Count > 0) AddWhatHangsOnThem(followed);
    }

    /// <summary>The star in a stone would stay behind in the air.</summary>
    void AddWhatHangsOnThem(SceneObject followed)
    {
        foreach (var view in near)
        {
            if (view.HasLegs || view.Owner.Layer == Layers.Interface || view.Bounds.Min.Y < followed.Position.Y + Hangs) continue;
            if (inTheWay.ContainsKey(view) || Belongs(view.Owner, followed)) continue;
            Physics.Near(view.Owner.Position, 0.05f, Layers.Mask(Layers.Default, WorldCamera.GroundLayer), holding);
            foreach (var body in holding)
                if (body.Owner.GetBelow<ModelView>() is { } holder && inTheWay.TryGetValue(holder, out var left))
                    AddWithAllItCarries(view.Owner, left);
        }
    }

    bool IsBehindHim(ModelView view) => Vector3.Dot(view.Owner.Position - now.Head, (now.Head - now.Eye) with { Y = 0 }) > 0;

    static SceneObject? WhatHeStandsOn(SceneObject followed) =>
        Physics.Ray(followed.Position + Vector3.UnitY / 2, -Vector3.UnitY, 1,
            Layers.Mask(Layers.Default, WorldCamera.GroundLayer))?.Collider.Owner;

    static bool Belongs(SceneObject thing, SceneObject to)
    {
        for (var above = thing; above != null; above = above.Parent)
            if (above == to) return true;
        return false;
    }

    /// <summary>What belongs together fades together: a sign before a tent, or a basket around a flame.</summary>
    static SceneObject WholeOf(SceneObject part)
    {
        const int Deepest = 3;
        var above = part;
        for (var i = 0; i < Deepest && above != null; i++, above = above.Parent)
            if (above.Get<Collider>() is { IsTrigger: false }) return above;
        return part;
    }

    /// <param name="left">What is left of it when it has faded.</param>
    /// <param name="most">How much of it may be seen now.</param>
    void AddWithAllItCarries(SceneObject thing, float left, float most = 1)
    {
        if (thing.Get<ModelView>() is { } view && (view.Tint.A == 1 || faded.Contains(view)))
        {
            inTheWay[view] = MathF.Min(left, inTheWay.GetValueOrDefault(view, 1));
            if (view.Tint.A > most) Show(view, most);
        }
        for (var i = 0; i < thing.Children.Count; i++) AddWithAllItCarries(thing.Children[i], left, most);
    }

    bool Hides(ModelView view)
    {
        var (from, head) = now;
        var (chest, side) = (head - new Vector3(0, ToHisChest, 0), eye.Right * (faded.Contains(view) ? Beside : ToHisArms));
        return IsBetween(head - new Vector3(0, ToHisFace, 0)) || IsBetween(chest + side) || IsBetween(chest - side)
            || view.ReachesInto(from + eye.Forward * Ahead, AroundLens);

        // From within a tent one doesn't see its walls, but the sign before it.
        bool IsBetween(Vector3 point) => view.IsBetween(from, point) || view.IsBetween(point, from);
    }

    /// <summary>All of them, up to his belt.</summary>
    bool HidesHisLegs(ModelView view) => view.IsBetween(now.Eye, now.Head - new Vector3(0, ToHisBelt, 0));

    /// <summary>Houses stay: one doesn't expect to see through them.</summary>
    bool FillsThePicture(ModelView view) => WholeOf(view.Owner).Layer != WorldCamera.GroundLayer
        && view.CountHidden(now.Eye, places) >= (faded.Contains(view) ? StillCovered : Covered);

    /// <summary>If somebody is in the way, how much may be seen of him at once: less and less right before the lens.</summary>
    float? MostOf(SceneObject who, bool hasFaded)
    {
        const float Neck = 1.3f, Tall = 1.6f, Behind = 0.35f;
        var ((from, head), feet) = (now, who.Position);
        var away = Vector3.Distance(from, feet with { Y = Math.Clamp(from.Y, feet.Y, feet.Y + Neck) });
        if (away < NearForABody) return Math.Max(0, (away - TooNearForABody) / (NearForABody - TooNearForABody));
        var (way, toHim) = ((from - head) with { Y = 0 }, (feet - head) with { Y = 0 });
        var along = Vector3.Dot(toHim, way) / Math.Max(way.LengthSquared(), 0.01f);
        if (along is < 0.1f or > 1 || feet.Y + Tall < float.Lerp(head.Y - ToHisChest, from.Y, along)) return null;
        return Vector3.Distance(toHim, way * along) < (hasFaded ? Behind + ToHisArms : Behind) ? 1 : null;
    }
}
