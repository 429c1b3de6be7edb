using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The shards of a jar, below the child "jar_broke". They fly apart, and are soon gone.</summary>
public sealed class DestroyedJar : Component
{
    protected override void WhenCreated()
    {
        GameAudioManager.Instance.PlaySoundRange("jara_break", 2);
        foreach (var shard in Owner.Child("jar_broke").Needed().GetAllBelow<RigidBody>())
        {
            shard.Push(Between(-2, 1));
            shard.Twist(Between(5, 7));
        }
        Owner.Destroy(after: 5);
    }

    static Vector3 Between(int least, int most) =>
        new(Chance.Range(least, most + 1), Chance.Range(least, most + 1), Chance.Range(least, most + 1));
}
