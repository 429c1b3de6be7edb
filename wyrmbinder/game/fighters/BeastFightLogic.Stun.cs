using Engine;

namespace Wyrmbinder;

// Evades and blocks wear the beast out, until it reels.
public sealed partial class BeastFightLogic
{
    const float StunSeconds = 4;

    float stunRequestTime = -1, stunEndTime = -1;
    bool justBrokenShield;

    /// <summary>It is worn out. Everything slows down, so that the player sees it coming; it reels when its blow is over.</summary>
    void OnNotifyStun()
    {
        stunRequestTime = Now;
        fighter.WillBeStunned = true;
        if (!justBrokenShield) TellPlayer("beast_stunned", bad: false);
        justBrokenShield = false;
        HeroObject?.Send("OnPlayRallentySound");
        CameraManager.Instance?.EndShakeImmediately();
        Owner.Send("ForceStopFreeze", required: true);
        if (rallentyStarted) return;
        rallentyStarted = true;
        SlowDown(0.16f, 0.8f, 0.1f);
        SlowDown(0.51f, 0.1f, 0.1f);
        SlowDown(0.16f, 0.1f, 0.3f);
    }

    void StartStun()
    {
        Owner.Send("OnStunned", 1.25f, required: true);
        (stunRequestTime, stunEndTime) = (-1, Now + StunSeconds);
    }

    void EndStun()
    {
        var isSpecial = body.IsSpecialStunned;
        Owner.Send("OnEndStunned", required: true);
        hasJustFinishedStun = true;
        if (blockMoveData != null) Block();
        // A stun with a way out reports its end by itself.
        else if (!isSpecial) OnAttackReturnFinished();
    }
}
