using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Asks the player to pick a herb.</summary>
public sealed class UICollectablesTutorial : Tutorial
{
    public const string Herb = "Persistent_ArcticHerb_TUTORIAL";

    /// <summary>All that is seen of it. It waits for "ActivateStuff".</summary>
    public SceneObject CenterAnchor = null!;
    public SceneObject? plantToHide;

    bool? wasInReach;

    SceneObject? Plant => plantToHide ??= Scenes.Find(Herb);

    // Nobody is hurt during a lesson, so it must not be taken along into a fight.
    internal override bool HasItsMoment => !GameplaysManager.Instance.IsFightGameplay();

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        CenterAnchor.SetActive(false);
    }

    protected override void Watch()
    {
        if (CenterAnchor is not { IsActiveSelf: true }) return;
        var isInReach = Plant is not { } plant || Tap.IsPlayerNear(plant, Tap.COLLECT_DISTANCE);
        if (isInReach != wasInReach) Ask(isInReach);
        if (isInReach) HintAfter(5, Delta);
    }

    void Ask(bool isInReach)
    {
        wasInReach = isInReach;
        HideHint();
        m_fTimeSpentIdle = 4;
        Say(isInReach ? "tutorial_collectables_tutorial" : "tutorial_collectables_far");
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
