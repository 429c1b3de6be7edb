using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>A pirate on the hook. When he is shown he comes up out of the water, before the jetty of whoever has caught him.</summary>
sealed class BootsOnTheLine : Component
{
    const float SecondsForACut = 0.3f, SecondsToRise = 0.9f, Hangs = 0.3f, Deep = -2.6f, Collar = 1.5f, Line = 6, Freeboard = 0.6f;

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

    /// <summary>He, for a talk about him.</summary>
    public static Actor Wearer(SceneObject boots) => new("A pirate on the hook", () =>
    {
        boots.Get<BootsOnTheLine>()!.GoToTheirJetty();
        return boots;
    });

    /// <summary>The way that he looks: back to the land.</summary>
    float GoToTheirJetty()
    {
        var hero = WorldGame.IfAny?.PlayerTransform.Position ?? default;
        var jetty = new[] { BaseCamp.Jetty, PalmCoast.Jetty }.MinBy(one => Vector3.DistanceSquared(one.OnGround(), hero));
        // Beside the planks, whose sign hangs over their end.
        Owner.Position = jetty.Moved(-2.3f, 0.2f).OnGround();
        return jetty.Yaw + 180;
    }

    protected override void WhenEnabled() => Start(ComeUp());

    protected override void WhenDisabled() => body.SetActive(false);

    IEnumerator<Wait> ComeUp()
    {
        yield return Wait.Seconds(SecondsForACut);
        var looks = GoToTheirJetty();
        EffectsManager.IfAny?.AddWaterSplash(Owner.Position - Vector3.UnitY * Freeboard);
        GameAudioManager.Instance?.PlaySound("water_hit1", 0.6f);
        body.SetActive(true);
        for (var passed = 0f; ; passed += Time.Delta)
        {
            var risen = 1 - MathF.Pow(1 - Math.Min(1, passed / SecondsToRise), 3);
            body.LocalPosition = new(0, float.Lerp(Deep, Hangs, risen), 0);
            Owner.Rotation = Angles.Turn(looks) * Angles.Rotation(0, 25 * MathF.Sin(passed * 1.7f), 5 * MathF.Sin(passed * 2.3f));
            line.Points[0] = body.Position + Vector3.UnitY * Collar;
            line.Points[1] = Owner.Position + Vector3.UnitY * Line;
            yield return Wait.Frame;
        }
    }
}
