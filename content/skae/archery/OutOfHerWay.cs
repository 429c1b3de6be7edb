using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>She raises her bow right beside Jory, whose head would fill the picture. So he is not drawn while she aims from there, unless somebody speaks.</summary>
public sealed class OutOfHerWay : Component
{
    const float TooNear = 4.5f;

    List<ModelView>? hidden;

    protected override void EachFrameLate()
    {
        if (!Wyrmbinder.Ysolde.BowEnabled || DialogsManager.IfAny is { IsInDialog: true }) ShowHim();
        else if (hidden == null && WorldGame.IfWorld?.Player.Owner is { } hero && Vector3.Distance(hero.Position, Owner.Position) < TooNear)
        {
            // Also what he puts away or takes up meanwhile.
            hidden = hero.GetAllBelow<ModelView>(inactiveToo: true).FindAll(static view => view.Enabled);
            hidden.ForEach(static view => view.Enabled = false);
        }
    }

    protected override void WhenDisabled() => ShowHim();

    void ShowHim()
    {
        hidden?.ForEach(static view => view.Enabled = true);
        hidden = null;
    }
}
