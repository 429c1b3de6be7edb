using Engine;

namespace Wyrmbinder;

/// <summary>A place with a good view, where the hero steps aside and the companion takes her bow.</summary>
public sealed class BowSpot : Component
{
    /// <summary>Where she shoots from, and where he stands afterwards.</summary>
    public SceneObject YsoldePos = null!, ExitPos = null!;
    public SceneObject BowIcon = null!;

    public void StartBowSession()
    {
        if (Ysolde.HasBow && WorldGame.Instance is { CurrentBowSpot: null } hub) hub.Start(Open(hub));
    }

    public void EndBowSession()
    {
        if (WorldGame.Instance is var hub && hub.CurrentBowSpot == this) hub.Start(Close(hub));
    }

    IEnumerator<Wait> Open(WorldGame hub)
    {
        hub.CurrentBowSpot = this;
        BowIcon.SetActive(false);
        Cutaway.Begin();
        yield return Stances.Darken();

        hub.HUD.Owner.SetActive(true);
        hub.StepUp(YsoldePos);
        Stances.Brighten();
        hub.OpenBowSession();
    }

    IEnumerator<Wait> Close(WorldGame hub)
    {
        hub.CurrentBowSpot = null;
        Cutaway.Begin();
        yield return Stances.Darken();

        hub.StepDown(ExitPos, ExitPos);
        BowIcon.SetActive(true);
        Stances.Brighten();
    }
}
