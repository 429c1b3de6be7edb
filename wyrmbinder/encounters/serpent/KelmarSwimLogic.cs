using Engine;

namespace Wyrmbinder;

/// <summary>The serpent hunts the swimming hero. Its jaws open as it closes in; after a bite it has to gather itself.</summary>
/// <remarks>It stands on the beast, in mode Pump. The beast's animator names the bones of the jaws as its overlay.</remarks>
public sealed class KelmarSwimLogic : EncounterLogic
{
    const float Reach = 1.5f, Rests = 2.2f;

    /// <summary>A loop.</summary>
    public MoveData beastSwimMoveData = null!;
    /// <summary>Ends with the jaws wide open.</summary>
    public SpecialMoveData beastOpenMouthData = null!;
    /// <summary>The jaws meet after half a second. It must not finish to idle, or the hunt never goes on.</summary>
    public MoveData beastSwimAttackData = null!;
    /// <summary>Some seven metres behind the hero, at the height at which it swims.</summary>
    public SceneObject beastStartPos = null!;

    float swimSpeed, swimSpeedTo, mouthWeight;
    float nextAttackTime = -1, damageTime = -1, attackFinishTime = -1, nextHissTime = -1;
    bool isAttacking;

    static float Now => TimeManager.time;

    public void OnStartHunting()
    {
        fighter.CurrentLayerOneSpecialMove = beastOpenMouthData;
        SwimOn();
        (isAttacking, swimSpeed, swimSpeedTo, attackFinishTime, damageTime) = (false, 1, 2, -1, -1);
    }

    public void OnRestartHunting() => (isAttacking, swimSpeed, swimSpeedTo, attackFinishTime) = (false, 0, 1.5f, -1);

    protected override IEnumerator<Wait> Play()
    {
        OnStartHunting();
        (Owner.Position, Owner.Rotation, nextHissTime) = (beastStartPos!.Position, beastStartPos.Rotation, Now);
        while (true)
        {
            yield return Wait.Frame;
            if (!Hero.IsDead) Hunt(TimeManager.deltaTime);
        }
    }

    protected override void TidyUp() => OpenJaws(0);

    void Hunt(float seconds)
    {
        var metres = ((Hero.Owner.Position - Owner.Position) with { Y = 0 }).NormalizeRetMag(out var way);
        if (metres < Reach && Now > nextAttackTime) StartAttack();
        if (damageTime.IsDue()) OnDamagePlayer();
        if (!isAttacking) Threaten(metres, seconds);

        swimSpeed = swimSpeed.Towards(swimSpeedTo, 1.2f * seconds);
        if (attackFinishTime >= 0) swimSpeed = 0;
        if (attackFinishTime >= 0 && Now - attackFinishTime >= Rests) OnRestartHunting();
        Owner.Position += way * (swimSpeed * seconds);
        Owner.LookAt(Owner.Position + way);
    }

    void Threaten(float metres, float seconds)
    {
        OpenJaws(mouthWeight.Towards(Math.Clamp(2 - 0.5f * metres, 0, 1), seconds));
        if (Now <= nextHissTime) return;
        Sounds.PlaySoundRange(Chance.Range(0, 2) == 0 ? "kelmar_hit" : "kelmar_attack", 2);
        nextHissTime = Now + 1 + Chance.Range(0, 1.25f);
    }

    void StartAttack()
    {
        (isAttacking, nextAttackTime, damageTime) = (true, Now + 5, Now + 0.5f);
        Sounds.PlaySound("kelmar_attack1");
        OpenJaws(0);
        fighter.Perform(beastSwimAttackData);
    }

    void OnDamagePlayer()
    {
        swimSpeedTo = 0;
        Tell(Messages.OnSwimHit);
    }

    protected override void OnSpecialOneFinished()
    {
        if (!Enabled) return;
        (swimSpeedTo, attackFinishTime) = (0, Now);
        SwimOn();
    }

    void OnNotifyPlayerRevive() => nextAttackTime = Now + 3;

    void SwimOn()
    {
        fighter.CurrentMove = beastSwimMoveData;
        OpenJaws(0);
        Owner.Send(Messages.OnSpecialLayerOne, required: true);
    }

    void OpenJaws(float share) => Owner.Send(Messages.OnSetLayerOneWeight, mouthWeight = share);
}
