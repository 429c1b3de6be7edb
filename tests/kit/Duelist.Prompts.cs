using Engine;
using Wyrmbinder;

namespace Tests;

// Arrows and targets. Most of them show while the world stands nearly still, so he goes by the clock on the wall.
sealed partial class Duelist
{
    float arrowShownFor, targetShownFor, sinceDrummed;
    int guesses;

    public void FollowPrompts()
    {
        if (hero.IsDead || UIManager.IfAny?.FrontPopup != null) return;
        FollowArrow();
        TapTargets();
        Drum();
    }

    // With nothing to aim at: four taps a second if he is weak, and five if he is good.
    void Drum()
    {
        if (!Prompts.ManyTaps) sinceDrummed = 0;
        else if ((sinceDrummed += Time.RealDelta) >= 0.13f + 0.24f * skill.Reaction)
        {
            sinceDrummed = 0;
            hands.Touch(new(Screen.Width / 2f, Screen.Height / 2f));
        }
    }

    // It takes longer to read than a blow. Who has not read it guesses, and tries again, if there is time.
    void FollowArrow()
    {
        if (Prompts.Arrow is not { } arrow) arrowShownFor = 0;
        else if ((arrowShownFor += Time.RealDelta) >= 0.25f + skill.Reaction)
        {
            arrowShownFor = 0;
            hands.Swipe(Happens(1 - skill.Slips) ? Prompts.SwipeAlong(arrow) : (PlayerInputs.SwipeDirections)(1 + guesses++ % 8));
        }
    }

    // Three to four taps a second, and some of them beside the mark.
    void TapTargets()
    {
        if (Prompts.Target is not { } target) targetShownFor = 0;
        else if ((targetShownFor += Time.RealDelta) >= 0.18f + 0.26f * skill.Reaction)
        {
            targetShownFor = 0;
            if (Happens(1 - skill.Slips)) hands.Touch(target);
        }
    }
}
