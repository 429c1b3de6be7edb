using Engine;

namespace Wyrmbinder;

/// <summary>Has the player change to the arrows that explode.</summary>
public sealed class UIBowExplosiveTutorial : Tutorial
{
    internal override bool HasItsMoment => !Owner.IsLive || Ysolde.BowEnabled;

    public void SwappedArrowsInTutorial()
    {
        Next();
        Ysolde.EquippedArrowType = Arrow.ArrowTypes.Explosive;
        WorldGame.Instance.BowHUD?.ArrowsToggleGo.Send(Messages.Refresh);
    }

    protected override void Begin()
    {
        m_fTimeSpentIdle = 3.5f;
        Say("tutorial_archery_3");
    }

    protected override void Watch() => HintAfter(4, Delta);
}
