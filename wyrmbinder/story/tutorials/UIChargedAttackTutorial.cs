using Engine;

namespace Wyrmbinder;

/// <summary>Asks for one charged blow. When the lessons are over, the beast fights back.</summary>
public sealed class UIChargedAttackTutorial : FightTutorial
{
    protected override int Target => 1;

    public void TutorialChargedAttackPress(UIButton button)
    {
        if (IsComplete) return;
        HideHint();
        Hero.Send(Messages.OnSwordRequest, required: true);
    }

    public void TutorialChargedAttackRelease(UIButton button) => LetGo();

    protected override void Begin()
    {
        base.Begin();
        Say("tutorial_charged_attack");
    }

    protected override void Watch()
    {
        if (!HasLingered(1)) return;
        Tick();
        TutorialsManager.Instance.Start(ResumeFight());
        Next();
    }

    static IEnumerator<Wait> ResumeFight()
    {
        UITutorialComplete.CompleteText = LocalizationsManager.GetLocaleString("tutorial_ready_to_fight");
        do yield return Wait.FrameEnd;
        while (Attention.IsOn(Sight.Teaching));
        TellBeast(Messages.OnRestartBeastAttacking);
    }

    static void LetGo() => Hero.Send(Messages.OnSwordRelease, required: true);

    void ChargedAttackedInTutorial()
    {
        CountSuccess(ticks: false);
        LetGo();
    }
}
