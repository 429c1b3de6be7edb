using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>A pirate on the hook. When he is shown he comes up out of the water, before the jetty of whoever has caught him.</summary>
sealed class BootsOnTheLine : Component
{
    const float SecondsForACut = 0.3f, SecondsToRise = 0.9f, Hangs = 0.3f, Deep = -2.6f, Collar = 1.5f, Freeboard = 0.6f;
    /// <summary>The rod, whose butt is stuck between the planks, and which is as long as such a catch needs.</summary>
    const float RodsSize = 1.95f, RodsSlant = -74;

    readonly LineView line = new() { Points = [default, default], Width = 0.025f, Colour = 0xFFFBEA };
    readonly SceneObject rod, tip = new("Tip");
    readonly SceneObject body = new("Boots", active: false)
    {
        // Who flops about on his back kicks with all he has when he hangs.
        new SceneObject("Upright", angles: new(90, 0, 0)) { FishPirate.Fighter.Body("A pirate", begins: PirateEntrances.Flops, moves: [PirateEntrances.Flops]) },
    };

    BootsOnTheLine() => rod = new("Rod", scale: new(RodsSize)) { Tackle.Cane(tip, begins: "Rod_fishing_hurry") };

    public static SceneObject Create()
    {
        var boots = new BootsOnTheLine();
        return new("Boots on the line", active: false) { boots, boots.body, boots.rod, new SceneObject("Line") { boots.line } };
    }

    /// <summary>He, for a talk about him.</summary>
    public static Actor Wearer(SceneObject boots) => new("A pirate on the hook", () =>
    {
        boots.Get<BootsOnTheLine>()!.GoToTheirJetty();
        return boots;
    });

    Spot GoToTheirJetty()
    {
        var hero = WorldGame.IfAny?.PlayerTransform.Position ?? default;
        var jetty = new[] { BaseCamp.Jetty, PalmCoast.Jetty }.MinBy(one => Vector3.DistanceSquared(one.OnGround(), hero));
        // Beside the planks, whose sign hangs over their end.
        Owner.Position = jetty.Moved(-2.3f, 0.2f).OnGround();
        return jetty;
    }

    protected override void WhenEnabled() => Start(ComeUp());

    protected override void WhenDisabled() => body.SetActive(false);

    IEnumerator<Wait> ComeUp()
    {
        yield return Wait.Seconds(SecondsForACut);
        var jetty = GoToTheirJetty();
        EffectsManager.IfAny?.AddWaterSplash(Owner.Position - Vector3.UnitY * Freeboard);
        GameAudioManager.Instance?.PlaySound("water_hit1", 0.6f);
        body.SetActive(true);
        for (var passed = 0f; ; passed += Time.Delta)
        {
            var risen = 1 - MathF.Pow(1 - Math.Min(1, passed / SecondsToRise), 3);
            body.LocalPosition = new(0, float.Lerp(Deep, Hangs, risen), 0);
            // He looks back to the land.
            Owner.Rotation = Angles.Turn(jetty.Yaw + 180) * Angles.Rotation(0, 25 * MathF.Sin(passed * 1.7f), 5 * MathF.Sin(passed * 2.3f));
            (rod.Position, rod.Rotation) = (jetty.Moved(0.2f, 0.3f).OnGround(0.2f), Angles.Rotation(RodsSlant, jetty.Yaw - 90));
            line.Points[0] = body.Position + Vector3.UnitY * Collar;
            line.Points[1] = tip.Position;
            yield return Wait.Frame;
        }
    }
}
