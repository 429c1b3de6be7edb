using Engine;

namespace Wyrmbinder;

/// <summary>The fisherman of the sea world. He fishes, or stands about and now and then does something else.</summary>
public sealed class Tobric : Component
{
    public enum States { IDLE, IDLE_1, IDLE_2, WALK, FISHING }

    const float SecondsToFade = 0.2f;

    public Animator TobricAnimator = null!;
    public States State;

    float nextIdleTimer, nextIdleTimeout;

    public void Idle()
    {
        (nextIdleTimer, nextIdleTimeout) = (TimeManager.time, Chance.Range(3f, 6f));
        FadeTo(Chance.Range(0, 5) != 0 ? "Tobric_stay" : Chance.Range(0, 2) == 1 ? "Tobric_stay2" : "Tobric_stay1");
    }

    public void Fishing() => FadeTo("Tobric_fishing");
    public void Walk() => FadeTo("Tobric_walk");

    protected override void WhenEnabled()
    {
        if (State == States.FISHING) Fishing();
        else if (State == States.IDLE) Idle();
    }

    protected override void EachFrame()
    {
        // In a scene or a talk he minds what is said.
        if (Attention.IsOn(Sight.Scene | Sight.Talk)) return;
        if (State != States.FISHING && TimeManager.time - nextIdleTimer > nextIdleTimeout) Idle();
    }

    void FadeTo(string state) => TobricAnimator.CrossFadeFor(state, SecondsToFade);
}
