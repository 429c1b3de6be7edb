using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>Shows the swipe that finishes a minion.</summary>
public sealed class UISwipeTutorial : Tutorial
{
    internal override bool HasItsMoment => !Owner.IsLive || Mode == GameplayTypes.KillQTE;

    protected override void Begin()
    {
        m_fTimeSpentIdle = 3.5f;
        // The game's own time stands still until the swipe.
        m_pTimeSource = InterfaceClock;
        WorldGame.Instance.BattleHUD.EnableInput();
    }

    protected override void Watch() => HintAfter(4, Delta);

    void TutorialSwipeComplete() => Next();
}
