using Engine;

namespace Wyrmbinder;

/// <summary>The hero as a bystander, while the player is somebody else.</summary>
public sealed class Jory : Component
{
    public enum States { NONE, IDLE }

    public Animator Anim = null!;
    public States State;

    protected override void WhenEnabled()
    {
        if (State == States.IDLE) Anim.Play("Pla_idle_cutscene");
    }
}
