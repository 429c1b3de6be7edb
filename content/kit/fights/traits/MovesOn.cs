using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Who has reeled goes on with what comes next. Otherwise those who answer him well would see the same blow again and again.</summary>
public sealed class MovesOn : Component
{
    const float Soon = 0.1f;

    bool hasReeled;

    void OnStunned() => hasReeled = true;

    // The rules have just chosen his last blow once more.
    void OnBlockReturnFinished()
    {
        if (!hasReeled || TutorialsManager.IfAny?.InTutorial == true) return;
        hasReeled = false;
        Owner.Send(Messages.OnRestartBeastAttacking, required: true);
        Owner.Send(Messages.OnAnticipateNextAttack, TimeManager.time + Soon, required: true);
    }
}
