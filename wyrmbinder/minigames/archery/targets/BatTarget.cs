/*
 * Runs a bat from hovering through its fall to its removal. A hit leads to Die, which counts the
 * kill, may pay gold, starts the fall and tells the spawner. EachFrame then waits for the ground
 * or for a time limit and calls Land, which destroys the object. Dead stops the hovering at once,
 * while Falling and Fallen follow the body down.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Flutters around its place until an arrow brings it down. Its figure also has the state "kill_hit".</summary>
public sealed class BatTarget : Hoverer
{
    const float LongestFall = 5, NearGround = 0.4f;

    public uint GroundLayer;
    public Character.ID BatID = Character.ID.VampireBat;
    public SceneObject? KillEffectPrefab, FallEffectPrefab;
    public bool GiveGoldReward = true;

    Vector3 m_kStartPos;
    Quaternion m_kStartRot;
    float nextFlapTime, m_fFallTimer, groundHeight;
    EnemySpawner? m_pCurrentEnemySpawner;
    SphereCollider m_pNonTriggerCollider = null!;

    public bool Falling { get; private set; }
    public bool Fallen { get; private set; }

    public void SetSpawner(EnemySpawner spawner)
    {
        m_pCurrentEnemySpawner = spawner;
        if (spawner.UsedInBowChallenge) GiveGoldReward = false;
    }

    public void OnHit() => Die();

    /// <summary>
    /// It just counts the achievement. ArrowTarget sends the plain hit right after this one, and
    /// that is what kills.
    /// </summary>
    public void OnHitWithExplosiveArrow()
    {
        if (BatID == Character.ID.FlameBat) AchievementsManager.Instance.AddStep("KillFlameBatsExplosiveArrow", 1);
    }

    public void Revive()
    {
        (Dead, Falling, Fallen) = (false, false, false);
        (Owner.Position, Owner.Rotation) = (m_kStartPos, m_kStartRot);
        BeginToHover(m_kStartPos);
        LetFall(false);
    }

    public void Die()
    {
        if (Dead) return;
        Dead = true;
        GameAudioManager.Instance.PlaySoundRange("bat_death", 2, 0.7f);
        AchievementsManager.Instance.AddStep("KillBats", 1);
        if (Get<ArrowTarget>() is not { UsedInBowChallenge: true }) QuestManager.Instance.Notify(Messages.KilledEnemy, BatID, false);
        Effects.AddCachedEffect(Owner.Position, KillEffectPrefab, 3, cache: false);
        Anim.Play("kill_hit");
        Fall();
        if (GiveGoldReward && Chance.Range(0, 3) > 0)
        {
            GameAudioManager.Instance.PlaySound("World/money_rocks", 0.5f);
            TapPrize.SmallChange(Owner.Position);
        }
        // The spawner hears of the death now and not at the landing, so its delay does not depend
        // on how long the fall takes.
        m_pCurrentEnemySpawner.OrNone()?.EnemyDied(Owner);
    }

    protected override void WhenStarted()
    {
        (m_kStartPos, m_kStartRot) = (Owner.Position, Owner.Rotation);
        // Must be found before Revive, which switches it through LetFall.
        m_pNonTriggerCollider = Owner.GetAllBelow<SphereCollider>().Find(static collider => !collider.IsTrigger).Needed();
        Revive();
    }

    protected override void EachFrame()
    {
        // Ground at height 10 means a landing below 10.4. The limit of 5 seconds ends a fall that
        // never gets there.
        if (Falling && (Owner.Position.Y < groundHeight + NearGround || TimeManager.time - m_fFallTimer > LongestFall)) Land();
        else if (Wander && !Dead)
        {
            Flap(TimeManager.time);
            Hover();
        }
    }

    void Flap(float now)
    {
        // The flap is due again after 0.4 to 1.75 seconds, with a new pitch each time so that the
        // wings do not sound mechanical.
        if (now <= nextFlapTime || Get<AudioSource>() is not { } wings) return;
        (nextFlapTime, wings.Pitch) = (now + Chance.Range(0.4f, 1.75f), Chance.Range(0.6f, 1.5f));
        GameAudioManager.Instance.Play3DSound(wings);
    }

    void Fall()
    {
        (Falling, m_fFallTimer) = (true, TimeManager.time);
        LetFall(true);
        // With no ground within 100 below, the height is minus infinity: the height test can't
        // succeed, and the time limit alone ends the fall.
        groundHeight = Physics.Ray(Owner.Position, -Vector3.UnitY, 100, GroundLayer)?.Point.Y ?? float.NegativeInfinity;
        Need<RigidBody>().Twist(Vector3.UnitY * Chance.Range(-8f, 8f));
    }

    void Land()
    {
        (Falling, Fallen) = (false, true);
        GameAudioManager.Instance.PlaySound("bat_ground", 0.7f);
        Effects.AddCachedEffect(Owner.Position, FallEffectPrefab, 3, cache: false);
        Owner.Destroy();
    }

    void LetFall(bool falls)
    {
        // The solid collider is off during the fall, and the body passes from script to physics.
        // Revive turns both back.
        m_pNonTriggerCollider.Enabled = !falls;
        if (Get<RigidBody>() is { } body) (body.HasGravity, body.IsKinematic) = (falls, !falls);
    }
}
