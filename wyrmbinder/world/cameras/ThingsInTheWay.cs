using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Fades away what hides the view without stopping the camera: trees and signs between it and the hero, his companion where she has to walk
/// behind him, and both when they are right before the lens.
/// </summary>
sealed class ThingsInTheWay
{
    /// <summary>Half faded, a fir is a grey film over the picture, so that is over soon.</summary>
    const float SecondsToFade = 0.12f;
    /// <summary>No tree reaches further from its trunk.</summary>
    const float Widest = 3.5f;
    /// <summary>What is to be seen of him.</summary>
    const float HalfAsBroadAsHe = 0.3f, HeadToChest = 0.4f;
    /// <summary>So near to the eye something is seen that stands so far to the side.</summary>
    const float AtTheEye = 3, Aside = 0.5f;
    /// <summary>How far beside him, as it is seen, his companion begins to hide him, and no longer does.</summary>
    const float Behind = 0.35f, Beside = 0.6f;

    readonly List<Collider> colliders = [];
    readonly List<ModelView> inTheWay = [], faded = [];
    // Of her nobody wants to see half a head.
    readonly Figure hero = new(near: 1.25f, tooNear: 0.6f), companion = new(near: 1.75f, tooNear: 1.35f);

    /// <param name="isSteered">The player has him in his hands, so nobody is to stand before him.</param>
    public void Fade(SceneObject followed, Vector3 head, Vector3 eye, bool isSteered)
    {
        Find(followed, head, eye);
        if (isSteered && companion.Who is { IsActive: true } her && her != followed && HidesHim(her.Position, head, eye)) inTheWay.AddRange(companion.Views);
        foreach (var view in inTheWay)
            if (!faded.Contains(view)) faded.Add(view);
        var step = TimeManager.deltaTime / SecondsToFade;
        for (var i = faded.Count - 1; i >= 0; i--)
        {
            var view = faded[i];
            var stays = inTheWay.Contains(view);
            view.Tint = view.Tint.WithAlpha(Math.Clamp(view.Tint.A + (stays ? -step : step), 0, 1));
            if (!stays && view.Tint.A == 1) faded.RemoveAt(i);
        }
    }

    /// <summary>Another camera takes over, and everything is solid again.</summary>
    public void Clear()
    {
        foreach (var view in faded) view.Tint = view.Tint.WithAlpha(1);
        faded.Clear();
    }

    void Find(SceneObject followed, Vector3 head, Vector3 eye)
    {
        inTheWay.Clear();
        Find(hero, followed, eye);
        if (WorldGame.Instance.YsoldeNPC?.Owner is { } other && other != followed) Find(companion, other, eye);
        var distance = Vector3.Distance(head, eye);
        Physics.Near((head + eye) / 2, distance / 2 + Widest, Layers.Mask(Layers.Default, Layers.Tappable), colliders);
        foreach (var collider in colliders)
            if ((!collider.IsTrigger || collider.Owner.Layer == Layers.Tappable) && collider.Owner.GetBelow<ModelView>() is { } view && Hides(view, trunk: collider.Owner.PointToWorld(collider.Centre), head, eye))
                AddWithAllItCarries(collider.Owner);
    }

    /// <summary>A flame in a basket would go on burning on nothing.</summary>
    void AddWithAllItCarries(SceneObject thing)
    {
        if (thing.Get<ModelView>() is { } view && (view.Tint.A == 1 || faded.Contains(view))) inTheWay.Add(view);
        for (var i = 0; i < thing.Children.Count; i++) AddWithAllItCarries(thing.Children[i]);
    }

    void Find(Figure figure, SceneObject who, Vector3 eye)
    {
        const float Neck = 1.3f;
        if (figure.Who != who) (figure.Who, figure.Views) = (who, who.GetAllBelow<ModelView>(inactiveToo: true));
        var up = Math.Clamp(eye.Y - who.Position.Y, 0, Neck);
        var distance = Vector3.Distance(eye, who.Position + new Vector3(0, up, 0));
        if (distance > figure.Near) return;
        inTheWay.AddRange(figure.Views);
        var most = Math.Max(0, (distance - figure.TooNear) / (figure.Near - figure.TooNear));
        foreach (var view in figure.Views) view.Tint = view.Tint.WithAlpha(Math.Min(view.Tint.A, most));
    }

    bool HidesHim(Vector3 her, Vector3 head, Vector3 eye)
    {
        const float Tall = 1.6f;
        var (way, toHer) = ((eye - head) with { Y = 0 }, (her - head) with { Y = 0 });
        var along = Vector3.Dot(toHer, way) / Math.Max(way.LengthSquared(), 0.01f);
        if (along is < 0.1f or > 1 || her.Y + Tall < float.Lerp(head.Y - HeadToChest, eye.Y, along)) return false;
        return Vector3.Distance(toHer, way * along) < (companion.Views is [var view, ..] && faded.Contains(view) ? Beside : Behind);
    }

    static bool Hides(ModelView view, Vector3 trunk, Vector3 head, Vector3 eye)
    {
        var (way, toTrunk) = ((eye - head) with { Y = 0 }, (trunk - head) with { Y = 0 });
        var along = Vector3.Dot(toTrunk, way) / Math.Max(way.LengthSquared(), 0.01f);
        if (along < 0 && toTrunk.Length() > Widest) return false;
        var (min, max) = view.Bounds;
        if (toTrunk.Length() < Math.Min(max.X - min.X, max.Z - min.Z) * 0.45f) return max.Y > head.Y; // he stands under its branches
        // A flag hangs to one side of its pole.
        var toMiddle = ((min + max) / 2 - head) with { Y = 0 };
        along = Math.Min(Vector3.Dot(toMiddle, way) / Math.Max(way.LengthSquared(), 0.01f), 1);
        // What he runs up to is to be seen.
        if (along < 0) return false;
        // As broad as it looks from there: a shield from its edge hides nobody.
        var across = new Vector2(way.Z * (max.X - min.X), way.X * (max.Z - min.Z)) / Math.Max(way.Length(), 0.1f);
        var breadth = Math.Min(across.Length(), 2 * Widest);
        // Right before the eye even what is thin and stands aside fills the picture.
        var isAtTheEye = Math.Max(0, 1 - (1 - along) * way.Length() / AtTheEye);
        var reach = breadth * float.Lerp(0.42f, 0.6f, along) + (1 - along) * HalfAsBroadAsHe + isAtTheEye * Aside;
        return max.Y > float.Lerp(head.Y - HeadToChest, eye.Y, along) && Vector3.Distance(toMiddle, way * along) < reach;
    }

    /// <param name="near">How near to the lens somebody fades.</param>
    /// <param name="tooNear">How near he can't be seen at all.</param>
    sealed class Figure(float near, float tooNear)
    {
        public readonly float Near = near, TooNear = tooNear;
        public SceneObject? Who;
        public List<ModelView> Views = [];
    }
}
