using Engine;

namespace Wyrmbinder;

/// <summary>The engineer of the fire world, as the story has left him.</summary>
public sealed class Garrow : Component
{
    public enum States { NONE, IDLE, SCARED }

    public Animator Anim = null!;
    public States State;

    protected override void WhenEnabled()
    {
        if (State != States.NONE) Anim.Play(State == States.IDLE ? "Garrow_Idle" : "Garrow_Scared");
    }
}
