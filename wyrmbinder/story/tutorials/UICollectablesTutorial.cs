using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Asks the player to pick a herb.</summary>
public sealed class UICollectablesTutorial : Tutorial
{
    public const string Herb = "Persistent_ArcticHerb_TUTORIAL";

    /// <summary>All that is seen of it. It waits for "ActivateStuff".</summary>
    public SceneObject? CenterAnchor;
    public SceneObject? plantToHide;

    // Nobody is hurt during a lesson, so it must not be taken along into a fight.
    internal override bool HasItsMoment => GameplaysManager.Instance?.IsFightGameplay() != true;

    protected override void Begin() => Say("tutorial_collectables_tutorial");

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        CenterAnchor?.SetActive(false);
    }

    protected override void Watch()
    {
        if (CenterAnchor is { IsActiveSelf: true }) HintAfter(5, Delta);
    }

    void ActivateStuff()
    {
        CenterAnchor?.SetActive(true);
        m_fTimeSpentIdle = 4;
    }

    void PickedTutorialCollectable()
    {
        if ((plantToHide ??= Scenes.Find(Herb)) is { } plant)
        {
            EffectsManager.Instance?.AddCollectEffect(plant.Position);
            plant.Position -= 2 * Vector3.UnitY;
        }
        Next();
        WorldGame.Instance?.HUD?.Owner.SetActive(true);
    }
}
