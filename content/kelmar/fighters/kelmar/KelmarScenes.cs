/*
 * Builds the cutscenes in which Kelmar comes up, swims round the boat and leaves the fight. Each
 * method first hangs its sprays in the scene, then hands the Battlefield a list of steps, each
 * with its second counted from the start. A spray stays still until a step sends Play by name to
 * its owner, so it has to be both placed and told. ComesUpForTheLastTime extends the cutscene that
 * ComesUp returns, and SwimsRound relies on an OtherEnd at the beast's place to turn the places
 * about.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;

namespace Content.Kelmar;

/// <summary>How Kelmar comes, and how he goes. He is never killed.</summary>
public static class KelmarScenes
{
    /// <summary>
    /// Shared, because ComesUpForTheLastTime adds steps at these same moments: a change here moves
    /// both scenes. Screams falls at 4.65, nearly a second into the roar.
    /// </summary>
    const float Looks = 2.5f, Roars = 3.7f, Screams = Roars + 0.95f;

    static readonly SpecialMoveData runs = new("Pla_run") { firstAnimName = "Pla_run" };

    /// <summary>The water lies still. Then it does not.</summary>
    public static Cutscene ComesUp(Battlefield field)
    {
        // Breaks also sets how long the first tremor shakes: it starts at 0.3 and runs for 1.5
        // less 0.3, so it stops just as he surfaces.
        const float Breaks = 1.5f, End = 6.7f;
        var (bubbles, fountain) = (Spray.Foam(1.2f, rate: 30), Spray.Burst(3));
        // Told to play at 0.2, the bubbles last until 1.7, when the fountain takes over.
        bubbles.Lasts = Breaks;
        // Spray.Burst turns this off by itself but Spray.Foam does not, and the bubbles have to
        // wait for their step.
        bubbles.PlaysWhenEnabled = false;
        field.BeastPlace.Add(Spray.Place("Bubbles", bubbles));
        field.BeastPlace.Add(Spray.Place("Fountain", fountain));
        // The steps don't stand strictly in order of time: the fountain at 1.7 is listed before
        // the camera move at 1.5. At Looks two camera steps share one moment, first a cut that
        // takes no time, then the slow glide.
        return field.Intro(seconds: End,
            (0, BeastTo(field.BeastPlace)),
            (0, Beast(Lurks)),
            (0, field.Film(from: new(2.2f, 2.2f, -2.7f), to: new(0, 0.5f, field.Apart), seconds: 1.3f)),
            (0.2f, Tell(bubbles.Owner, nameof(Particles.Play))),
            (0.2f, Sound("water_hit1", 0.5f)),
            (0.3f, Shake(ShakeTypes.Random, 0.03f, seconds: Breaks - 0.3f, rise: 0.6f)),

            (Breaks, Beast(Surfaces)),
            (Breaks + 0.2f, Tell(fountain.Owner, nameof(Particles.Play))),
            (Breaks + 0.2f, Sound("water_hit0")),
            (Breaks + 0.2f, Shake(ShakeTypes.MoreUp, 0.16f, seconds: 0.4f, fade: 0.2f)),
            (Breaks, field.Film(from: new(1.15f, 1.05f, -1.9f), to: new(0, 3.6f, field.Apart), seconds: 0.7f, EasingTypes.EaseOutCubic)),
            (Breaks, Zoom(to: 60, seconds: 0.6f, EasingTypes.EaseOutCubic)),

            // He has not slept for a year, and somebody is splashing.
            (Looks, field.Film(from: new(2.1f, 3.2f, 0.6f), to: new(0, 3.9f, field.Apart - 0.3f), seconds: 0, EasingTypes.None)),
            (Looks, field.Film(from: new(1.4f, 3.5f, 0.9f), to: new(0, 4.1f, field.Apart - 0.3f), seconds: 1.2f)),
            (Roars, Beast(field.Manner.Roar)),
            (Roars, field.Film(from: new(4.8f, 1.2f, -1.6f), to: new(0, 2.6f, 2.6f), seconds: 0.5f, EasingTypes.EaseOutCubic)),
            (Screams, field.HisVoice),
            (Screams, Shake(ShakeTypes.Random, 0.08f, seconds: 1.2f, rise: 0.05f, fade: 0.3f)));
    }

    /// <summary>The same before the greatest fight of this world. The hero may buy a blessing.</summary>
    public static Cutscene ComesUpForTheLastTime(Battlefield field)
    {
        var entrance = ComesUp(field);
        // His light burns for three seconds, from 2.5 until the step at 5.5 puts it out together
        // with a cut to the last view.
        entrance.Owner.Add(Looks, BeastLight(KelmarWorld.SunAngles));
        entrance.Owner.Add(Screams + 0.85f, field.Film(from: new(6, 0.9f, -0.6f), to: new(0, 1.9f, 1.8f), seconds: 0, EasingTypes.None));
        entrance.Owner.Add(Screams + 0.85f, Event(CutscenesManager.CutsceneFlowEventTypes.beastLightOff));
        // Counted back from the end, so it stays just inside the scene if ComesUp grows longer: a
        // duration of 6.7 gives 6.65.
        entrance.Owner.Add(entrance.totalDuration - 0.05f, Event(CutscenesManager.CutsceneFlowEventTypes.boosterActivation));
        entrance.hasBoosters = true;
        return entrance;
    }

    /// <summary>Jory has ground under his feet again. Kelmar looks for a while where he was, and forgets him.</summary>
    public static Cutscene LosesInterest(Battlefield field)
    {
        // He dives at 3.4 and is gone at 4.7, which leaves 1.3 seconds to see him go under. The
        // scene then holds the empty water until 6.6.
        const float Dive = 3.4f, Gone = Dive + 1.3f;
        var (ashore, splash) = (field.Place(new("ashore", yaw: 180)), Spray.Burst(2));
        field.BeastPlace.Add(Spray.Place("Dive", splash));
        field.BeastIsGoneAfter(Gone);
        return field.Victory(seconds: Gone + 1.9f,
            (0, HeroTo(ashore, seconds: 0.01f)),
            (0, Hero(Swimming.CrawlsAshore)),
            (0, BeastTo(field.BeastPlace)),
            (0, Beast(Surfaces)),
            (0, field.Film(from: new(3.6f, 1.7f, -3.6f), to: new(0, 1.9f, 1), seconds: 0, EasingTypes.None)),
            (0, field.Film(from: new(3.9f, 1.9f, -3.6f), to: new(0, 2, 1.6f), seconds: Dive)),
            (0.3f, field.HisVoice),
            (2.2f, Beast(Yawns with { Pace = 1.6f })),
            (2.3f, Sound(KelmarCries.Yawn.Name, 0.7f)),
            (Dive, Beast(Dives)),
            (Dive + 0.6f, Tell(splash.Owner, nameof(Particles.Play))),
            (Dive + 0.6f, Sound("water_hit2", 0.7f)));
    }

    /// <summary>Between two rounds he dives below the boat, and Jory runs to its other end.</summary>
    public static Cutscene SwimsRound(Battlefield field)
    {
        const float Under = 0.9f, Round = 1.5f, Back = 2.8f;
        var (down, up) = (Spray.Burst(2), Spray.Burst(3));
        // Both sprays hang below the beast's place and turn with it. This one plays at 0.9, before
        // the turn, and the other at 3.0, after it, so each splashes where he is.
        field.BeastPlace.Add(Spray.Place("Down", down));
        field.BeastPlace.Add(Spray.Place("Up", up));
        // The places turn at 1.5, while he is under water. The hero is sent off 0.05 later because
        // his place lies at the other end only after OnSwimRound. His run takes 1.3 seconds, so he
        // arrives at 2.85, just as he draws.
        return field.Interlude(seconds: Back + 2.5f,
            (0.2f, Beast(Dives)),
            (0.2f, field.Film(from: new(6.4f, 3.4f, -2.6f), to: new(0, 0.4f, -1.6f), seconds: 1.3f)),
            (Under, Tell(down.Owner, nameof(Particles.Play))),
            (Under, Sound("water_hit1")),
            (Round, Tell(field.BeastPlace, nameof(OtherEnd.OnSwimRound))),
            (Round + 0.05f, Hero(runs)),
            (Round + 0.05f, HeroTo(field.HeroPlace, seconds: 1.3f)),
            (Round + 0.05f, Shake(ShakeTypes.Random, 0.04f, seconds: 1.2f, rise: 0.3f, fade: 0.3f)),
            (Back - 0.1f, BeastTo(field.BeastPlace)),
            (Back, Beast(Surfaces)),
            (Back, Hero(Swordplay.Draw)),
            (Back, field.Film(from: new(4.6f, 1.7f, -3.2f), to: new(0, 2, 2), seconds: 0.8f, EasingTypes.EaseOutCubic)),
            (Back + 0.2f, Tell(up.Owner, nameof(Particles.Play))),
            (Back + 0.2f, Sound("water_hit0")),
            (Back + 0.2f, Shake(ShakeTypes.MoreUp, 0.14f, seconds: 0.4f, fade: 0.2f)),
            (Back + 0.5f, field.HisVoice));
    }

    /// <summary>He yawns, sinks, and comes up coiled like a rope. A sleeper takes the place of the fighter.</summary>
    public static Cutscene FallsAsleep(Battlefield field)
    {
        // The sleeper's own rise takes 3.4 seconds. Begun at 5, it is over at 8.4, a little before
        // the scene ends at 9.6; a longer rise needs a later End.
        const float Sinks = 3, Rises = Sinks + 2, End = Rises + 4.6f;
        var sleeper = new LeftBehind { Figure = SleepingKelmar.Create(at: new(0, 0, -2.2f), rises: true) };
        var ripples = Spray.Burst(2.5f);
        // Only the figure is hidden, not the Bed around it, since the Bed is what gets OnShow at
        // Rises.
        field.BeastPlace.Add(new SceneObject("Bed") { sleeper, sleeper.Figure });
        field.BeastPlace.Add(Spray.Place("Ripples", ripples, z: -2.2f));
        sleeper.Figure.SetActive(false);
        // The same moment at which the sleeper is shown, so that one Kelmar replaces the other
        // without a gap or a double.
        field.BeastIsGoneAfter(Rises);
        return field.Victory(seconds: End,
            (0.1f, Beast(Yawns)),
            (0.1f, field.Film(from: new(2.6f, 1.9f, -1.6f), to: new(0, 3.7f, field.Apart), seconds: 1.3f, EasingTypes.EaseOutCubic)),
            (0.5f, Sound(KelmarCries.Yawn.Name)),
            (Sinks, Beast(Settles)),
            (Sinks, field.Film(from: new(4.4f, 2.7f, -2.8f), to: new(0, 0.9f, field.Apart + 1.6f), seconds: 2)),
            (Sinks + 1.2f, Sound("water_hit2", 0.5f)),
            (Rises, Tell(sleeper.Owner, nameof(LeftBehind.OnShow))),
            (Rises + 0.5f, Tell(ripples.Owner, nameof(Particles.Play))),
            (Rises + 0.5f, Sound("water_hit1", 0.5f)),
            (Rises + 2, Sound(BeastCries.Breathing.Name)));
    }
}
