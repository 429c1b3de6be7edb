using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Whoever strikes on while a limb glows at him meets that limb: his blade is beaten aside, and he is late for what the sign asks.
/// </summary>
public sealed class Greed : Component
{
    /// <summary>What lands so soon was begun before anybody could have seen the glow.</summary>
    const float Forgives = 0.75f;

    static readonly SceneObject clang = new("Blade beaten aside") { EffectKit.Flare(0xFFF0C0, 1.2f, 0.16f), EffectKit.Sparks(0xFFC050, 30, 7, 0.06f, 0.5f) };
    /// <summary>There he should have looked.</summary>
    static readonly SceneObject flare = new("What glows flares up") { EffectKit.Flare(0xFFF4DC, 1.8f, 0.25f) };

    Character beast = null!;
    BeastFightLogic logic = null!;
    Warnings warnings = null!;
    float threatensFor;

    protected override void WhenCreated() => (beast, logic, warnings) = (Get<Character>()!, Get<BeastFightLogic>()!, Get<Warnings>()!);

    protected override void EachFrame() => threatensFor = warnings.Glows && !beast.WillBeStunned ? threatensFor + TimeManager.deltaTime : 0;

    void OnCheckBlock()
    {
        if (threatensFor < Forgives || logic.Unhittable || TutorialsManager.IfAny?.InTutorial == true) return;
        GameManager.Instance.playerGO.Send(Messages.OnHeroBeingBlocked, required: true);
        Owner.Send(Messages.OnPlayBeastBlockSound);
        if (Get<BeastEffects>()!.beastTr is { } skin) Effects.AddCachedEffect(skin.Position, clang, 1, cache: true);
        if (warnings.Lit is { } limb) Effects.AddCachedEffect(limb.Position, flare, 1, cache: true);
        UIRoot.IfAny?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("it_glows"), true);
    }
}
