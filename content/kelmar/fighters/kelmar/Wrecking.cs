/*
 * Sets up the sea battle that ends in a wreck, and the cutscene that turns it into the open world.
 * Join launches the boat, adds the components that handle the loss to the voyage, and ties the
 * cutscene to the battle's first slice. Near its end the cutscene sends OnLost to the voyage;
 * Shipwreck passes that on as a surrender, and the hero wakes ashore.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>How the voyage ends: he comes up where the boat is.</summary>
static class Wrecking
{
    /// <summary>Percent of his health. More than that nobody gets from him.</summary>
    const int EnoughAt = 40;

    /// <summary>
    /// The battle needs a parent and at least one slice before this is called.
    /// </summary>
    public static void Join(Battlefield field, BattleData battle)
    {
        // She stands where the fight shows her whole.
        var her = Ysolde.Create("Ysolde at the other end of the line", new(0.7f, 0.2f, -0.05f), 0, "Ysolde_Idle");
        var boat = Aboard.Launch(field, battle, Hulls.Tobrics, Tobric.Create(new(0.1f, 0.2f, -3), 0, "Tobric at the helm"), her, Lifeline.ToTheHero(() => her));
        // Shipwreck looks for the BattleData below its owner, so it has to sit on the battle's
        // parent. The cutscene sends its messages there as well.
        var voyage = battle.Owner.Parent!;
        voyage.Add(new Shipwreck());
        voyage.Add(new KelmarSpecificEvents());
        battle.slices[0].TurnsBy(ComesUpBelow(field, boat, voyage), EnoughAt);
    }

    static Cutscene ComesUpBelow(Battlefield field, Boat boat, SceneObject voyage)
    {
        // He dives at 0.1 and strikes at 3.2, with nothing but a rocking boat from 1.6 on. OnLost
        // goes out at 6.1, 1.2 seconds before the end.
        const float Under = 0.8f, Quiet = 1.6f, Strikes = 3.2f, Sinks = Strikes + 1.7f, End = Sinks + 2.4f;
        // He comes up here and not at his own place, so the great burst hangs on the keel and the
        // dive's splash on BeastPlace. The distance grows with the hull's Fighter.
        var keel = field.Place(new("keel", at: new(0, 0, -1.2f - Hulls.Tobrics.Fighter), yaw: 180));
        // The last camera move looks at this same spot, 1.6 to the side and 0.6 ahead; move both
        // together.
        var overboard = field.Place(new("overboard", at: new(1.6f, 0, 0.6f)));
        var (dive, burst) = (Spray.Burst(2), Spray.Burst(4));
        field.BeastPlace.Add(Spray.Place("Dive", dive));
        keel.Add(Spray.Place("Burst", burst));
        // He is brought to the keel 0.25 seconds before the blow, so that he is already rising
        // when the boat breaks. Following the boat is switched off in the step before the boat is
        // destroyed. The slow motion at 3.25 needs its partner at 3.65 to bring the speed back to
        // 1.
        return field.TurnInto(GameplayTypes.OpenWorld, seconds: End,
            (0.1f, Beast(Dives)),
            (0.1f, field.Film(from: new(4.8f, 2.2f, -3.8f), to: new(0, 0.8f, 1), seconds: 1.2f)),
            (Under, Tell(dive.Owner, nameof(Particles.Play))),
            (Under, Sound("water_hit2")),

            // Nothing. The boat rocks.
            (Quiet, field.Film(from: new(7.5f, 5.4f, -8), to: new(0, 0.2f, -2), seconds: Strikes - Quiet)),
            (Quiet + 0.4f, Sound("water_splash3", 0.5f)),
            (Quiet + 0.9f, Shake(ShakeTypes.Random, 0.05f, seconds: Strikes - Quiet - 0.9f, rise: 0.5f)),

            (Strikes - 0.25f, BeastTo(keel)),
            (Strikes - 0.25f, Beast(Surfaces)),
            (Strikes, Tell(voyage, nameof(KelmarSpecificEvents.DisableFollowBoatUpdates))),
            (Strikes, Tell(boat.Owner, nameof(Boat.OnDestroyBoat))),
            (Strikes, Tell(burst.Owner, nameof(Particles.Play))),
            (Strikes, Hero(Swimming.FallsIn)),
            (Strikes, HeroTo(overboard, seconds: 0.8f)),
            (Strikes, Sound("rocks_big")),
            (Strikes, Sound("water_hit0")),
            (Strikes, field.HisVoice),
            (Strikes, Shake(ShakeTypes.MoreUp, 0.3f, seconds: 0.6f, fade: 0.3f)),
            (Strikes + 0.05f, Speed(0.35f)),
            (Strikes + 0.45f, Speed(1)),

            (Sinks, Hero(Swimming.GoesUnder)),
            (Sinks, field.Film(from: new(2.8f, 1.1f, -1.4f), to: new(1.6f, 0.1f, 0.6f), seconds: 1.8f)),
            (Sinks + 0.5f, Sound("water_hit1", 0.6f)),
            (End - 1.2f, Tell(voyage, nameof(Shipwreck.OnLost))));
    }
}
