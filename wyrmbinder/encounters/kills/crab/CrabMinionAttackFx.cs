using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>On a crab: before each of its blows a line of little mounds runs to where the hero stood.</summary>
public sealed class CrabMinionAttackFx : Component
{
    const float DigsIn = 1.3f, Tunnels = 0.65f, MetresPerSecond = 6.3f, SecondsPerBall = 0.09f;

    void OnNotifyStartAttackCharge()
    {
        StopRoutines();
        var direction = Vector3.Normalize(GameManager.Instance.playerGO.Position - Owner.Position);
        Start(Dig(from: Owner.Position + 0.5f * direction, direction));
    }

    static IEnumerator<Wait> Dig(Vector3 from, Vector3 direction)
    {
        GameAudioManager.Instance.PlaySound("crab_dig");
        yield return Wait.Seconds(DigsIn);
        GameAudioManager.Instance.PlaySound("crab_tunnel");
        for (var began = TimeManager.time; ; )
        {
            var since = TimeManager.time - began;
            if (EffectsManager.Instance.Need<CrabFxManager>().GetCrabBall() is { } ball)
            {
                // One that is taken while it sinks begins anew.
                ball.SetActive(false);
                ball.Position = from + direction * since * MetresPerSecond;
                ball.SetActive(true);
            }
            if (since >= Tunnels) yield break;
            yield return Wait.Seconds(SecondsPerBall);
        }
    }
}
