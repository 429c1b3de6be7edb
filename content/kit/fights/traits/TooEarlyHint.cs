using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Tells a hero who has answered the glow already, and is hit for it, that he should have waited for the sign.</summary>
public sealed class TooEarlyHint : Component
{
    Character beast = null!;
    Warnings warnings = null!;
    bool wasGuarding, isTooEarly;

    protected override void WhenCreated() => (beast, warnings) = (Get<Character>()!, Get<Warnings>()!);

    protected override void EachFrame()
    {
        var isGuarding = GameManager.IfAny?.playerGO.Get<Character>() is { } hero && (hero.IsEvading || hero.IsBlocking);
        if (!beast.IsAttackingReady) isTooEarly = false;
        // What he begins later is another answer.
        else if (isGuarding && !wasGuarding) isTooEarly = !warnings.Sign.IsShown;
        wasGuarding = isGuarding;
    }

    void OnHasHitPlayer()
    {
        if (isTooEarly) UIRoot.IfAny?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("before_the_sign"), true);
    }
}
