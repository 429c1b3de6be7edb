using Engine;
using Wyrmbinder;
using static Content.Frisel.FriselMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

// The prologue. All of it is seen from the middle of the clearing, looking down the trail.
public sealed partial class TheTrail
{
    const float Trips = 8.6f, Lands = Trips + 0.8f;

    static Spot Here => SnowTrail.Duel.Middle;
    static Spot JorysPlace => Here.Moved(0, -4.2f);
    static Spot YsoldesPlace => Here.Moved(-1.7f, -4.6f);
    static Mark Set => Here;
    static Mark Horns => Here.Moved(-40, 35);

    // So dark that a white beast stands out from it.
    readonly SceneObject stormySky = PassingSky.Create("The storm",
        new()
        {
            SkyAbove = 0x485C80, SkyBelow = 0x768AAE, Glow = 0xA4AEC4, LightFromSky = 0x8CA2CC, LightFromGround = 0x6C7A9C,
            Clouds = 1, CloudLight = 0x8494B0, FogStart = 4, FogEnd = 52,
        },
        new() { Colour = 0xC4D0EC, Strength = 1.1f });

    /// <returns>The duel.</returns>
    SceneObject Storm()
    {
        var body = FriselBeast.Fighter.Body("Frisel in the storm", begins: Giants.Manner.Rest);
        var frisel = new Actor(body) { Idle = Giants.Manner.Rest.Name, Gait = Giants.Manner.Walk.Name, Height = 3 };
        var (blizzard, satchel) = (Blizzard(), JorysSatchel.OnTheHornOf(body));
        body.SetActive(false);
        Always(body, blizzard, stormySky);

        var leaving = HeLeaves(frisel, satchel, blizzard);
        var duel = FriselBeast.Prologue(Here.OnGround(), Here.Yaw, ends: field => HasHadEnough(field, leaving));
        Prologue(HeFallsOverThem(frisel, duel, blizzard));
        return duel;
    }

    Cutscene HeFallsOverThem(Actor frisel, SceneObject duel, SceneObject blizzard)
    {
        var (wave, coil) = (SnowBurst.Wave(), new SceneObject("First coil", active: false, scale: new(1.5f)) { new ModelView(Tools.Rope) });
        Always(coil, new SceneObject("Where he lands", Here.Moved(0.4f, 0.6f).OnGround()) { wave });
        return Scene("00_Storm",
            (0, Hide(duel)),
            (0, Hide(footprints)),
            (0, Show(blizzard)),
            (0, Show(stormySky)),
            (0, ComeBackAt("TP_SnowTrail")),
            (0, Call(events.PlayPrologueMusic)),
            (0, Jory.Stands(Here.Moved(0.4f, -11.5f))),
            (0, Jory.Holds(coil)),
            (0, Ysolde.Stands(Here.Moved(-1.3f, -12.4f))),
            (0, Jory.Walks(JorysPlace, seconds: 5.5f, "Pla_walk")),
            (0, Ysolde.Walks(YsoldesPlace, seconds: 5.8f, "Ysolde_Walk")),
            (0, Film(from: Set[7, 6.5f, 3], to: Set[0, 1, -11])),
            (0, Film(from: Set[2.2f, 1.3f, 0.4f], to: Set[-0.7f, 1, -4.6f], seconds: 6)),
            (1, Talk(Caption("Rimewold. It has been snowing for a year."))),
            (2.8f, Talk(
                // The other thirty-nine lie on the sledge behind them.
                Jory.Says("Forty coils of rope for a Mister Orvin. Is this still the road?", Happy)
                    .With(Ysolde.Faces(Jory), Film(from: Set[1.5f, 1.45f, -0.6f], to: Set[-0.6f, 0.85f, -4])),
                Ysolde.Says("For the last nine paces, yes. Before that it was a pond.").With(Jory.Faces(Ysolde), Film(from: Set[0.9f, 1.65f, -2.1f], to: Set[-1.2f, 1.25f, -4.6f])))),

            // Something walks in its sleep, or would like to.
            (2.9f, frisel.Stands(Here.Moved(0.9f, -17))),
            (2.9f, frisel.Walks(Here.Moved(0.7f, -6.6f), seconds: Trips - 2.8f)),
            (2.9f, Film(from: Set[2.3f, 0.8f, 0.4f], to: Set[-0.5f, 1.5f, -6])),
            (2.9f, Film(from: Set[2.6f, 0.6f, -0.2f], to: Set[-0.2f, 2, -6], seconds: Trips - 2.9f, EasingTypes.EaseInQuad)),
            (3.4f, Tread(0.03f)), (4.35f, Tread(0.04f)), (5.3f, Tread(0.06f)), (6.25f, Tread(0.08f)), (7.2f, Tread(0.1f)), (8.15f, Tread(0.12f)),
            (6.4f, Ysolde.Faces(frisel)),
            (7.6f, Jory.Faces(frisel)),

            (Trips, Film(from: Set[9.5f, 2.2f, 0], to: Set[0, 1.4f, -1.6f])),
            (Trips, frisel.Does(Stumbles.Name)),
            (Trips, frisel.Slides(Here.Moved(0.4f, 0.4f), seconds: 1.3f)),
            (Trips, Sound(BeastCries.Roar.Name, 0.6f)),
            (Trips, Hide(coil)),
            (Trips + 0.15f, Jory.Does(Defence.Fall.Name)),
            (Lands, Tell(wave, nameof(Particles.Play))),
            (Lands, Sound(BeastBlows.Landing.Name)),
            (Lands, Shake(ShakeTypes.MoreDown, 0.25f, seconds: 0.4f, fade: 0.3f)),
            (Lands + 1.2f, Jory.Does(Defence.Fall.Name + "_return")),
            (Lands + 2, Jory.Rests()),
            (Lands + 2, Jory.Faces(frisel)),
            (Lands + 2, Ysolde.Faces(frisel)),

            (Lands + 2.4f, Film(from: Set[3.6f, 2.3f, -8.4f], to: Set[-0.3f, 0.7f, -1])),
            (Lands + 2.4f, Talk(Jory.Says("Sorry! Was that your foot? I can tie a sling.", Worried))),
            (Lands + 2.5f, frisel.Does(GetsUp.Name)),
            (Lands + 2.5f, Film(from: Set[2.7f, 1.25f, -8.6f], to: Set[-0.5f, 2.1f, 0], seconds: 2)),
            (Lands + 4.2f, frisel.Faces(Jory)),
            (Lands + 4.4f, frisel.Rests()),
            (Lands + 5, Talk(
                Ysolde.Says("That's Frisel. Thirteen feet, two horns, and he hasn't slept since autumn.", Worried),
                Ysolde.Says("Shield up, Jory.", Angry))),
            (Lands + 5.2f, frisel.Vanishes()),
            (Lands + 5.2f, Fight(duel)));
    }

    Cutscene HasHadEnough(Battlefield field, Cutscene leaving)
    {
        const float Dark = 2.7f;
        field.BeastIsGoneAfter(Dark);
        return field.Victory(seconds: 2 * Dark,
            // He comes to see what has become of Jory, whom we don't see getting up.
            (0, BeastTo(field.BeastPlace)),
            (0, field.Film(from: new(1.2f, 2.1f, field.Apart - 3.4f), to: new(0, 2.6f, field.Apart - 0.5f), seconds: 0, EasingTypes.None)),
            (0.1f, Beast(Yawns)),
            (0.1f, field.Film(from: new(0.9f, 2.4f, field.Apart - 3.7f), to: new(0, 3.2f, field.Apart - 0.4f), seconds: 1.4f)),
            (0.5f, Sound(BeastCries.Yawn.Name)),
            (Dark - 1.05f, Event(CutsceneFlowEventTypes.fadeToBlack)),
            (Dark, AsEntry(Play(leaving))));
    }

    Cutscene HeLeaves(Actor frisel, SceneObject satchel, SceneObject blizzard) => Scene("00_Satchel",
        (0, Zoom(to: 45)),
        // The snowball has sent him to the camp, which he has yet to find.
        (0, ComeBackAt("TP_SnowTrail")),
        (0, Jory.Stands(JorysPlace)),
        (0, Ysolde.Stands(YsoldesPlace)),
        (0, frisel.Stands(Here.Turned(180))),
        (0, Show(satchel)),
        (0, CloseUp(frisel, side: -15, away: 5)),
        (1, Talk(Jory.Says("That's my satchel. On his horn. With the delivery note in it!", Worried))),
        (1.1f, frisel.Walks(Here.Moved(0.5f, 19), seconds: 6.5f, Giants.Manner.Run.Name)),
        (1.1f, Film(from: Set[1.4f, 1.7f, -8.4f], to: Set[0, 1.8f, 6])),
        (1.1f, Film(from: Set[0.2f, 2.4f, -8], to: Set[0, 1.4f, 12], seconds: 4)),
        (1.6f, Tread(0.1f)), (2.2f, Tread(0.08f)), (2.8f, Tread(0.06f)), (3.4f, Tread(0.04f)), (4, Tread(0.02f)),
        (3.5f, Call(() => blizzard.GetAllBelow<Particles>().ForEach(static snow => snow.Stop()))),
        (5.2f, frisel.Vanishes()),
        (5.2f, Show(footprints)),

        // The storm goes with him, and there lies the whole valley, up to his two horns.
        (5.2f, Call(() => stormySky.Get<PassingSky>()!.ClearUp(seconds: 3.5f))),
        (5.2f, Jory.Faces(Horns)),
        (5.2f, Ysolde.Faces(Horns)),
        (5.2f, Film(from: Set[2.4f, 1.5f, -7.6f], to: Set[-20, 5, 15])),
        (5.2f, Film(from: Set[3.2f, 2.2f, -8.5f], to: Set[-20, 4.6f, 15], seconds: 4.6f)),
        (9.8f, Jory.Stands(JorysPlace)),
        (9.8f, Ysolde.Stands(YsoldesPlace)),
        (9.8f, Film(from: Set[0.6f, 1.4f, -0.6f], to: Set[-0.8f, 1.05f, -4.4f])),
        (9.8f, Talk(
            Jory.Says("No note, no signature. No signature, and I haven't done it properly.", Sad),
            Ysolde.Says("You're alive. That's more than I had you down for.", Happy).With(CloseUp(Ysolde), Call(events.YsoldeSmile)),
            Ysolde.Says("He takes a size ninety. Even you can follow that.").With(
                Ysolde.Does("Ysolde_Point"), Film(from: Set[-0.4f, 3.4f, -9], to: Set[0, -0.6f, 3])))));

    static Direction Tread(float force) => Call(() =>
    {
        GameAudioManager.Instance.PlaySound(BeastBlows.Landing.Name, 5 * force);
        CameraManager.IfAny?.StartShake(ShakeTypes.MoreDown, force, 0.2f, 0, 0.15f, true, true);
    });

    static SceneObject Blizzard() => new("Blizzard", Here.Moved(0, -4).OnGround(4), Here.Yaw, active: false)
    {
        new SceneObject("Flakes")
        {
            new Particles
            {
                Rate = 900, Life = (1.2f, 2), From = Source.Box(30, 9, 30), StartsFull = true, Wind = new(8, -2.6f, -3), Sway = 1,
                Size = (0.03f, 0.08f), Streak = 0.025f, FadeIn = 0.1f, FadeOut = 0.1f,
            },
        },
        new SceneObject("Gusts", at: new(0, -2, 0))
        {
            new Particles
            {
                Rate = 9, Life = (2.5f, 3.5f), From = Source.Box(34, 3, 34), StartsFull = true, Wind = new(6, 0, -2),
                Size = (5, 8), Colour = new(0.86f, 0.9f, 1, 0.34f), FadeIn = 0.4f, FadeOut = 0.4f,
            },
        },
    };
}
