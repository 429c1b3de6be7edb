using Engine;

namespace Wyrmbinder;

/// <summary>A wolf of the black wolf's pack while its leader is finished: it threatens, but never bites.</summary>
public sealed class MinionBlackWolfQteLogic : Logic
{
    protected override void WhenCreated() => characterGO = Owner;

    void OnAttackChargeReady() => Answer(Messages.OnIdle);
    void OnAttackFinished() => Answer(Messages.OnStartAttackReturnAnim);
    void OnAttackReturnFinished() => Answer(Messages.OnIdle);

    void OnSpecialOneFinished()
    {
        if (!Need<Character>().IsDead) Answer(Messages.OnIdle);
    }

    void Answer(Message command)
    {
        if (Enabled) Owner.Send(command, required: true);
    }
}
