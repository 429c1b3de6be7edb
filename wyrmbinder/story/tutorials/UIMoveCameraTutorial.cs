using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Asks the player to look around for a while.</summary>
public sealed class UIMoveCameraTutorial : WalkTutorial
{
    const float DegreesToTurn = 35, MostInAFrame = 1;

    Vector3 lastLook;
    float turned;

    protected override void Begin()
    {
        m_fTimeSpentIdle = 7.5f;
        Say("tutorial_move_camera");
        lastLook = View.Owner.Forward;
        View.ResetDeltaMultiplier();
    }

    protected override void Watch()
    {
        var view = View;
        view.InputEnabled = true;
        HintAfter(8, Delta);
        // To the side counts like up and down: few players would think of the latter.
        turned += Math.Min(MostInAFrame, Angles.Apart(lastLook, view.Owner.Forward));
        lastLook = view.Owner.Forward;
        if (turned > DegreesToTurn) Finish();
    }
}
