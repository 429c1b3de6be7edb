/*
 * Moves a hidden object to its final place when TriggerSecret is called, and remembers that for
 * later. Reveal marks the secret as discovered, plays the camera scene and sets m_kPosToReach,
 * which makes EachFrame move the object. If the secret was found before, WhenStarted puts the
 * object straight at its goal, without a scene.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Something hidden that comes out, once and for all, when the switch below it is hit.</summary>
public sealed class ArrowSecret : Component
{
    public SceneObject? DisableWhenDiscovered;
    /// <summary>What comes out, where it goes, and from where that is seen.</summary>
    public SceneObject SecretObject = null!, SecretEndingPos = null!;
    /// <inheritdoc cref="SecretObject"/>
    public SceneObject? SecretCamPos;
    /// <summary>Metres and degrees per second.</summary>
    public float MoveSpeed = 1;

    /// <summary>
    /// The goal while the object moves; null means that it rests.
    /// </summary>
    SceneObject? m_kPosToReach;

    public bool Discovered { get; private set; }

    public void TriggerSecret()
    {
        GameAudioManager.Instance.PlaySound("fire_wham");
        WorldGame.Instance.Start(Reveal());
    }

    public void Discover()
    {
        Owner.GetBelow<ArrowSwitch>(inactiveToo: true).Needed().Need<SphereCollider>().Enabled = false;
        DisableWhenDiscovered?.SetActive(false);
        // WhenStarted arrives here with Discovered already true, so a remembered secret switches
        // off its collider and cover again but adds no second step to the achievement.
        if (Discovered) return;
        Discovered = true;
        Owner.Remember(nameof(Discovered));
        AchievementsManager.Instance.AddStep("HiddenTreasuresInLava", 1);
    }

    protected override void WhenStarted()
    {
        Discovered = Owner.Was(nameof(Discovered));
        if (!Discovered) return;
        Discover();
        (SecretObject.Position, SecretObject.Rotation) = (SecretEndingPos.Position, SecretEndingPos.Rotation);
    }

    protected override void EachFrame()
    {
        if (m_kPosToReach is not { } goal) return;
        // One number serves for metres and degrees: at MoveSpeed 1, 3 m take 3 s but a turn of 90
        // degrees takes 90 s.
        var (secret, step) = (SecretObject, MoveSpeed * TimeManager.deltaTime);
        var (place, turn) = (secret.Position.Towards(goal.Position, step), Angles.Towards(secret.Rotation, goal.Rotation, step));
        (secret.Position, secret.Rotation) = (place, turn);
        if (place == goal.Position && turn == goal.Rotation) m_kPosToReach = null;
    }

    IEnumerator<Wait> Reveal()
    {
        // Done before the scene, so that a second arrow can't set it off again.
        Discover();
        var archer = Cutaway.BeginWithBow();
        yield return Cutaway.Hold(0.5f);

        if (SecretCamPos != null) WorldGame.Instance.Cam.StartCamAnim(SecretCamPos, 5, 2.5f, false);
        GameAudioManager.Instance.PlaySoundDelayed("artifact_reveal", 1);
        yield return Cutaway.Hold(1);
        // At MoveSpeed 1 the hold of 5 s shows 5 m of the way; a longer one goes on in EachFrame
        // after the scene.
        m_kPosToReach = SecretEndingPos;
        yield return Cutaway.Hold(5);

        foreach (var wait in Cutaway.EndWithBow(archer)) yield return wait;
    }
}
