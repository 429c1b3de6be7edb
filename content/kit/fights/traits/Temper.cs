using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// He takes only so many blows in a quick row; then his guard goes up, unless he is striking or reels. With a guard that
/// counters, that is the end of those who strike without looking.
/// </summary>
public sealed class Temper : Component
{
    const float InARow = 0.7f;

    public int Takes = 2;

    int taken;
    float lastBlow = -1;

    void OnBeastHit()
    {
        taken = TimeManager.time - lastBlow < InARow ? taken + 1 : 1;
        lastBlow = TimeManager.time;
        if (taken < Takes || TutorialsManager.Instance?.InTutorial == true || Get<BeastFightLogic>() is not { Enabled: true } logic) return;
        if (Get<Character>() is not ({ IsIdle: true } or { IsAttackingReturn: true }) or { IsStunned: true } or { WillBeStunned: true }) return;
        taken = 0;
        logic.ForceBlockSimple();
    }
}
