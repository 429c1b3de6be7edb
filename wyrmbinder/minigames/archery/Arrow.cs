/*
 * Flies one arrow along a sinking curve and settles what its hit does. WhenCreated fixes speed,
 * weight, start and direction; EachStep then moves the object along that curve and looks ahead
 * with a raycast. What it meets may swallow it in VanishIn or stop it in OnImpact, which lets it
 * bounce, blow up or stick. Both of these set Used and switch the component off, and
 * BC_DestroyObjects reads Used to learn whether the last shot can still count.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>What the companion shoots. Its object is at its tip, and flies the way that its parent looks.</summary>
public sealed class Arrow : Component
{
    public enum ArrowTypes { Normal, Explosive }

    const float Lifetime = 2;

    public ArrowTypes ArrowType;
    /// <summary>Has a trigger whose name contains "Explosion": the reach of the blast.</summary>
    public SceneObject? ArrowExplosionPrefab;

    float m_fSpeed, m_fWeight, flown;
    Vector3 start, direction;

    /// <summary>
    /// The flag is static and outlives each arrow, so it is Forgotten that lets the advice appear
    /// again.
    /// </summary>
    static Arrow() => Game.Forgotten += static () => ProtectiveArrowBubbleAdviceShown = false;

    public static bool ProtectiveArrowBubbleAdviceShown { get; private set; }
    /// <summary>It has hit something, and hits nothing else.</summary>
    public bool Used { get; private set; }

    /// <summary>Metres per second, and how much faster it sinks with each second.</summary>
    public static (float Speed, float Weight) FlightOf(ArrowTypes type) => type == ArrowTypes.Explosive ? (25, 10) : (75, 3);

    public void OnImpact(SceneObject target)
    {
        (Used, Enabled) = (true, false);
        if (Owner.Children is [{ Children: [var streak, ..] }, ..]) streak.Destroy(after: 0.3f);
        var effects = SkaeEffects.Instance;
        var (puff, sound, volume) = target.Tag switch
        {
            "Rock" => (effects.RockPuff, "arrow_rock", 0.6f),
            "Grass" => (effects.GrassPuff, "arrow_paper", 0.36f),
            "Wood" => (effects.WoodPuff, "arrow_wood", 1),
            "Dirt" => (effects.DirtPuff, "arrow_ground", 1),
            _ => (effects.GenericPuff, "arrow_ground", 1f),
        };
        Effects.AddCachedEffect(Owner.Position, puff, 2, cache: true);
        GameAudioManager.Instance.PlaySound(sound, volume);

        // Rock is asked first, so an explosive arrow bounces off it without a blast.
        if (target.Tag == "Rock") BounceOff();
        else if (ArrowType == ArrowTypes.Explosive) Explode();
        else Owner.SetParent(target);
    }

    protected override void WhenCreated()
    {
        (m_fSpeed, m_fWeight) = FlightOf(ArrowType);
        (start, direction) = (Owner.Position, (Owner.Parent ?? Owner).Forward);
        // Counted from the shot, not from the hit, so arrows that stick or bounce are cleared away
        // by it too.
        Owner.Destroy(after: Lifetime);
    }

    protected override void EachStep()
    {
        var (from, way) = (Owner.Position, PlaceAfter(flown + Time.Step) - Owner.Position);
        var (length, met) = (way.Length(), FirstMet(from, way));
        // A step ends just inside whatever it meets, so that a target hears of the arrow before the ground behind it does.
        var share = met is { } near ? (near.Distance + 0.02f) / length : 1;
        // Time advances only by the part of the step that was flown, so the next step goes on from
        // the same point of the curve. If a step of 1.5 m meets something after 0.73 m, share is
        // 0.75 / 1.5 = 0.5.
        flown += Time.Step * share;
        (Owner.Position, Owner.Rotation) = (from + way * share, Angles.Look(way));

        if (met is not { Collider: var collider } hit) return;
        // Asked before the trigger test, so a bubble stops the arrow even if its collider is a
        // trigger.
        if (collider.Owner.GetAbove<ProtectiveArrowBubble>() is { } bubble) VanishIn(bubble.Owner, hit.Point);
        else if (!collider.IsTrigger && collider.Get<ArrowTarget>() == null) OnImpact(collider.Owner);
    }

    /// <summary>
    /// After one second an explosive arrow is 25 m along its direction and 10 / 2 = 5 m lower, a
    /// normal one 75 m and 1.5 m.
    /// </summary>
    Vector3 PlaceAfter(float seconds) => start + direction * (m_fSpeed * seconds) - Vector3.UnitY * (m_fWeight / 2 * seconds * seconds);

    /// <summary>
    /// Takes the first hit that counts, and so relies on ArrowRaycast giving the nearest first.
    /// During a challenge, bubbles are passed over and what lies behind them is met.
    /// </summary>
    static RayHit? FirstMet(Vector3 from, Vector3 way)
    {
        foreach (var hit in WorldGame.Instance.ArrowRaycast(from, new(way, 0), way.Length()))
            if (!BowChallengesManager.IsRunning || hit.Collider.Owner.GetAbove<ProtectiveArrowBubble>() == null) return hit;
        return null;
    }

    void VanishIn(SceneObject bubble, Vector3 at)
    {
        (Used, Enabled) = (true, false);
        if (!ProtectiveArrowBubbleAdviceShown)
        {
            ProtectiveArrowBubbleAdviceShown = true;
            DialogsManager.Instance.ShowDialog("ProtectiveBubbleDialog", Owner);
            if (Attention.IsOn(Sight.Talk)) WorldGame.Instance.BowHUD.Needed().Owner.SetActive(false);
        }
        Effects.AddCachedEffect(bubble.Position, SkaeEffects.Instance.ProtectiveBubbleFX, 1, cache: true, bubble.Rotation);
        Effects.AddCachedEffect(at, SkaeEffects.Instance.ProtectiveBubbleFXSmash, 0.3f, cache: true);
        Owner.Destroy();
    }

    /// <summary>
    /// Hands the arrow over to physics. EachStep no longer moves it, because OnImpact has switched
    /// the component off.
    /// </summary>
    void BounceOff()
    {
        foreach (var trail in Owner.GetAllBelow<TrailView>()) trail.Enabled = false;
        var body = Need<RigidBody>();
        // The tip is just inside the rock, so it is drawn back before its collider turns solid.
        Owner.Position -= Owner.Forward * 0.25f;
        Need<Collider>().IsTrigger = false;
        (body.IsKinematic, body.HasGravity) = (false, true);
        (body.Velocity, body.Spin) = (Vector3.UnitY * 2.5f - Owner.Forward * 2, Chance.OnSphere() * 9);
    }

    void Explode()
    {
        GameAudioManager.Instance.PlaySoundRange("explosive_arrow", 2);
        // Left there, it would blow up every barrel that grows back.
        ArrowExplosionPrefab.Needed().Copy(Owner.Position, Quaternion.Identity).Destroy(after: 0.3f);
        Beats.Shake(CameraManager.ShakeTypes.Random, 0.03f, 0.1f);
        Effects.AddCachedEffect(Owner.Position, SkaeEffects.Instance.ExplosiveArrowEffect, 3, cache: false);
        Owner.Destroy();
    }
}
