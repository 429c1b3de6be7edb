using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>
/// On the ring that lies at somebody's feet: how it gets there. It slides down the sleeper's coils, skips over the still water
/// like a flat stone, and rolls up the sand.
/// </summary>
public sealed class RingAshore : Component
{
    public const float Slides = 2.2f, Skips = 3, SecondsToRest = Slides + Skips + WyrmRing.SecondsToRest;

    const float Rolls = 1.3f, TurnsASecond = 900;

    // Ever shorter and lower, as shares of the way.
    static readonly (float Until, float Height)[] leaps = [(0.3f, 1.3f), (0.54f, 0.9f), (0.73f, 0.6f), (0.88f, 0.4f), (1, 0.5f)];

    public required SceneObject Sleeper;

    public void Slip()
    {
        Owner.SetActive(true);
        Start(Travel(rest: Owner.Position));
    }

    IEnumerator<Wait> Travel(Vector3 rest)
    {
        foreach (var share in WyrmRing.Shares(Slides))
        {
            Owner.Position = SleepingKelmar.OnHisCoils(Sleeper, along: float.Lerp(0.98f, 0.6f, share * share));
            Owner.Rotation = Angles.Turn(300 * share);
            yield return Wait.Frame;
        }
        GameAudioManager.Instance.PlaySound(ThingSounds.Metal.Name, 0.5f);

        var (from, begun) = (Owner.Position, 0f);
        var shore = rest + Rolls * Vector3.Normalize(from - rest) with { Y = 0 };
        foreach (var (until, height) in leaps)
        {
            foreach (var share in WyrmRing.Shares(Skips * (until - begun)))
            {
                var place = Vector3.Lerp(from, shore, float.Lerp(begun, until, share));
                Owner.Position = place with { Y = until < 1 ? 0.05f : float.Lerp(0.05f, rest.Y, share) } + 4 * height * share * (1 - share) * Vector3.UnitY;
                Owner.Rotation = Angles.Turn(TurnsASecond * Time.Now);
                yield return Wait.Frame;
            }
            begun = until;
            if (until == 1) break;
            EffectsManager.IfAny?.AddWaterSplash(Owner.Position);
            GameAudioManager.Instance.PlaySound("water_splash3", 0.8f);
        }
        Get<WyrmRing>()!.RollFrom(Owner.Position, rest);
    }
}
