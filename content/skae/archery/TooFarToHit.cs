using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>An arrow takes its time, and bats don't wait for it. Who misses them from afar is told why.</summary>
sealed class TooFarToHit : Component
{
    const float Far = 30, CloseBy = 3.5f;

    Arrow? told;

    protected override void EachFrame()
    {
        if (WorldGame.IfWorld?.YsoldeNPC is not { } archer || archer.LastArrow.OrNone() is not { Used: false } arrow || arrow == told) return;
        foreach (var bat in Get<EnemySpawner>()!.Enemies)
        {
            var way = bat.Position - arrow.Owner.Position;
            var hasPassed = way.Length() < CloseBy && Vector3.Dot(way, arrow.Owner.Forward) < 0;
            if (!hasPassed || Vector3.Distance(bat.Position, archer.Owner.Position) < Far) continue;
            told = arrow;
            EffectsManager.Instance.AddHintText(bat.Position, LocalizationsManager.GetLocaleString("too_far"));
            return;
        }
    }
}
