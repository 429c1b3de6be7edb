using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>On a place by the water that a quest sends him to: whoever wades into the sea somewhere else has come there too.</summary>
sealed class WadingWillDo : Component
{
    const float Shins = 0.2f;

    protected override void EachFrame()
    {
        if (WorldGame.IfAny?.PlayerTransform is not { } hero || hero.Position.Y > -Shins) return;
        Owner.SetActive(false);
        QuestManager.IfAny?.Notify(Messages.Reach, Owner, allQuests: false);
    }
}
