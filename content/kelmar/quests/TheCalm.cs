using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Kelmar;

/// <summary>Kelmar sleeps afloat, coiled like a rope, and the water lies flat in the evening sun.</summary>
/// <param name="bed">Gets the sleeper. The chapter that knows on which days he is up puts it into the world.</param>
public sealed class TheCalm(SeaProps props, SceneObject bed) : Chapter
{
    /// <summary>Enough for either of the other doors.</summary>
    const int GemsForADoor = 30;

    /// <summary>He has drifted in to where there are voices.</summary>
    static Spot Afloat => Slip.Moved(4, 44, 200).On(Floor.Level(0));
    static Spot OnTheBeach => Slip.Moved(7, -3.6f, 0);

    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        var sleeper = SleepingKelmar.Create(at: Afloat.OnGround(), yaw: Afloat.Yaw);
        sleeper.SetActive(false);
        bed.Add(sleeper);

        Quest("30_SailBackToTheOpenSea", "Ship's company",
            Reach("Reefgrin's boat lies on Tobric's slip. It is black, it is fast, and it doesn't leak. Get in.", Slip.Moved(-2.4f, -3.4f), within: 2),
            AllAboardAgain(),
            Pay(gold: 200, experience: 130, potions: 2),
            WhileAtIt(Show(props.ReefgrinsBoat)));
        Restore(Story["29_DefeatReefgrin"], Show(props.ReefgrinsBoat));

        var boat = OutToTheWhirl();
        var end = Quest("31_KillKelmar", "Coiled like a rope",
            Beat("Kelmar swims in circles, and can't stop. Sail out in Reefgrin's boat, and tire him out.", KelmarBeast.Last(OpenSea.Whirl)),
            Via(boat),
            TheWaterLiesFlat(sleeper),
            Pay(gold: 500, experience: 350, gems: GemsForADoor));
        Restore(end, Show(sleeper), Call(KeepLullaby));
        During(end, boat);
    }

    /// <summary>A tap on Reefgrin's boat. Who loses out there wakes in the camp, and can sail again.</summary>
    internal static SceneObject OutToTheWhirl() => new("FerryToTheWhirl", Slip.OnGround(1), layer: Layers.Tappable)
    {
        new TravelSpot { TP_Destination = "TP_OpenSeaBattle", Mask = Tap.Felt }, PropKit.Touchable(3.2f),
    };

    /// <summary>It is the music of the camp from now on.</summary>
    static void KeepLullaby() => Scenes.Find(BaseCamp.Place.Name, inactiveToo: true)?.Get<Habitat>()?.Audio?.Music = SeaMusic.Lullaby.Name;

    Cutscene AllAboardAgain()
    {
        Mark boat = Slip;
        return Scene("30_Aboard",
            (0, Show(props.ReefgrinsBoat)),
            (0, Jory.Stands(BeforeTheBoat)),
            (0, Ysolde.Stands(BeforeTheBoat.Moved(-1.4f, -0.4f))),
            (0, Tobric.Stands(NearTheBoat)),
            (0, Film(from: boat[-7.4f, 2, -7], to: boat[0, 1.4f, -2])),
            (0.8f, Talk(
                Ysolde.Says("Line round the waist. Yours too, this time.").With(CloseUp(Ysolde, side: 20)),
                Jory.Says("What do I do when he's tired?").With(CloseUp(Jory, side: -20)),
                Tobric.Says("When he opens his mouth, keep it open. Then he has to yawn. Works with trout.", Happy).With(CloseUp(Tobric, side: 20)))),
            (0.9f, Tobric.Stands(People.TobricsPlace)),
            (0.9f, End));
    }

    Cutscene TheWaterLiesFlat(SceneObject sleeper)
    {
        const float Turns = 6;
        Mark here = OnTheBeach, him = Afloat;
        var (ring, evening) = (WyrmRing.InHand(), Evening());
        events.finalYsolde = Content.Ysolde.Create("Ysolde on the last evening");
        var ysolde = Extra(events.finalYsolde, Ysolde.Idle);
        Always(ring, evening);
        return Scene("31_Evening",
            (0, Call(KeepLullaby)),
            (0, Call(static () => GameAudioManager.Instance?.PlayMusic(SeaMusic.Lullaby.Name, 0.55f))),
            (0, ComeBackAt("TP_BaseCamp")),
            (0, Show(evening)),
            (0, Show(sleeper)),
            (0, Jory.Stands(OnTheBeach)),
            (0, Ysolde.Vanishes()),
            (0, ysolde.Stands(OnTheBeach.Moved(-1.5f, -0.3f))),
            (0, Call(events.OnPrepareFinalScene)),
            (0, Tobric.Stands(OnTheBeach.Moved(2, -0.6f, -10))),
            (0, Film(from: him[5, 2.2f, 11], to: him[0, 1.6f, 0])),
            (0, Film(from: him[3, 1.8f, 8], to: him[0, 1.4f, 0], seconds: Turns)),
            (1, Sound(BeastCries.Breathing.Name)),
            (Turns, Film(from: here[1.2f, 2.2f, -6.4f], to: him[0, 1, 0])),
            (Turns + 1.4f, Talk(
                Jory.Says("Left over right, and the end tucked in. That's how you coil a rope.", Happy),
                Ysolde.Says("There isn't one wave. I have nothing to count.").With(CloseUp(ysolde, side: 20)),
                Tobric.Says("He's in the way of my boat.").With(CloseUp(Tobric, side: -20)),
                Jory.Says("Do you want me to wake him?", Worried).With(CloseUp(Jory, side: 20)),
                Tobric.Says("Don't you dare.", Happy))),
            (Turns + 1.6f, Orvin.Stands(OnTheBeach.Moved(0.4f, 2.8f))),
            (Turns + 1.6f, Film(from: here[4.4f, 1.7f, 4.6f], to: here[0.2f, 1.1f, 0.8f])),
            (Turns + 2.6f, Talk(
                Orvin.Says("Fear not! I have brought a very large net! Where... oh.", Worried),
                Jory.Says("Shh. Here's your ring, Mister Orvin. It had slipped behind his ear.").With(Orvin.Faces(Jory)),
                Orvin.Says("My ring! I knew that I'd put it somewhere wet.", VeryHappy).With(CloseUp(Orvin, side: 20)),
                Ysolde.Says("The next door. Will it be on the ground?").With(CloseUp(ysolde, side: 20)),
                Orvin.Says("On, or near. These gems open it. Do mind the...", Happy).With(CloseUp(Orvin, side: -20)))),
            (Turns + 2.7f, Orvin.Vanishes()),
            (Turns + 2.7f, Jory.FreesHisHand()),
            (Turns + 2.7f, Jory.Holds(ring)),
            (Turns + 2.7f, Jory.Does(Gestures.HoldUp.Name)),
            (Turns + 2.7f, Film(from: here[0.3f, 1.2f, 3.3f], to: here[0.1f, 1.4f, 0])),
            (Turns + 2.7f, Call(events.CompleteKelmar_GCA)),
            (Turns + 4.4f, Hide(ring)),
            (Turns + 4.4f, ysolde.Vanishes()),
            (Turns + 4.4f, Ysolde.Stands(OnTheBeach.Moved(-1.5f, -0.3f))),
            (Turns + 4.4f, TheWorldIsWon));
    }

    static SceneObject Evening() => new("The last evening", active: false)
    {
        new Air { SkyAbove = 0x4C86D0, SkyBelow = 0xF8D4B4, Glow = 0xFFBE80, LightFromSky = 0xA8B4D8, LightFromGround = 0xB49C88, Clouds = 0.4f, FogStart = 30, FogEnd = 600 },
        new SceneObject("Low sun", angles: new(16, 200, 0)) { new Sun { Colour = 0xFFC48C, Strength = 2.3f } },
    };
}
