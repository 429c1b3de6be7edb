using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What somebody does all day: one clip after another, each for so many seconds. He stops for a talk.</summary>
sealed class Pastime : Component
{
    const float SecondsToBlend = 0.25f;

    public required (StateId State, float Seconds)[] Round;

    Animator? body;
    int place;
    float next;

    protected override void WhenCreated() => body = Owner.GetBelow<Animator>(inactiveToo: true);

    protected override void EachFrame()
    {
        if (Time.Now < next || Attention.IsOn(Sight.Talk)) return;
        var (state, seconds) = Round[place];
        body?.CrossFadeFor(state, SecondsToBlend);
        (place, next) = ((place + 1) % Round.Length, Time.Now + seconds);
    }
}
