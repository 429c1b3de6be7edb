using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The second half of stepping aside. What was taught with the clock stopped is done as it will be: the beast strikes, and nothing waits for the player.</summary>
public sealed class FullSpeedLesson : FightTutorial
{
    const float SecondsToTell = 0.3f;

    Warnings? warnings;
    bool hasAnswered, wasHit;
    float sinceSign = -1;

    // One with the shield and one with a step aside, as the beast begins.
    protected override int Target => 2;

    protected override void Begin()
    {
        base.Begin();
        Say("tutorial_full_speed");
        if (WorldGame.IfAny?.BattleHUD is not { } buttons) return;
        UIManager.IfAny?.GoToPage(buttons.Owner.Get<UIPage>()!);
        buttons.EnableInput();
    }

    protected override void Watch()
    {
        warnings ??= Battle?.mainBeastGO?.Get<Warnings>();
        if (HasLingered()) Next();
        else if (warnings != null && Hero?.Get<Character>() is { } hero) Judge(hero, warnings.Sign.IsShown);
    }

    void Judge(Character hero, bool isSignShown)
    {
        if (isSignShown && sinceSign != 0) (hasAnswered, wasHit) = (false, false);
        if (isSignShown) sinceSign = 0;
        else if (sinceSign >= 0) sinceSign += Delta;
        hasAnswered |= hero.IsEvading || hero.IsBlocking;
        wasHit |= hero.IsHitStart;
        if (sinceSign <= SecondsToTell) return;
        sinceSign = -1;
        if (hasAnswered && !wasHit) CountSuccess();
    }
}
