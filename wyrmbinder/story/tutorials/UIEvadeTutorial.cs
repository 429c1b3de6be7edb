using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.UIButton;

namespace Wyrmbinder;

/// <summary>Holds the game before each blow until the player steps to the right side, three times.</summary>
public sealed class UIEvadeTutorial : FightTutorial
{
    // The buttons go dead under the finger, so the lesson lets go for it.
    const float SecondsHeld = 0.65f;

    public UIButton ArrowLeftButton = null!, ArrowRightButton = null!;
    public SceneObject ArrowLeftHelp = null!, ArrowRightHelp = null!;
    /// <summary>What the beast does afterwards.</summary>
    public MoveSequence[]? forcedMoveSequence;

    float m_fReleaseTime = -1;
    EvadeDirections m_eEvadeDir = EvadeDirections.None;

    protected override int Target => 3;

    public void TutorialEvadeLeftPress(UIButton button) => StepAside(EvadeDirections.Left);
    public void TutorialEvadeRightPress(UIButton button) => StepAside(EvadeDirections.Right);

    protected override void Begin()
    {
        base.Begin();
        Say("tutorial_evade_tutorial1");
        Offer(left: false, right: false);
    }

    protected override void Watch()
    {
        if (Now - m_fReleaseTime > SecondsHeld) LetGo();
        if (!HasLingered()) return;
        LetGo();
        Force(forcedMoveSequence);
        Next();
    }

    void StepAside(EvadeDirections side)
    {
        Unfreeze();
        Offer(left: false, right: false);
        LetGo();
        m_pTimeSource = MasterClock;
        (m_eEvadeDir, m_fReleaseTime) = (side, Now);
        Hero.Send(Messages.OnEvadeRequest, side, required: true);
    }

    void LetGo()
    {
        if (m_eEvadeDir == EvadeDirections.None) return;
        Hero.Send(Messages.OnEvadeRelease, m_eEvadeDir, required: true);
        (m_eEvadeDir, m_fReleaseTime) = (EvadeDirections.None, -1);
    }

    void Offer(bool left, bool right)
    {
        Offer(ArrowLeftButton, ArrowLeftHelp, left);
        Offer(ArrowRightButton, ArrowRightHelp, right);
    }

    static void Offer(UIButton button, SceneObject hint, bool isRight)
    {
        button.State = isRight ? StateType.Normal : StateType.Disabled;
        if (isRight) hint.Restart();
        else hint.SetActive(false);
    }

    void HoldAndOffer(string text, bool left, bool right)
    {
        if (IsComplete) return;
        Freeze();
        Say(text);
        Offer(left, right);
    }

    void FreezeWarnEvadeLeft() => HoldAndOffer("tutorial_evade_tutorial3", left: true, right: false);
    void FreezeWarnEvadeRight() => HoldAndOffer("tutorial_evade_tutorial4", left: false, right: true);
    void FreezeWarnEvadeCenter() => HoldAndOffer("tutorial_evade_tutorial2", left: true, right: true);

    void WarnEvadeLeft() => Offer(left: true, right: false);
    void WarnEvadeRight() => Offer(left: false, right: true);
    void WarnEvadeCenter() => Offer(left: true, right: true);

    void EvadedInTutorial()
    {
        CountSuccess();
        Offer(left: false, right: false);
        Unfreeze();
    }
}
