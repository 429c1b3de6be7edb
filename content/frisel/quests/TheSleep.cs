using Engine;
using Wyrmbinder;
using static Content.Frisel.FriselMoves;
using static Content.Frisel.FriselsHall;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Content.Frisel;

/// <summary>The last fight. Frisel yawns, curls up and lets the ring roll off, and it stops snowing.</summary>
/// <param name="bedroom">Gets the sleeper. The chapter that knows on which days he is up puts it into the world.</param>
public sealed class TheSleep(SpecificEvents events, SceneObject bedroom) : Chapter
{
    /// <summary>Enough for either of the other doors.</summary>
    const int GemsForADoor = 30;

    static Spot Bed => Lair.Middle.Turned(180);
    static Spot RingsPlace => Bed.Moved(0.4f, 5.4f);
    /// <summary>Looking down into the valley.</summary>
    static Spot Outside => Door.Moved(0, -9, 180);

    protected override void Write()
    {
        var sleeper = FriselBeast.WithoutRing.Body("Frisel asleep", Bed.OnGround(), Bed.Yaw, begins: Asleep);
        sleeper.Solid(FriselBeast.Bulk).Add(new SphereCollider { Radius = 1.7f, Centre = new(0, 0.6f, -0.4f) });
        sleeper.SetActive(false);
        bedroom.Add(sleeper);
        var ring = WyrmRing.Loose(RingsPlace);
        Always(ring);

        var lullaby = HeLiesDown(sleeper, ring);
        var last = events.LastBattle = FriselBeast.Last(Lair, ends: field => CannotStand(field, lullaby));
        var fight = Quest("31_TireFriselOut", "Bedtime",
            Beat("Frisel lies awake in the middle of his hall. Tire him out.", last),
            Pay(gold: 400, experience: 250, gems: 3));
        Restore(fight, Show(sleeper), Call(KeepLullaby));

        var end = Quest("32_TakeTheRing", "Quietly",
            Work("The ring has rolled off his horn. Pick it up.", new Job(Crafts.Picks, RingsPlace) { Size = 0.8f }),
            Talk(
                Jory.Says("It's warm. It makes my eyes feel very wide.").With(Hide(ring)),
                Ysolde.Says("Then put it in the satchel. And walk on the edges of your feet.")),
            Hear("Leave the hall, and let him sleep.", Outside, TheSnowStops()),
            Pay(gold: 500, experience: 200, gems: GemsForADoor), Earns(CompleteFrisel_ID),
            WhileAtIt(Call(() => ring.SetActive(Story["32_TakeTheRing"].StepsCompleted == 0))));
        Restore(end, Call(ClearSky.Keep));
    }

    /// <summary>It is the music of the hall from now on.</summary>
    static void KeepLullaby() => KeepLullaby(FriselsHall.Place, SnowMusic.Lullaby);

    static void BeginLullaby()
    {
        KeepLullaby();
        GameAudioManager.Instance.PlayMusic(SnowMusic.Lullaby.Name, 0.55f);
    }

    Cutscene CannotStand(Battlefield field, Cutscene lullaby)
    {
        const float Dark = 3.1f;
        field.BeastIsGoneAfter(Dark);
        return field.Victory(seconds: 2 * Dark,
            (0, AsEntry(Call(events.FadeOutMusicFast))),
            (0.1f, Beast(GivesUp)),
            (0.1f, field.Film(from: new(2.4f, 1.6f, -2.2f), to: new(0, 2.7f, field.Apart), seconds: 1.2f, EasingTypes.EaseOutCubic)),
            (0.5f, field.HisVoice),
            (Dark - 1.05f, Event(CutsceneFlowEventTypes.fadeToBlack)),
            (Dark, AsEntry(Play(lullaby))));
    }

    Cutscene HeLiesDown(SceneObject sleeper, SceneObject ring)
    {
        const float Sinks = 3.4f, Lies = Sinks + 2.1f, Slips = Lies + 1.9f;
        Mark bed = Bed, there = RingsPlace;
        var body = FriselBeast.Fighter.Body("Frisel at bedtime");
        var frisel = Extra(body, Giants.Manner.Rest.Name);
        var (worn, wave) = (WyrmRing.WornBy(body), SnowBurst.Wave());
        Always(new SceneObject("Where he lies down", bed.At) { wave });
        return Scene("31_Sleep",
            (0, Zoom(to: 45)),
            (0, Call(BeginLullaby)),
            (0, frisel.Stands(Bed)),
            (0, Jory.Stands(Bed.Moved(0.2f, 6.6f, 180))),
            (0, Ysolde.Stands(Bed.Moved(-1.3f, 7.3f, 170))),
            (0, Ysolde.Does(Gestures.Grieve.Name)),
            (0, Film(from: bed[-1.2f, 2.4f, 5.4f], to: bed[0, 2.8f, 0])),
            (0.8f, frisel.Does(Yawns.Name)),
            (1.2f, Sound(BeastCries.Yawn.Name)),
            (Sinks - 0.4f, Film(from: bed[3.6f, 2, 10.5f], to: bed[0, 1.3f, 1], seconds: 2.4f)),
            (Sinks, frisel.Does(CurlsUp.Name)),
            (Lies, Tell(wave, nameof(Particles.Play))),
            (Lies, Sound(BeastBlows.Landing.Name, 0.6f)),
            (Lies, Shake(ShakeTypes.MoreDown, 0.16f, seconds: 0.3f, fade: 0.25f)),
            (Lies + 1, Film(from: bed[2.6f, 1.1f, 5], to: bed[0.8f, 0.9f, 0])),

            (Slips, Call(() => ring.Get<WyrmRing>()!.RollFrom(worn.Position))),
            (Slips, frisel.Vanishes()),
            (Slips, Show(sleeper)),
            (Slips + 0.6f, Film(from: there[2.4f, 0.6f, 0.6f], to: there[0, 0.35f, -0.4f], seconds: 2.4f)),
            (Slips + WyrmRing.SecondsToRest + 0.6f, Film(from: bed[5.4f, 1.9f, 9.6f], to: bed[-0.7f, 0.5f, 4.5f])),
            (Slips + WyrmRing.SecondsToRest + 0.8f, Sound(BeastCries.Breathing.Name)),
            (Slips + WyrmRing.SecondsToRest + 2, Talk(
                Jory.Says("On the floor. After all those beds."),
                Ysolde.Says("Shh.", Happy).With(Ysolde.Rests()))));
    }

    Cutscene TheSnowStops()
    {
        const float Still = 6.5f;
        Mark here = Outside, outlook = HighPass.Outlook.Middle;
        var (flakes, ring) = (ClearSky.LastFlakes(here[0, 3, 0]), WyrmRing.InHand());
        Always(flakes, ring);
        return Scene("32_Snow",
            (0, Show(flakes)),
            (0, Call(ClearSky.Keep)),
            (0, Jory.Stands(Outside.Moved(0.7f, -4))),
            (0, Ysolde.Stands(Outside.Moved(-0.8f, -4.4f))),
            (0, Jory.Walks(Outside.Moved(0.7f, 0), seconds: 3, "Pla_walk")),
            (0, Ysolde.Walks(Outside.Moved(-0.8f, 0), seconds: 3.2f, "Ysolde_Walk")),
            (0, Film(from: here[1.5f, 1.4f, 7], to: here[0, 2.6f, -4])),
            (0, Film(from: here[0.6f, 1.3f, 4.2f], to: here[0, 1.4f, 0], seconds: Still)),
            (2.6f, Call(() => flakes.Get<Particles>()!.Stop())),
            (2.6f, Event(CutsceneFlowEventTypes.stopAmbient)),
            (2.6f, Event(CutsceneFlowEventTypes.fadeOutMusic)),
            (3.5f, Ysolde.Does(Gestures.LookUp.Name)),
            (4, Jory.Does(Gestures.LookUp.Name)),
            (Still, Talk(
                Jory.Says("Did I do it properly?", Worried),
                Ysolde.Says("Listen."),
                Jory.Says("I can't hear anything.").With(CloseUp(Jory, side: -20)),
                Ysolde.Says("No. And not one flake. I've counted twice.", Happy).With(CloseUp(Ysolde, side: 20)))),

            // The whole valley, for the first time without snow in the air. The sign of the outlook hovers behind the camera.
            (Still + 0.1f, Event(CutsceneFlowEventTypes.startOffgameMusic)),
            (Still + 0.1f, Film(from: outlook[0, 4.6f, 3], to: outlook[0, -2, 60])),
            (Still + 0.3f, Film(from: outlook[0, 7, 24], to: River.Bridge.OnGround(10), seconds: 5.5f)),
            (Still + 6, Jory.Rests()),
            (Still + 6, Ysolde.Rests()),
            (Still + 6, Film(from: here[4.6f, 1.6f, 4.4f], to: here[0, 1, 1.1f])),
            (Still + 6.3f, Orvin.Stands(Outside.Moved(0, 2.8f))),
            (Still + 7.2f, Talk(
                Orvin.Says("Behold, the first clear sky in a year, which I, Orvin, have... just noticed."),
                Orvin.Says("Ah. My ring! Wherever did you find it?", VeryHappy).With(Orvin.Faces(Jory)),
                Jory.Says("Could you sign for the rope now, please?", Happy).With(CloseUp(Jory, side: -30)),
                Orvin.Says("Gladly. The moment that I find the pen. Have these gems meanwhile. They open doors.").With(CloseUp(Orvin, side: 20)),
                Ysolde.Says("He'll be up tomorrow, rested and horrible. Camp first. We'll be home before dark.", Happy).With(CloseUp(Ysolde, side: 25)))),
            (Still + 7.3f, Orvin.Vanishes()),
            (Still + 7.3f, Jory.Holds(ring)),
            (Still + 7.3f, Jory.Does(Gestures.HoldUp.Name)),
            (Still + 7.3f, Film(from: here[0.3f, 1.2f, 3.3f], to: here[0.1f, 1.4f, 0])),
            (Still + 7.3f, Call(events.CompleteFrisel_GCA)),
            (Still + 9, AfterTheScene(Hide(ring))),
            (Still + 9, TheWorldIsWon));
    }
}
