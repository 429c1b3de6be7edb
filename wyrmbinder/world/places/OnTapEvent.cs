using Engine;

namespace Wyrmbinder;

/// <summary>Sends a message when the player taps its object from near enough.</summary>
public sealed class OnTapEvent : Component
{
    public float PlayerDistance;
    /// <summary>The layers that a finger feels: those of the thing, and of what may hide it.</summary>
    public uint Mask;
    /// <summary>Who hears of the tap. Without both of these it is the object itself, which hears "OnTap".</summary>
    public SceneObject? Caller;
    /// <inheritdoc cref="Caller"/>
    public string Function = "";
    /// <summary>A tap from too far away is answered. That would give a secret away.</summary>
    public bool AnswersFromAfar;

    FarTap farTap;
    IGoal? goal;

    protected override void WhenStarted()
    {
        if (Caller == null || Function == "") (Caller, Function) = (Owner, "OnTap");
        goal = Caller.Get<IGoal>();
    }

    protected override void EachFrame()
    {
        if (!WorldGame.CanInteractWithWorld) return;
        if (!Tap.IsPlayerNear(Owner, PlayerDistance))
        {
            if (AnswersFromAfar) farTap.Answer(Owner, Mask);
        }
        else if (goal is not { IsOver: true } && Tap.IsOn(Owner, Mask)) Caller.OrNone()?.SendNamed(Function);
    }
}
