using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Asks the player to pick a herb. In a world without it, it shows itself at the first thing that can be picked, and asks for that.
/// </summary>
public sealed class UICollectablesTutorial : Tutorial
{
    public const string Herb = "Persistent_ArcticHerb_TUTORIAL";

    /// <summary>All that is seen of it. Where there is a herb, it waits for "ActivateStuff".</summary>
    public SceneObject CenterAnchor = null!;
    public SceneObject? plantToHide;

    static readonly List<Collider> near = [];

    bool? wasInReach;

    SceneObject? Plant => plantToHide ??= Scenes.Find(Herb);

    internal override bool HasItsMoment => !Manners.PickingLesson.MustWait && (Plant != null || Nearest() != null);

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        CenterAnchor.SetActive(Plant == null);
    }

    protected override void Watch()
    {
        if (CenterAnchor is not { IsActiveSelf: true }) return;
        var isInReach = Plant is not { } plant || Tap.IsPlayerNear(plant, Tap.COLLECT_DISTANCE);
        if (isInReach != wasInReach) Ask(isInReach);
        if (isInReach) HintAfter(5, Delta);
    }

    /// <summary>What a player could pick where he stands.</summary>
    public static SceneObject? Nearest()
    {
        if (WorldGame.IfAny?.PlayerTransform is not { } player) return null;
        Physics.Near(player.Position, Tap.COLLECT_DISTANCE, Layers.Mask(Layers.Tappable), near);
        return near.Select(static collider => collider.Owner).Where(static thing => thing.Get<Collectable>() != null)
            .MinBy(thing => Vector3.DistanceSquared(thing.Position, player.Position));
    }

    void Ask(bool isInReach)
    {
        wasInReach = isInReach;
        HideHint();
        m_fTimeSpentIdle = 4;
        Say(Plant == null ? "tutorial_collectables_any" : isInReach ? "tutorial_collectables_tutorial" : "tutorial_collectables_far");
    }

    void ActivateStuff() => CenterAnchor.SetActive(true);

    void PickedTutorialCollectable()
    {
        if (Plant is { } plant)
        {
            EffectsManager.Instance.AddCollectEffect(plant.Position);
            plant.Position -= 2 * Vector3.UnitY;
        }
        Next();
        WorldGame.Instance.HUD.Owner.SetActive(true);
    }
}
