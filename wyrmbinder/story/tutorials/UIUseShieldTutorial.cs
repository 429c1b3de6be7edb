using Engine;

namespace Wyrmbinder;

/// <summary>Holds the game before the beast's first blow, and asks for three blocks.</summary>
public sealed class UIUseShieldTutorial : FightTutorial
{
    // A mere tap has to catch the first blow, which is still on its way.
    const float FirstGrace = 0.65f, LaterGrace = 0.2f;

    /// <summary>What the beast does afterwards.</summary>
    public MoveSequence[]? forcedMoveSequence;

    bool isHolding;
    float m_fReleaseTime = -1;

    // The template asks whether this is the duel for it; the copy on the screen is there already.
    internal override bool HasItsMoment => base.HasItsMoment && (Owner.IsLive || FightLesson.IsDue);

    protected override int Target => 3;

    public void TutorialShieldPress(UIButton button)
    {
        (isHolding, m_fReleaseTime) = (true, -1);
        Hero.Send(Messages.OnBlockRequest, required: true);
        Unfreeze();
    }

    public void TutorialShieldRelease(UIButton button) => (isHolding, m_fReleaseTime) = (false, Now);

    protected override void Begin()
    {
        base.Begin();
        Say("tutorial_use_shield");
        WorldGame.Instance.BattleHUD.EnableInput();
    }

    protected override void Watch()
    {
        if (m_fReleaseTime >= 0 && Now - m_fReleaseTime > (Successes == 0 ? FirstGrace : LaterGrace)) LowerShield();
        if (!isHolding) HintAfter(4, Delta);
        if (!HasLingered()) return;
        LowerShield();
        Force(forcedMoveSequence);
        Next();
    }

    void LowerShield()
    {
        m_fReleaseTime = -1;
        Hero.Send(Messages.OnBlockRelease, required: true);
    }

    void UsedShieldInTutorial()
    {
        CountSuccess();
        Unfreeze();
    }
}
