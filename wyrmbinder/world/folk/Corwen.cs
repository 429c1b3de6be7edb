using Engine;

namespace Wyrmbinder;

/// <summary>The trapper of the snow world, as the story has left him.</summary>
public sealed class Corwen : Component
{
    public enum States { NONE, SIT, SCARED }

    public Animator CorwenAnimator = null!;
    public States State;

    protected override void WhenEnabled()
    {
        if (State != States.NONE) CorwenAnimator.Play(State == States.SIT ? "Corwen_Idle_Sit" : "Corwen_Scared");
    }
}
