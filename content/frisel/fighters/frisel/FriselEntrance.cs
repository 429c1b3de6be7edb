/*
 * Writes the two cutscenes in which Frisel gets up: out of the snow, or from the floor of his
 * hall. Each is a list of steps with their times in seconds from the start, and gives RoarsAt the
 * moment of the roar. RoarsAt puts its own steps behind them, counted from that moment, and sets
 * the length of the whole, so both entrances end alike.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

/// <summary>How Frisel gets up for a great fight.</summary>
public static class FriselEntrance
{
    /// <summary>
    /// The landing is counted from the burst with the time that FriselMoves gives, so a change
    /// there moves the camera, the sound and the snow along with it.
    /// </summary>
    const float Burst = 1.5f, Landing = Burst + FriselMoves.Landing;
    /// <summary>
    /// He lies as far off as the battlefield reaches, and jumps from there to his place.
    /// </summary>
    const float Lair = Battlefield.Reach;

    /// <summary>Spikes of ice on a white slope, and something under them.</summary>
    public static Cutscene OutOfTheSnow(Battlefield field)
    {
        // The bursts are kept in variables because later steps start them by reference. Trickle
        // and fountain belong to the lair, where he breaks out, and the wave to the place where he
        // lands.
        SceneObject trickle = SnowBurst.Trickle(), fountain = SnowBurst.Fountain(), wave = SnowBurst.Wave();
        var lair = field.Place(new("lair", at: new(0, 0, Lair), yaw: 180) { trickle, fountain });
        field.BeastPlace.Add(wave);

        // The roar at 3.8 has to stay later than the landing and its shake. Speed must be back at
        // 1 before he lands, or the rest would go on at 0.35.
        return RoarsAt(3.8f, field,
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
            (Landing, Shake(ShakeTypes.MoreDown, 0.2f, seconds: 0.3f, fade: 0.2f)));
    }

    /// <summary>In his hall he lies awake. He looks at who has come, and gets up.</summary>
    public static Cutscene FromTheFloor(Battlefield field)
    {
        // He stirs at 2.6, stands at 5 and roars at 5.3. A film of 0 seconds is a cut, and the
        // next one moves on from there; the first move ends at 2.55, just before the cut at 2.6.
        const float Stirs = 2.6f, Stands = Stirs + 2.4f;
        return RoarsAt(Stands + 0.3f, field,
            (0, Beast(FriselMoves.LiesAwake)),
            (0, BeastTo(field.BeastPlace, seconds: 0, EasingTypes.None)),
            // Past the hand that draws the sword.
            (0, Zoom(to: 40)),
            (0, field.Film(from: new(1, 1.15f, 0.8f), to: new(0.05f, 1.05f, 2.4f), seconds: 0, EasingTypes.None)),
            (0.05f, field.Film(from: new(0.65f, 1.2f, 0.95f), to: new(0, 1, 2.4f), seconds: Stirs - 0.1f)),
            (0.3f, Sound(BeastCries.Breathing.Name)),

            (Stirs, Beast(FriselMoves.Rises)),
            (Stirs, Zoom(to: 50)),
            (Stirs, field.Film(from: new(4.8f, 0.7f, -1.8f), to: new(0, 1.3f, 2), seconds: 0, EasingTypes.None)),
            (Stirs + 0.05f, field.Film(from: new(3.6f, 0.6f, -2.4f), to: new(0, 2.1f, 2.4f), seconds: 2.4f)),
            (Stirs + 0.3f, field.HisVoice),
            (Stirs + 1.2f, Shake(ShakeTypes.MoreDown, 0.12f, seconds: 0.25f, fade: 0.2f)),
            (Stirs + 1.2f, Sound(BeastBlows.Landing.Name, 0.5f)),
            (Stands, Shake(ShakeTypes.MoreDown, 0.16f, seconds: 0.3f, fade: 0.2f)),
            (Stands, Sound(BeastBlows.Landing.Name, 0.7f)));
    }

    /// <summary>
    /// The steps in before must lie earlier than roar, for nothing here sorts or checks them. At
    /// roar itself the cut stands ahead of the slow move that starts at the same time.
    /// </summary>
    static Cutscene RoarsAt(float roar, Battlefield field, params (float At, CutsceneData What)[] before)
    {
        // With a roar at 3.8 the scream comes at 4.75 and the end at 7.6. The boosters are offered
        // at 7.55, so that this step still falls within the cutscene.
        float scream = roar + 0.95f, end = roar + 3.8f;
        var entrance = field.Intro(seconds: end,
        [
            .. before,
            // It draws breath, and lets the mountains know.
            (roar, Beast(field.Manner.Roar)),
            (roar, field.Film(from: new(1.1f, 1.9f, field.Apart - 3.6f), to: new(0, 2.5f, field.Apart - 0.5f), seconds: 0, EasingTypes.None)),
            (roar, Zoom(to: 42)),
            (roar, BeastLight(FriselWorld.SunAngles)),
            (roar, field.Film(from: new(1, 2.3f, field.Apart - 3.5f), to: new(0, 3, field.Apart - 0.3f), seconds: 1.1f, EasingTypes.EaseInCubic)),
            (scream, Sound(BeastCries.Roar.Name)),
            (scream, Shake(ShakeTypes.Random, 0.07f, seconds: 1.3f, rise: 0.05f, fade: 0.3f)),

            // He has not run away. Before the greatest fight of this world he may buy a blessing.
            (scream + 0.85f, field.Film(from: new(6, 0.9f, -0.6f), to: new(0, 1.9f, 1.8f), seconds: 0, EasingTypes.None)),
            (scream + 0.85f, Zoom(to: 50)),
            (scream + 0.85f, Event(CutsceneFlowEventTypes.beastLightOff)),
            (end - 0.05f, Event(CutsceneFlowEventTypes.boosterActivation)),
        ]);
        // Goes with the boosterActivation step above: change or remove the two together.
        entrance.hasBoosters = true;
        return entrance;
    }
}
