/*
 * Writes three quests around one fireplace: reaching the camp, fetching wood for a fire, and
 * hunting two wolves. Arrival and TheFireIsLit are the scenes of the first two, placed from the
 * same spot as the fire itself. The firewood quest is the turning point: the cold hearth and the
 * footprints stand until it is done, and the burning fire after it. TheFireIsLit also borrows two
 * skies, one for the evening and one that fades into the valley's own.
 */
using Engine;
using Wyrmbinder;
using static Content.Frisel.BaseCamp;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>The footprints lead through a deserted camp. The two make it theirs: a fire, and a word with the neighbours.</summary>
/// <param name="footprints">They lead past the fireplace until there is a fire.</param>
public sealed class TheCamp(SpecificEvents events, SceneObject footprints) : Chapter
{
    /// <summary>
    /// The same place as Fire, but as a Mark, which takes a height between its other two numbers.
    /// The cameras need that, while actors are placed with Moved.
    /// </summary>
    static Mark Hearth => Fire;
    /// <summary>
    /// Both the tent and the camera that shows it in Arrival use this, so the words about the tent
    /// stay with the picture.
    /// </summary>
    static Spot Tent => Fire.Moved(4, -6, -45);

    protected override void Write()
    {
        Quest("03_ReachTheBaseCamp", "A roof",
            Reach("Follow the footprints to the camp below the tower.", TrailGate.Moved(0, -3), within: 4),
            Arrival(),
            Pay(gold: 30, experience: 15),
            WhenDone(ComeBackAt("TP_BaseCamp")));

        // Six logs lie around the woodyard, from 20 to 330 in steps of 62, at 3, 4.6 and 6.2 by
        // turns. Four are wanted, so two may be missed.
        var firewood = Quest("04_CutFirewood", "Before dark",
            Gather("Fetch four pine logs from the stumps outside the north gate.", 4,
                from i in Enumerable.Range(0, 6) select Pickups.PineLog("PineLog", Woodyard.Moved(2, -2).Around(20 + 62 * i, 3 + i % 3 * 1.6f).OnGround())),
            OnHisBack(SnowFinds.PineLog),
            Linger(seconds: 1.2f),
            TheFireIsLit(),
            Pay(gold: 40, experience: 15),
            Skippable(gems: 2));
        // The cold hearth and the fire stand on the same spot, so both have to hang on the same
        // quest. Otherwise there would be two at once, or none.
        Until(firewood, Campfire.Cold(Fire.OnGround()), new("Frisel's way") { footprints });
        After(firewood, Campfire.Create(Fire.OnGround()));

        Quest("05_HuntTheHungryWolves", "The neighbours",
            Beat("Two hungry wolves have smelled the fire. Find them by their den, north of the camp.",
                Neighbours.Gnawer.Roaming("first neighbour", WolfDen.Prowl, easy),
                Neighbours.Lurker.Roaming("second neighbour", WolfDen.Thicket, easy)),
            Talk(
                Jory.Says("They're all ribs. What's happened to this place?", Sad),
                Ysolde.Says("A year of snow. Everything that lived up there has come down here."),
                Jory.Says("Did that fir tree just shout for help?", Worried),
                Ysolde.Says("A man. West, in the old wood, a hundred and thirty paces. And about four up.")),
            Pay(gold: 60, experience: 25, gems: 1));

        // Tied to no quest, because Ysolde already points at it in Arrival.
        Always(Tents.Rest("RestTent_BaseCamp", Tent.OnGround(), Tent.Yaw));
    }

    /// <summary>
    /// Jory arrives at 5 and Ysolde at 5.2, and the camera comes to rest at 5.4, when the talk
    /// begins. A longer walk has to push the talk back, or they speak while still walking.
    /// </summary>
    Cutscene Arrival() => Scene("03_Camp",
        (0, Jory.Stands(Fire.Moved(-9, -7, 60))),
        (0, Ysolde.Stands(Fire.Moved(-10.4f, -6.4f, 60))),
        (0, Jory.Walks(Fire.Moved(-1.7f, -1.5f, 40), seconds: 5, "Pla_walk")),
        (0, Ysolde.Walks(Fire.Moved(-2.5f, 0.1f, 95), seconds: 5.2f, "Ysolde_Walk")),
        (0, Film(from: Hearth[5, 7, -10], to: Hearth[-7, 1.5f, -2])),
        (0, Film(from: Hearth[3.6f, 1.5f, -2.4f], to: Hearth[-1.8f, 0.9f, -0.6f], seconds: 5.4f)),
        (5.4f, Talk(
            Jory.Says("Hello? Rope! ...They've all gone. They didn't even finish their knots.", Worried),
            Ysolde.Says("He walked straight through, and he took a tent. What does he want with a tent?").With(CloseUp(Ysolde)),
            Ysolde.Says("It's ours now. If you're hurt, sleep it off in that one.").With(Film(from: Hearth[-2.6f, 2.2f, -3.4f], to: Tent.OnGround(0.7f))),
            Jory.Says("Our own camp! Shall I put up a washing line?", VeryHappy).With(CloseUp(Jory), Call(events.ShakeCamForLevelUp)),
            Ysolde.Says("A fire. Four logs. There's a woodyard outside the north gate.").With(
                Film(from: Hearth[-2.3f, 3, 2], to: Gate.OnGround(1.5f))))));

    Cutscene TheFireIsLit()
    {
        // The sun stands low, at 12, but in the valley's own direction. It need not match the
        // valley's height, as this sky is only ever exchanged under the black.
        var evening = PassingSky.Create("Evening",
            new()
            {
                SkyAbove = 0x3A4484, SkyBelow = 0xB4889E, Glow = 0xFF9C70, LightFromSky = 0x6472AE, LightFromGround = 0x6A5C84,
                Clouds = 0.45f, CloudLight = 0xE49C9C, FogStart = 10, FogEnd = 500,
            },
            new() { Colour = 0xFF9A66, Strength = 0.9f },
            sunAngles: new(12, FriselWorld.SunAngles.Y, 0));
        // No sunAngles here, so it takes the valley's. ClearUp blends colours, clouds, fog and the
        // sun's strength but never its angles, and a sun standing elsewhere would jump when this
        // sky is hidden.
        var morning = PassingSky.Create("Morning",
            new()
            {
                SkyAbove = 0x6C86C4, SkyBelow = 0xF2C4B4, Glow = 0xFFD8A0, LightFromSky = 0x8C9CD0, LightFromGround = 0x8C84A4,
                Clouds = 0.45f, CloudLight = 0xFFD8C0, FogStart = 6, FogEnd = 300,
            },
            new() { Colour = 0xFFC08C, Strength = 1.7f });
        Always(evening, morning);
        // The picture goes dark from 4.7 and comes back from 6.2. At 5.9, in between, the skies
        // change places, the two turn back from the gate to the fire, and the camera moves, so
        // none of it is seen. ClearUp needs 6 seconds from 7.1 while End stands at 9.5, so the sky
        // may go on clearing after the scene. PassingSky does that by itself and then hides its
        // own object.
        return Scene("04_Fire",
            (0, Show(evening)),
            (0, Jory.Stands(Fire.Moved(-1.7f, -1.2f, 50))),
            (0, Ysolde.Stands(Fire.Moved(-1.9f, 0.6f, 105))),
            // Past the flames, in which nobody is to stand.
            (0, Film(from: Hearth[1.1f, 0.7f, -2], to: Hearth[-0.2f, 0.6f, 0])),
            (0, Film(from: Hearth[2.2f, 1.3f, -3.8f], to: Hearth[-1, 0.8f, -0.2f], seconds: 3)),
            (2.6f, Talk(
                Jory.Says("I stacked them over and under. It's a sort of plait.", Happy),
                Ysolde.Says("It's warm. I was going to be home before dark, you know. Three days ago.", Sad).With(CloseUp(Ysolde, side: 35)))),
            (2.7f, Sound(PlaceAir.Howls[0].Name, 0.7f)),
            (2.7f, Film(from: Hearth[0.9f, 1.6f, -5.5f], to: Hearth[-3, 1.6f, 10])),
            (3.1f, Jory.Faces(Gate)),
            (3.3f, Ysolde.Faces(Gate)),
            (4.6f, Talk(
                Jory.Says("Was that your stomach?", Worried),
                Ysolde.Says("Two stomachs. North, by the den. Better we call on them than they call on us.", Angry))),

            (4.7f, Event(CutscenesManager.CutsceneFlowEventTypes.fadeToBlack)),
            (5.9f, Hide(evening)),
            (5.9f, Show(morning)),
            (5.9f, Jory.Stands(Fire.Moved(-1.7f, -1.2f, 50))),
            (5.9f, Ysolde.Stands(Fire.Moved(-1.9f, 0.6f, 105))),
            (5.9f, Film(from: Hearth[1.2f, 0.8f, 3.4f], to: Hearth[-1.1f, 1, -0.4f])),
            (5.9f, Film(from: Hearth[1.9f, 1.5f, 3.6f], to: Hearth[-1.1f, 1, -0.3f], seconds: 5)),
            (6.2f, Event(CutscenesManager.CutsceneFlowEventTypes.fadeToNormal)),
            (6.8f, Jory.Does(Gestures.Stoop.Name)),
            (7.1f, Call(() => morning.Get<PassingSky>()!.ClearUp(seconds: 6))),
            (7.2f, Talk(Caption("They slept in turns. So did the wolves."))),
            (7.5f, Ysolde.Faces(Gate)),
            (9.5f, End));
    }
}
