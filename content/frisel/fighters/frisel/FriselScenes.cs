/*
 * Builds the cutscenes in which Frisel opens a duel and the two in which he leaves it beaten. Each
 * is a list of steps paired with the second at which they start, handed to the Battlefield's Intro
 * or Victory. An ending also tells the field when the beast itself has to vanish, and that moment
 * must agree with the steps around it.
 */
using Engine;
using Wyrmbinder;
using static Content.Frisel.FriselMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

/// <summary>How Frisel's duels begin and end, apart from his entrance. He is never killed.</summary>
public static class FriselScenes
{
    public const string Sleeper = "Sleeping Frisel";

    public static Cutscene TurnsOnThem(Battlefield field) => field.Intro(seconds: 1.5f,
        (0, Beast(field.Manner.Run)),
        (0, BeastTo(field.BeastPlace, seconds: 1.1f, EasingTypes.EaseOutQuad)),
        (0.2f, field.HisVoice));

    /// <summary>He has had enough, says so, and is gone in a cloud of snow.</summary>
    public static Cutscene StompsOff(Battlefield field)
    {
        // Most of the later steps hang on these two. The turn runs from 2.7 to 3.3, the run to the
        // far mark takes the remaining 5.2 - 2.7 - 0.6 = 1.9 seconds, and the cloud bursts at 4.6,
        // so it hides him before he vanishes at 5.2.
        const float Turns = 2.7f, Gone = 5.2f;
        var (turned, away) = (field.Place(new("turned", at: new(0, 0, field.Apart + 0.5f))), field.Place(new("away", at: new(0, 0, field.Apart + 6))));
        var cloud = SnowBurst.Cloud();
        cloud.LocalScale = new(1, 1, 3);
        away.Add(cloud);
        field.BeastIsGoneAfter(Gone);
        return field.Victory(seconds: Gone + 0.9f,
            (0.1f, Beast(field.Manner.Roar with { Pace = 1.25f })),
            (0.1f, field.FromTheSide(seconds: 1.4f, EasingTypes.EaseOutCubic)),
            (0.9f, field.HisVoice),
            (0.9f, Shake(ShakeTypes.Random, 0.07f, seconds: 1, rise: 0.05f, fade: 0.3f)),
            (Turns, Beast(field.Manner.Run)),
            (Turns, BeastTo(turned, seconds: 0.6f, EasingTypes.EaseInOutQuad)),
            (Turns, field.Film(from: new(2.2f, 1.5f, -3.4f), to: new(0, 1.9f, 6), seconds: 1.5f)),
            (Turns + 0.6f, BeastTo(away, seconds: Gone - Turns - 0.6f, EasingTypes.Lerp)),
            (Gone - 0.6f, Tell(cloud, nameof(Particles.Play))),
            (Gone - 0.6f, Sound("rocks_small")));
    }

    /// <summary>He yawns, curls up, and stays there, also when the fight is cleared away: a sleeper takes the place of the fighter.</summary>
    public static Cutscene FallsAsleep(Battlefield field)
    {
        const float Sinks = 2.4f, Lies = Sinks + 2.1f, Sleeps = Sinks + 2.7f;
        // The sleeper is dropped at 5.1 and the beast goes at 5.15. This short overlap keeps the
        // place from being empty for a moment, so the beast must not go first.
        field.BeastIsGoneAfter(Sleeps + 0.05f);
        return field.Victory(seconds: Sleeps + 2.2f,
            (0.1f, Beast(Yawns)),
            (0.1f, field.Film(from: new(2.4f, 1.6f, -2.2f), to: new(0, 2.7f, field.Apart), seconds: 1.2f, EasingTypes.EaseOutCubic)),
            (0.5f, Sound(BeastCries.Yawn.Name)),
            (Sinks, Beast(CurlsUp)),
            (Sinks, field.Film(from: new(2.3f, 1.3f, -2.4f), to: new(0.5f, 1.1f, field.Apart), seconds: 2)),
            (Lies, Shake(ShakeTypes.MoreDown, 0.16f, seconds: 0.3f, fade: 0.25f)),
            (Lies, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
            (Lies, Sound(BeastBlows.Landing.Name, 0.6f)),
            (Sleeps, Remnant.Drops(field.Fighter.Body(Sleeper, begins: Asleep).Solid(FriselBeast.Bulk), at: field.Beast)),
            (Sleeps, Sound(BeastCries.Breathing.Name)));
    }
}
