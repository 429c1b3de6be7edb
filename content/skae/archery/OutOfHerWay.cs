using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// She raises her bow right beside Jory, whose head would fill the picture. So he is not drawn while she aims from there, unless somebody speaks;
/// and while somebody else does, neither is she, if the lens that looks at him is right before her face.
/// </summary>
public sealed class OutOfHerWay : Component
{
    const float TooNear = 4.5f, ToHerFace = 1.45f, BeforeHerFace = 1.8f;

    List<ModelView>? him, her;

    protected override void EachFrameLate()
    {
        var isTalk = Attention.IsOn(Sight.Talk);
        if (!Wyrmbinder.Ysolde.BowEnabled || isTalk) Show(ref him);
        else if (him == null && WorldGame.IfWorld?.Player.Owner is { } hero && Vector3.Distance(hero.Position, Owner.Position) < TooNear) him = Hide(hero);

        if (!Wyrmbinder.Ysolde.BowEnabled || !isTalk || !IsBeforeTheLens) Show(ref her);
        else her ??= Hide(Owner);
    }

    bool IsBeforeTheLens => DialogsManager.Instance.CurrentDialog is { DialogPortraitType: not Dialog.DialogPortraitTypes.YSOLDE }
        && Camera.Main is { } eye && Vector3.Distance(eye.Owner.Position, Owner.Position + ToHerFace * Vector3.UnitY) < BeforeHerFace;

    protected override void WhenDisabled()
    {
        Show(ref him);
        Show(ref her);
    }

    /// <summary>Also what he puts away or takes up meanwhile.</summary>
    static List<ModelView> Hide(SceneObject body)
    {
        var seen = body.GetAllBelow<ModelView>(inactiveToo: true).FindAll(static view => view.Enabled);
        seen.ForEach(static view => view.Enabled = false);
        return seen;
    }

    static void Show(ref List<ModelView>? hidden)
    {
        hidden?.ForEach(static view => view.Enabled = true);
        hidden = null;
    }
}
