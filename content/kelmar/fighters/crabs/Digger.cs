using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>On the body of a crab: sand flies where he digs himself in and where he comes up, and heaps up above him in between.</summary>
public sealed class Digger : Component
{
    const float SecondsPerMound = 0.07f;

    static readonly SceneObject sand = new("CrabDigs") { EffectKit.Puff(SeaSenses.Sand, 1.3f, 18, 2.6f, 0.9f), EffectKit.Splinters(SeaSenses.Sand, 26, 5.5f, 0.11f) };

    SceneObject shell = null!;

    public static void On(SceneObject body) => body.Add(new Digger { shell = body.Place("hips") });

    public void Scatters() => Effects.AddCachedEffect(Above, sand, 1.5f, cache: true);

    public void Digs()
    {
        Scatters();
        GameAudioManager.Instance.PlaySound(CrabSounds.Dig.Name);
        StopRoutines();
        Start(Tunnel());
    }

    public void ComesUp()
    {
        StopRoutines();
        Scatters();
        GameAudioManager.Instance.PlaySound(CrabSounds.Bursts.Name);
    }

    public void FliesOff() => GameAudioManager.Instance.PlaySound(CrabSounds.Flies.Name);

    IEnumerator<Wait> Tunnel()
    {
        yield return Wait.Seconds(0.4f);
        // Whatever comes between, he does not dig for ever.
        for (var i = 0; i < 8; i++)
        {
            SandTrail.Lay(Above);
            yield return Wait.Seconds(SecondsPerMound);
        }
    }

    Vector3 Above => shell.Position with { Y = Owner.Position.Y };
}
