using Engine;

namespace Wyrmbinder;

/// <summary>The staves of a barrel. They whirl apart, and are soon gone.</summary>
public sealed class BrokenBarrel : Component
{
    protected override void WhenStarted()
    {
        GameAudioManager.Instance.PlaySound("barrel_break");
        Owner.Destroy(after: 10);
        foreach (var stave in Owner.GetAllBelow<RigidBody>())
            stave.Twist(new(Chance.Range(15f, 40f), Chance.Range(14f, 48f), Chance.Range(14f, 48f)));
    }
}
