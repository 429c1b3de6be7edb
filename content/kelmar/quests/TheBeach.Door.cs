using Engine;
using Wyrmbinder;
using static Content.Kelmar.WreckBeach;
using static Wyrmbinder.CutsceneScript;

namespace Content.Kelmar;

// How the two come into the sea world, and what with.
public sealed partial class TheBeach
{
    /// <summary>A yard above the water.</summary>
    static Mark Sill => Door.On(Floor.Level(0.92f));

    /// <summary>From here one sees the beach, the sea, and the way to the camp.</summary>
    static Spot Onwards => Shallows.At(-113.5f, 55.2f, 84);

    Cutscene AYardTooHigh()
    {
        Mark sill = Sill, shore = Start, gear = Gear, onTheMat = new(sill[0, 0, 0.1f], sill.Yaw);
        var (door, first, second) = (DoorInTheAir.Create(sill), Spray.Burst(2.2f), Spray.Burst(2.6f));
        // The real one would drop at once.
        var her = Extra(Content.Ysolde.Create("Ysolde in the door"), "Ysolde_Idle");
        var borrowed = new SceneObject("Borrowed gear", active: false)
        {
            new SceneObject("Sword", at: new(0.1f, 1.42f, 0), angles: new(80, 20, 0)) { new ModelView(Weapons.Sword) },
            new SceneObject("Shield", at: new(-0.62f, 0.3f, -0.2f), yaw: -80) { new ModelView(Weapons.Shield) },
        };
        Always(door, new SceneObject("Two splashes", sill[0, -0.9f, 0.8f]) { Spray.Place("First", first), Spray.Place("Second", second, x: -0.8f, z: 0.5f) },
            new SceneObject("Barrel with a sword", gear.At, gear.Yaw) { new ModelView(WreckThings.Barrel), borrowed });
        return Scene("00_Door",
            (0, ComeBackAt("TP_WreckBeach")),
            (0, HasGear(false)),
            (0, Show(borrowed)),
            (0, Jory.Stands(Start.Moved(0.7f, 4))),
            (0, Ysolde.Stands(Start.Moved(-0.8f, 4.6f))),
            (0, Film(from: sill[4.6f, 0.2f, 9], to: sill[0, 0.9f, 0])),
            // Not before he has left it: the game may have begun there.
            (0.4f, Call(events.KelmarPrologueStart)),
            (0.4f, Call(events.KelmarPrologueHide)),
            (1.4f, Show(door)),
            (1.4f, Call(() => EffectsManager.IfAny?.AddLightPofEffect(sill[0, 1, 0.3f]))),
            (1.4f, Sound("orvin")),
            (1.4f, Film(from: sill[2.4f, 0.4f, 6.4f], to: sill[0, 0.8f, 0], seconds: 4)),
            (2.2f, Sound(ThingSounds.Wood.Name, 0.7f)),
            (3, Talk(Orvin.Says("Your door! It opens a hand's breadth above the beach. Or a yard. Or above the...", Happy))),

            (3.1f, Jory.Stands(onTheMat)),
            (3.1f, Film(from: sill[1.5f, 1, 4], to: sill[0, 0.75f, 0])),
            (3.7f, Talk(Jory.Says("The sea! Ysolde, come and look! It begins right under the...", VeryHappy))),
            (3.8f, Film(from: sill[2.6f, 0.2f, 6.6f], to: sill[0, 0.5f, 0.4f])),
            (3.8f, Jory.Falls(to: sill[0.2f, 0, 0.9f], Gestures.StateOf(VeryHappy))),
            (4.1f, Tell(first.Owner, nameof(Particles.Play))),
            (4.1f, Sound("water_hit1")),
            (4.8f, Jory.Rests()),
            (5.2f, her.Stands(onTheMat)),
            (5.8f, Talk(Ysolde.Says("A yard.").With(Film(from: sill[1.2f, 1.2f, 3.6f], to: sill[0, 0.85f, 0])))),
            (5.9f, Film(from: sill[2.6f, 0.2f, 6.6f], to: sill[0, 0.5f, 0.4f])),
            (6.1f, Call(() => door.Get<Animator>()?.Play("Shuts"))),
            (6.25f, Sound(ThingSounds.Wood.Name)),
            (6.25f, her.Falls(to: sill[-0.6f, 0, 1.3f], Gestures.StateOf(VeryHappy))),
            (6.55f, Tell(second.Owner, nameof(Particles.Play))),
            (6.55f, Sound("water_hit0")),
            (7.3f, Call(() => EffectsManager.IfAny?.AddLightPofEffect(sill[0, 1, 0.3f]))),
            (7.3f, Hide(door)),
            (7.4f, her.Rests()),
            (8, Film(from: sill[0.5f, -0.1f, 4.2f], to: sill[-0.2f, -0.5f, 1])),
            (8.3f, Talk(
                Ysolde.Says("Above the water.", Angry),
                Jory.Says("It was a lovely soft landing. I drank some of it.", VeryHappy))),

            (8.4f, her.Vanishes()),
            (8.4f, Jory.Stands(Start.Moved(0.7f, -3.4f))),
            (8.4f, Ysolde.Stands(Start.Moved(-0.8f, -4))),
            (8.4f, Film(from: shore[-2.6f, 1.3f, 5], to: shore[0, 1.1f, -2])),
            (8.4f, Jory.Walks(Start.Moved(0.7f, 0), seconds: 2.4f, "Pla_walk")),
            (8.4f, Ysolde.Walks(Start.Moved(-0.8f, -0.4f), seconds: 2.6f, "Ysolde_Walk")),
            (11.1f, Talk(
                Ysolde.Says("Where is your sword?").With(CloseUp(Ysolde, side: 20)),
                Jory.Says("Stuck in the door. It doesn't like iron. It made a noise like my uncle.", Worried).With(CloseUp(Jory, side: -20)))),

            (11.2f, Jory.Stands(Gear.Moved(0.7f, 1.1f, 200))),
            (11.2f, Ysolde.Stands(Gear.Moved(-1.3f, 1.5f, 165))),
            (11.2f, Film(from: gear[1.7f, 1.5f, -3.9f], to: gear[-0.1f, 1, 0.6f])),
            (12, Talk(
                Jory.Says("Look, a ship! Somebody left it lying about. With a sword in the barrel, and a lid with a handle."),
                Ysolde.Says("That's a shield.").With(CloseUp(Ysolde, side: 15)),
                Jory.Says("Even better!", VeryHappy).With(Film(from: gear[1.3f, 1.5f, -2.6f], to: gear[0.4f, 1.15f, 1]), Hide(borrowed), HasGear(true)))
                .Then(Call(ShowTheCamp), Call(events.KelmarPrologueEnd), Jory.Stands(Onwards), Ysolde.Stands(Onwards.Moved(1.7f, 0.9f)))));
    }

    void ShowTheCamp()
    {
        // All but Tobric, who is not at home.
        foreach (var thing in (SceneObject?[])[events.fishingSpotToHide, events.boatToHide, props.Things.Ysolde_BaseCampForMeal]) thing?.SetActive(true);
    }
}
