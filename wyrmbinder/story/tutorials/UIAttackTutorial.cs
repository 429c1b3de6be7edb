using Engine;

namespace Wyrmbinder;

/// <summary>Has the beast stand still for five blows.</summary>
public sealed class UIAttackTutorial : FightTutorial
{
    protected override int Target => 5;

    // Held or not, it is a plain blow: charging is the next lesson.
    public void TutorialAttackPress(UIButton button)
    {
        HideHint();
        Hero.Send(Messages.OnSwordRequest, required: true);
        TutorialAttackRelease(button);
    }

    public void TutorialAttackRelease(UIButton button) => Hero.Send(Messages.OnSwordRelease, required: true);

    protected override void Begin()
    {
        base.Begin();
        TellBeast(Messages.OnStopBeastAttacking);
        Say("tutorial_attack");
    }

    protected override void Watch()
    {
        HintAfter(4, Delta);
        if (!HasLingered()) return;
        Next();
        // The next lesson would wake the beast, if there were one.
        if (!Attention.IsOn(Sight.Teaching)) TellBeast(Messages.OnRestartBeastAttacking);
    }

    void AttackedInTutorial() => CountSuccess();
}
