using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content;

/// <summary>
/// Before the fight for the snow world: a white slope, and something under it. The script stands on the beast's mark and looks
/// at the hero.
/// </summary>
public static class FriselEntrance
{
    /// <summary>How far the hero's mark is from the beast's.</summary>
    public const float Apart = 4.4f;

    const float Burst = 1.3f, Landing = Burst + FriselMoves.EntranceLanding, Roar = 3.6f, Scream = Roar + 0.95f, Ready = 6;

    static readonly SpecialMoveData breaksOut = new("Frisel breaks out") { firstAnimName = "Frisel_entrance", crossFadeFirst = false };
    static readonly SpecialMoveData roars = new("Frisel roars") { firstAnimName = "Frisel_roar" };
    static readonly SpecialMoveData looksAround = new("Jory looks around") { firstAnimName = "Pla_idle_simple", crossFadeFirst = false };

    /// <param name="source">Where the fight is filmed from, and <paramref name="target"/> what is in the middle of it.</param>
    public static SceneObject Write(Vector3 at, float yaw, SceneObject source, SceneObject target)
    {
        SceneObject
            overHisShoulder = View("over his shoulder", from: new(-1.3f, 2, Apart + 4), to: new(0.1f, 2, 0)),
            atItsFeet = View("at its feet", from: new(2.6f, 0.5f, 4.4f), to: new(0, 1.9f, 0)),
            itsFace = View("its face", from: new(-0.9f, 1.9f, 3.6f), to: new(0, 2.5f, 0.5f)),
            itsTeeth = View("its teeth", from: new(-0.9f, 2.3f, 3.5f), to: new(0.1f, 3, 0.3f)),
            bothOfThem = View("both of them", from: new(-6.5f, 0.7f, 3.4f), to: new(0, 1.8f, 2)),
            besideHim = View("beside him", from: new(1.7f, 1.3f, Apart - 1.9f), to: new(0.1f, 1.15f, Apart)),
            mark = new("mark"), underTheSnow = new("under the snow", at: new(0, -6, 0)),
            trickle = SnowBurst.Trickle(), fountain = SnowBurst.Fountain(), wave = SnowBurst.Wave();

        return new("cutscene_frisel_entrance", at, yaw)
        {
            overHisShoulder, atItsFeet, itsFace, itsTeeth, bothOfThem, besideHim,
            mark, underTheSnow, trickle, fountain, wave,
            new Cutscene { totalDuration = 7.8f, nextGameplay = GameplaysManager.GameplayTypes.Fight },

            // A quiet slope, but the snow trembles.
            { 0, BeastTo(underTheSnow) },
            { 0, Cut(to: overHisShoulder) },
            { 0, Zoom(to: 44) },
            { 0, Hero(looksAround) },
            { 0.3f, Shake(ShakeTypes.Random, 0.025f, seconds: Burst - 0.3f, rise: 0.5f) },
            { 0.3f, Sound("rocks_small", 0.7f) },
            { 0.3f, Tell(trickle, nameof(Particles.Play)) },

            { Burst, BeastTo(mark, seconds: 0.3f, EasingTypes.EaseOutQuad) },
            { Burst, Beast(breaksOut) },
            { Burst, Tell(fountain, nameof(Particles.Play)) },
            { Burst, Sound("rocks_big") },
            { Burst, Shake(ShakeTypes.MoreUp, 0.16f, seconds: 0.35f, fade: 0.15f) },
            { Burst + 0.15f, Hero(JoryFights.DrawSword) },

            // It hangs above us for a long moment, and comes down.
            { Burst + 0.4f, Speed(0.35f) },
            { Landing - 0.2f, Speed(1) },
            { Landing - 0.32f, Cut(to: atItsFeet) },
            { Landing - 0.32f, Zoom(to: 58) },
            { Landing, Tell(wave, nameof(Particles.Play)) },
            { Landing, Effect(CutsceneEffectsType.groundHitBig, mark) },
            { Landing, Shake(ShakeTypes.MoreDown, 0.2f, seconds: 0.3f, fade: 0.2f) },

            // It draws breath, and lets the mountains know.
            { Roar, Beast(roars) },
            { Roar, Cut(to: itsFace) },
            { Roar, Zoom(to: 40) },
            { Roar, Glide(to: itsTeeth, seconds: 1.1f, EasingTypes.EaseInCubic) },
            { Scream, Sound(BeastCries.Roar.Name) },
            { Scream, Shake(ShakeTypes.Random, 0.07f, seconds: 1.3f, rise: 0.05f, fade: 0.3f) },
            { Scream + 0.75f, Cut(to: bothOfThem) },
            { Scream + 0.75f, Zoom(to: 50) },

            // He has not run away.
            { Ready, Cut(to: besideHim) },
            { Ready, HandOver(source, target, seconds: 1.7f) },
            { Ready, Zoom(to: 45, seconds: 1.7f, EasingTypes.EaseInOutQuad) },
        };
    }
}
