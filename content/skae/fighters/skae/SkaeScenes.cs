/*
 * Writes the cut-scenes around Skae's duels as lists of timed entries, in seconds from the start
 * of the scene. Entrance is the shared middle of the four beginnings, and Flight that of the two
 * endings in which she carries the hero off; the scenes add their own entries around them. Named
 * constants hold the turning points, so that motion, camera, sound and story beats move together
 * when one is changed. Places are made with field.Place while the list is being built, before the
 * scene plays. Scenes that lose her also call BeastIsGoneAfter, and what is told to her has to
 * come before that moment.
 */
using Engine;
using Wyrmbinder;
using static Content.Skae.SkaeFalls;
using static Content.Skae.SkaeFlights;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;
using Calls = Wyrmbinder.SkaeSpecificEvents;

namespace Content.Skae;

/// <summary>How Skae's duels begin and end. What else the story moves, it moves by the names of its beats.</summary>
public static class SkaeScenes
{
    /// <summary>
    /// Has to outlast Entrance, whose last shake starts at Settles + 1.1 = 3.3 and lasts 0.9, until
    /// 4.2. That is also Begins - 1.2, when TakesWingAtTheEdge tells her that the cut-scene ends.
    /// </summary>
    const float Begins = 5.4f;

    public static Cutscene TakesWing(Battlefield field) => field.Intro(seconds: Begins, Entrance(field));

    /// <summary>The first time: all of the battle moves to the edge of the ridge, while one looks at her.</summary>
    public static Cutscene TakesWingAtTheEdge(Battlefield field) => field.Intro(seconds: Begins,
    [
        (0, Tell(field.Beast, nameof(Calls.OnSkaeRotateSpawn))),
        (0.02f, HeroAt(field.Place(new("edge")))),
        (0.02f, BeastTo(field.BeastPlace)),
        .. Entrance(field),
        (Begins - 1.2f, Tell(field.Beast, nameof(Calls.OnSkaeEndOfCutscene))),
    ]);

    /// <summary>
    /// The light is told at 0, ahead of the first entries of Entrance at 0.05, so the first picture
    /// of her already has it.
    /// </summary>
    public static Cutscene TakesWingInTheDusk(Battlefield field) => field.Intro(seconds: Begins,
        [(0, Tell(field.Beast, nameof(Calls.SkaeBattleTwoLight))), .. Entrance(field)]);

    /// <summary>Before the greatest fight of this world he may buy a blessing. It is fought by her own light, until <see cref="GoesOut"/>.</summary>
    public static Cutscene TakesWingForTheLastTime(Battlefield field)
    {
        // Kept in a variable, because the boosters are set on the finished scene. The activation
        // comes at 5.35, just before the scene ends at 5.4.
        var entrance = field.Intro(seconds: Begins,
        [
            (0, Tell(field.Beast, nameof(Calls.SkaeBattleThreeLight))),
            .. Entrance(field),
            // From below, as the world's own comes now.
            (0.05f, BeastLight(new(334, 211, 86))),
            (Begins - 0.05f, Event(CutsceneFlowEventTypes.boosterActivation)),
        ]);
        // Goes together with the boosterActivation entry above; change or remove them as a pair.
        entrance.hasBoosters = true;
        return entrance;
    }

    /// <summary>She has had enough of him, and takes him along. Here she brings him back.</summary>
    public static Cutscene CarriesHimOff(Battlefield field) => field.TurnInto(GameplayTypes.OpenWorld, seconds: Dark + 2.2f,
    [
        .. Flight(field),
        (Dark + 1.05f, HeroAt(field.Place(new("back")))),
        (Dark + 1.05f, Hero(Swordplay.Cheer)),
        (Dark + 1.05f, field.Film(from: new(0, 1.6f, -5.2f), to: new(0, 1.6f, 0), seconds: 0, EasingTypes.None)),
        (Dark + 1.1f, Event(CutsceneFlowEventTypes.fadeToNormal)),
    ]);

    /// <summary>And in the story she does not. It goes on with Ysolde.</summary>
    public static Cutscene CarriesHimAway(Battlefield field) => field.TurnInto(GameplayTypes.OpenWorld, seconds: Dark + 1.3f,
        [.. Flight(field), (Dark + 1.06f, Tell(field.Beast, nameof(Calls.OnSkaeFirstFightEnd)))]);

    /// <summary>Something on her leg gives way. It hurts, and she is gone.</summary>
    public static Cutscene TheRingCracks(Battlefield field)
    {
        // These come to 1.5, 2.6, 4.1 and 7.1. Each builds on the one before, so a longer look at
        // the ring pushes back the crack, the flight and the end alike.
        const float Looks = 1.5f, Cracks = Looks + 1.1f, Flees = Cracks + 1.5f, Gone = Flees + 3;
        // Depths are reckoned from field.Apart, where she stands: the ring 0.45 nearer than that,
        // and her way out 22 beyond it.
        SceneObject away = field.Place(new("away", at: new(-9, 0, field.Apart + 22))),
            ring = field.Place(new("ring", at: new(-0.3f, 0.75f, field.Apart - 0.45f)));
        // Her way to the far mark starts at Flees and takes 3 seconds, so she arrives at the
        // moment she is gone. Snatches lasts 3.4 seconds and is still climbing then.
        field.BeastIsGoneAfter(Gone);
        // The scene runs 1.2 seconds longer than she does. Camera moves of 0 seconds are cuts: at
        // Looks one sets the camera close to the ring, and the slow move after it fills the time
        // until Cracks.
        return field.Victory(seconds: Gone + 1.2f,
            (0.1f, Beast(Limps)),
            (0.1f, field.FromTheSide(seconds: 1.2f, EasingTypes.EaseOutCubic)),
            (0.2f, Sound(SkaeCries.Pains[1].Name)),

            (Looks, field.Film(from: new(1.5f, 1.2f, field.Apart - 2.9f), to: new(-0.2f, 1, field.Apart), seconds: 0, EasingTypes.None)),
            (Looks, field.Film(from: new(0.9f, 1, field.Apart - 2.4f), to: new(-0.25f, 0.85f, field.Apart), seconds: Cracks - Looks)),
            (Cracks, Tell(field.Beast, nameof(Calls.SwapSkaeBracelet))),
            (Cracks, Tell(field.Beast, nameof(Calls.SurviveSkae2_GCA))),
            (Cracks, Effect(CutsceneEffectsType.enemyHit, ring)),
            (Cracks, Sound(WorksSounds.CrystalBreaks.Name)),
            (Cracks + 0.5f, Sound(SkaeCries.LongScream.Name)),
            (Cracks + 0.5f, Shake(ShakeTypes.Random, 0.08f, seconds: 1.2f, rise: 0.05f, fade: 0.4f)),

            // Nobody sees the light turn, and she is still there to do it.
            (Flees, Tell(field.Beast, nameof(Calls.SkaeBattleTwoResetLight))),
            (Flees, Beast(Snatches)),
            (Flees, BeastTo(away, seconds: 3, EasingTypes.EaseInQuad)),
            (Flees, field.Film(from: new(2.4f, 1.2f, -3.6f), to: new(-0.6f, 3, 7), seconds: 0.6f, EasingTypes.EaseOutCubic)),
            (Flees + 0.7f, field.Film(from: new(2.4f, 1.2f, -3.6f), to: new(-2.6f, 6, 12), seconds: 2, EasingTypes.EaseInOutQuad)));
    }

    /// <summary>She goes out like a candle. What is left of her is small, grey and asleep, and nobody cheers.</summary>
    public static Cutscene GoesOut(Battlefield field)
    {
        // These come to 1.9, 3.6, 4.5 and 9.9. The bird is shown at Out and peeps 0.9 seconds
        // later; if NodsOff starts as she appears, that falls within its yawn, which is held from
        // 0.75 to 1.25.
        const float Dims = 1.9f, Out = Dims + 1.7f, Nods = Out + 0.9f, End = Nods + 5.4f;
        // Made awake, so that she begins with NodsOff and not already asleep.
        var (bird, ash) = (new LeftBehind { Figure = SmallBird.Create(isAwake: true) }, Ash());
        // The bed hangs on the beast's place and not on the beast, which is gone at Out while the
        // bird has to stay until the end.
        field.BeastPlace.Add(new SceneObject("Bed") { bird, bird.Figure, ash });
        // Only the figure is hidden. The bed that owns LeftBehind stays active, and OnShow is told
        // to it at Out.
        bird.Figure.SetActive(false);
        // Ash and light are told at Out - 0.3 = 3.3, so the ash is already in the air when she
        // vanishes, and she is still there to be told about the light.
        field.BeastIsGoneAfter(Out);
        return field.TurnInto(GameplayTypes.OpenWorld, seconds: End,
            (0.05f, Beast(GivesIn)),
            (0.05f, field.Film(from: new(2.6f, 1.5f, -1.6f), to: new(0, 1.2f, field.Apart), seconds: 1.4f, EasingTypes.EaseOutCubic)),
            (0.9f, Sound(SkaeCries.Calls[0].Name, 0.4f)),
            (Dims, Sound(SkaeCries.GoesOut.Name)),
            (Dims, Tell(field.Beast, nameof(Embers.OnDim))),
            (Dims, field.Film(from: new(2.5f, 1.3f, field.Apart - 3.6f), to: new(0, 0.9f, field.Apart), seconds: 1.6f)),
            (Out - 0.3f, Tell(ash, nameof(Particles.Play))),
            (Out - 0.3f, Tell(field.Beast, nameof(Calls.SkaeBattleTwoResetLight))),
            (Out - 0.3f, Event(CutsceneFlowEventTypes.beastLightOff)),
            (Out, Tell(bird.Owner, nameof(LeftBehind.OnShow))),
            (Out + 0.3f, field.Film(from: new(0.45f, 0.62f, field.Apart - 1.5f), to: new(0, 0.26f, field.Apart), seconds: 1.5f)),
            (Nods, Sound(SkaeCries.Peep.Name)),
            (End - 1.4f, field.Film(from: new(0, 1.6f, -5.2f), to: new(0, 1.6f, 0), seconds: 1.4f)),
            (End - 1.4f, Zoom(to: 45, seconds: 1.4f, EasingTypes.EaseInOutQuad)));
    }

    /// <summary>For a moment it still has her shape. Then it falls.</summary>
    static SceneObject Ash() => new("Ash", angles: PropKit.Upwards)
    {
        new Particles
        {
            // It waits for the Play that GoesOut tells it, and then gives its 260 pieces in one
            // burst. The wide, flat box they start from is what keeps her shape for a moment.
            PlaysWhenEnabled = false, Burst = 260, From = Source.Box(3.4f, 1.3f, 0.6f), Cone = 40, Speed = (0.2f, 1.8f), Drag = 1.8f, Gravity = 0.5f, Sway = 0.5f,
            Life = (1.2f, 3.4f), Size = (0.06f, 0.2f),
            Sprite = EffectKit.Shard, Spin = (-200, 200), Colour = 0x5E5660, LastColour = 0x9A929C, FadeOut = 0.35f,
        },
    };

    /// <summary>
    /// Snatches starts at 1.5 and is over his head after Grabs, so Caught is 2.3, Above 4.9 and
    /// Dark 7.2. The 1.5 is written out again in Flight; move both together.
    /// </summary>
    const float Caught = 1.5f + Grabs, Above = Caught + 2.6f, Dark = Above + 2.3f;

    /// <summary>
    /// Plays in three stretches: the snatch until Caught, the climb until Above, and the ride on
    /// her back until Dark. The last glide starts at 4.92 and takes Dark - Above + 1 = 3.3 seconds,
    /// so it ends at 8.22, just when he is let go at Dark + 1.02, under the black. Callers put
    /// their own entries after that moment: CarriesHimOff sets him down at Dark + 1.05.
    /// </summary>
    static (float, CutsceneData)[] Flight(Battlefield field)
    {
        // The sky marks are far from the climb's end. She is moved between them at Above, where
        // the camera cuts at the same time, so the leap isn't seen.
        SceneObject overHim = field.Place(new("overHim", at: new(0, 0, 0.3f), yaw: 180)),
            away = field.Place(new("away", at: new(-7, 0, -15), yaw: 205)),
            sky = field.Place(new("sky", at: new(0, 16, 40), yaw: 20)),
            farther = field.Place(new("farther", at: new(7, 17.5f, 60), yaw: 20));
        // At 8.45, after the last beat that either caller tells her, at 8.26 in CarriesHimAway,
        // and before the shorter of the two scenes ends at 8.5.
        field.BeastIsGoneAfter(Dark + 1.25f);
        return
        [
            (0.1f, Beast(field.Manner.Roar with { Pace = 1.3f })),
            (0.1f, field.FromTheSide(seconds: 1.2f, EasingTypes.EaseOutCubic)),
            (0.7f, Sound(SkaeCries.LongScream.Name)),
            (0.7f, Shake(ShakeTypes.Random, 0.07f, seconds: 0.8f, rise: 0.05f, fade: 0.3f)),

            // Over his head, and up.
            (1.5f, Beast(Snatches)),
            (1.5f, Gliding(BeastTo(overHim, seconds: Grabs, EasingTypes.EaseInQuad))),
            (1.4f, field.Film(from: new(6.6f, 1, -1.6f), to: new(0, 2.7f, 1.5f), seconds: 0.6f, EasingTypes.EaseOutCubic)),
            (Caught, Tell(field.Beast, nameof(Calls.OnAttachJoryToSkae))),
            (Caught, Hero(Carried.Dangles)),
            (Caught, Sound(HeroVoice.Cries[3].Name)),
            (Caught, Shake(ShakeTypes.MoreUp, 0.14f, seconds: 0.3f, fade: 0.2f)),
            (Caught + 0.1f, BeastTo(away, seconds: 2.3f, EasingTypes.EaseInQuad)),
            (Caught + 0.1f, field.Film(from: new(7.6f, 1, 2.4f), to: new(-1.5f, 5.6f, -4), seconds: 1.5f, EasingTypes.EaseOutQuad)),

            // Somebody has climbed onto her back, and now regrets it.
            (Above, Tell(field.Beast, nameof(Calls.OnAttachJoryToSkaeTop))),
            (Above, Hero(Carried.Clings)),
            (Above, Beast(Soars)),
            (Above, BeastTo(sky)),
            (Above, field.Film(from: new(4.6f, 20.3f, 45.4f), to: new(0.2f, 18.1f, 40.8f), seconds: 0, EasingTypes.None)),
            (Above + 0.02f, Gliding(BeastTo(farther, seconds: Dark - Above + 1, EasingTypes.Lerp))),
            (Above + 0.02f, field.Film(from: new(9.6f, 21, 59.5f), to: new(5, 19, 54.6f), seconds: Dark - Above + 0.6f, EasingTypes.Lerp)),
            (Above + 0.7f, Sound(SkaeCries.Scream.Name, 0.7f)),
            (Dark, Event(CutsceneFlowEventTypes.fadeToBlack)),
            (Dark + 1.02f, Tell(field.Beast, nameof(Calls.OnDetachJoryToSkae))),
        ];
    }

    /// <summary>
    /// TakesOff starts at 0.05, so she is down at Settles + 0.05 = 2.25, when dust and shake come.
    /// Its last posture falls at 2.65, and the roar takes over at 2.7. Whoever shifts the start
    /// must shift these too.
    /// </summary>
    static (float, CutsceneData)[] Entrance(Battlefield field) =>
    [
        (0.05f, Beast(TakesOff)),
        (0.05f, field.Film(from: new(1.7f, 1.3f, -3.4f), to: new(0, 2.2f, field.Apart), seconds: 0, EasingTypes.None)),
        (0.3f, field.Film(from: new(1.7f, 0.9f, -3.6f), to: new(0, 4.4f, field.Apart), seconds: 1, EasingTypes.EaseInOutQuad)),
        (0.35f, BeastTo(field.BeastPlace, seconds: 1, EasingTypes.EaseInOutQuad)),
        (1.5f, Sound(SkaeCries.Scream.Name)),
        (1.8f, field.Film(from: new(3.6f, 1, -3.4f), to: new(0, 2.2f, field.Apart - 0.5f), seconds: 0.5f, EasingTypes.EaseInQuad)),
        (Settles + 0.05f, Effect(CutsceneEffectsType.groundHitBig, field.BeastPlace)),
        (Settles + 0.05f, Shake(ShakeTypes.MoreDown, 0.12f, seconds: 0.3f, fade: 0.2f)),
        (Settles + 0.5f, Beast(field.Manner.Roar)),
        (Settles + 0.9f, Sound(SkaeCries.LongScream.Name)),
        (Settles + 1.1f, Shake(ShakeTypes.Random, 0.06f, seconds: 0.9f, rise: 0.05f, fade: 0.3f)),
    ];

    /// <summary>A way of no length, which ends the one that he may still be on.</summary>
    static CutsceneData HeroAt(SceneObject mark)
    {
        // At the edge this runs from 0.02 to 0.04 and is over before Entrance begins at 0.05.
        var jump = HeroTo(mark, seconds: 0.02f);
        jump.playerRotateAtBeginning = true;
        return jump;
    }

    /// <summary>She keeps looking where she looks.</summary>
    static CutsceneData Gliding(CutsceneData way)
    {
        // Changes the way it is given and hands back the same object, so pass it one made for this
        // entry, as Flight does.
        way.beastRotateAtBeginning = true;
        return way;
    }
}
