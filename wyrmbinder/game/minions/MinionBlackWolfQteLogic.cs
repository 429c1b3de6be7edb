using Engine;

namespace Wyrmbinder;

/// <summary>A wolf of the black wolf's pack while its leader is finished: it threatens, but never bites.</summary>
public sealed class MinionBlackWolfQteLogic : Logic
{
    protected override void WhenCreated() => characterGO = Owner;

    void OnAttackChargeReady() => Answer("OnIdle");
    void OnAttackFinished() => Answer("OnStartAttackReturnAnim");
    void OnAttackReturnFinished() => Answer("OnIdle");

    void OnSpecialOneFinished()
    {
        if (Get<Character>()?.IsDead != true) Answer("OnIdle");
    }

    void Answer(string command)
    {
        if (Enabled) Owner.Send(command, required: true);
    }
}
