using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

/// <summary>Before the fight for the snow world: spikes of ice on a white slope, and something under them.</summary>
public static class FriselEntrance
{
    const float Burst = 1.5f, Landing = Burst + FriselMoves.Landing, Roar = 3.8f, Scream = Roar + 0.95f, End = 7.6f;
    const float Lair = Battlefield.Reach;

    public static Cutscene Write(Battlefield field)
    {
        SceneObject trickle = SnowBurst.Trickle(), fountain = SnowBurst.Fountain(), wave = SnowBurst.Wave();
        var lair = field.Place(new("lair", at: new(0, 0, Lair), yaw: 180) { trickle, fountain });
        field.BeastPlace.Add(wave);

        var entrance = field.Intro(seconds: End,
            // A quiet slope, but the snow trembles, and the spikes turn to him.
            (0, Beast(FriselMoves.Buried)),
            (0, field.Film(from: new(1.8f, 1.5f, -3.2f), to: new(0, 1.7f, Lair), seconds: 1.2f)),
            (0.3f, BeastTo(lair, seconds: 1, EasingTypes.EaseInOutQuad)),
            (0.3f, Shake(ShakeTypes.Random, 0.025f, seconds: Burst - 0.3f, rise: 0.5f)),
            (0.3f, Sound("rocks_small", 0.7f)),
            (0.3f, Tell(trickle, nameof(Particles.Play))),

            (Burst, Beast(FriselMoves.BreaksOut)),
            (Burst, BeastTo(field.BeastPlace, seconds: Landing - Burst, EasingTypes.EaseInQuad)),
            (Burst, Tell(fountain, nameof(Particles.Play))),
            (Burst, Sound("rocks_big")),
            (Burst, Shake(ShakeTypes.MoreUp, 0.16f, seconds: 0.35f, fade: 0.15f)),
            (Burst, field.Film(from: new(2.1f, 1, -3.2f), to: new(0, 2.6f, 5), seconds: 0.5f, EasingTypes.EaseOutCubic)),
            (Burst, Zoom(to: 56, seconds: 0.5f, EasingTypes.EaseOutCubic)),

            // It hangs above us for a long moment, and comes down.
            (Burst + 0.4f, Speed(0.35f)),
            (Landing - 0.2f, Speed(1)),
            (Landing - 0.2f, field.Film(from: new(4.6f, 0.8f, -1), to: new(0, 1.9f, 2.2f), seconds: 0, EasingTypes.None)),
            (Landing, Tell(wave, nameof(Particles.Play))),
            (Landing, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
            (Landing, Shake(ShakeTypes.MoreDown, 0.2f, seconds: 0.3f, fade: 0.2f)),

            // It draws breath, and lets the mountains know.
            (Roar, Beast(field.Manner.Roar)),
            (Roar, field.Film(from: new(1.1f, 1.9f, field.Apart - 3.6f), to: new(0, 2.5f, field.Apart - 0.5f), seconds: 0, EasingTypes.None)),
            (Roar, Zoom(to: 42)),
            (Roar, BeastLight(FriselWorld.SunAngles)),
            (Roar, field.Film(from: new(1, 2.3f, field.Apart - 3.5f), to: new(0, 3, field.Apart - 0.3f), seconds: 1.1f, EasingTypes.EaseInCubic)),
            (Scream, Sound(BeastCries.Roar.Name)),
            (Scream, Shake(ShakeTypes.Random, 0.07f, seconds: 1.3f, rise: 0.05f, fade: 0.3f)),

            // He has not run away. Before the greatest fight of this world he may buy a blessing.
            (Scream + 0.85f, field.Film(from: new(6, 0.9f, -0.6f), to: new(0, 1.9f, 1.8f), seconds: 0, EasingTypes.None)),
            (Scream + 0.85f, Zoom(to: 50)),
            (Scream + 0.85f, Event(CutsceneFlowEventTypes.beastLightOff)),
            (End - 0.05f, Event(CutsceneFlowEventTypes.boosterActivation)));
        entrance.hasBoosters = true;
        return entrance;
    }
}
