using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>A pirate on the hook. When he is shown he comes up out of the water, behind the two who talk about him.</summary>
sealed class BootsOnTheLine : Component
{
    const float SecondsForACut = 0.3f, SecondsToRise = 0.9f, Behind = 2, Hangs = 0.5f, Deep = -2.6f, Collar = 1.5f, Line = 6;

    readonly LineView line = new() { Points = [default, default], Width = 0.025f, Colour = 0xFFFBEA };
    readonly SceneObject body = new("Boots", active: false)
    {
        // Who flops about on his back kicks with all he has when he hangs.
        new SceneObject("Upright", angles: new(90, 0, 0)) { FishPirate.Fighter.Body("A pirate", begins: PirateEntrances.Flops, moves: [PirateEntrances.Flops]) },
    };

    public static SceneObject Create()
    {
        var boots = new BootsOnTheLine();
        return new("Boots on the line", active: false) { boots, boots.body, new SceneObject("Line") { boots.line } };
    }

    protected override void WhenEnabled() => Start(ComeUp());

    protected override void WhenDisabled() => body.SetActive(false);

    IEnumerator<Wait> ComeUp()
    {
        yield return Wait.Seconds(SecondsForACut);
        if (WorldGame.IfAny is not { PlayerTransform: { } hero, YsoldeNPC.Owner: { } her } || Camera.Main?.Owner.Position is not { } eye) yield break;
        var middle = (hero.Position + her.Position) / 2;
        var away = Vector3.Normalize((middle - eye) with { Y = 0 });
        Owner.Position = middle + away * Behind;
        var water = (Owner.Position with { Y = 0 }) + Vector3.UnitY * 0.1f;
        EffectsManager.IfAny?.AddWaterSplash(water);
        GameAudioManager.Instance?.PlaySound("water_hit1", 0.6f);
        body.SetActive(true);
        for (var passed = 0f; ; passed += Time.Delta)
        {
            var risen = 1 - MathF.Pow(1 - Math.Min(1, passed / SecondsToRise), 3);
            body.LocalPosition = new(0, float.Lerp(Deep, Hangs, risen), 0);
            Owner.Rotation = Angles.Look(-away) * Angles.Rotation(0, 25 * MathF.Sin(passed * 1.7f), 5 * MathF.Sin(passed * 2.3f));
            line.Points[0] = body.Position + Vector3.UnitY * Collar;
            line.Points[1] = Owner.Position + Vector3.UnitY * Line;
            yield return Wait.Frame;
        }
    }
}
