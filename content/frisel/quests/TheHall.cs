/*
 * Scripts the quest that leads Jory and Ysolde into Frisel's hall and up to the eve of the boss
 * fight. Write sets up the barrier before the door and a quest whose steps are listed in playing
 * order. The two cutscene methods named among those steps run while the quest is being built and
 * only return timed scripts; their Call entries act later, when the scene plays. TheTally switches
 * LastBattle off in its first entry and on again after its last line, so these two must stay a
 * pair.
 */
using Engine;
using Wyrmbinder;
using static Content.Frisel.FriselsHall;
using static Wyrmbinder.CutsceneScript;

namespace Content.Frisel;

/// <summary>The hall is full of beds that Frisel has made for himself, and none has helped. Nobody makes a joke in it.</summary>
public sealed class TheHall(SpecificEvents events) : Chapter
{
    /// <summary>
    /// Ten beyond the door, while the barrier in Write stands at minus four, on the side they come
    /// from. So the barrier has to be gone before this spot can be reached.
    /// </summary>
    static Spot Inside => Door.Moved(0, 10);
    /// <summary>
    /// The half turn makes positive distances run on towards the scratched stone and negative ones
    /// back into the hall. TheTally relies on that when its camera looks from 3.4 to -10 to see who
    /// comes in.
    /// </summary>
    static Spot BeforeTheTally => Lair.Edge(0, 1).Turned(180);

    protected override void Write()
    {
        // The id has to match the one TheHollow gives its last quest, which is what takes this
        // barrier away.
        Until(Story["29_DefeatMurkjaw"], Barrier("30_Sealed", Door.Moved(0, -4), width: 12,
            Ysolde.Says("Two seals, and one still holds. It stays shut.")));

        // Six mushrooms are laid out and four are asked for, so two can be missed. The coordinates
        // are only rough: each pair is drawn to the nearest point of the road, then 1.9 to the
        // side given by the sign of Side. OnGround comes last because the step sideways can change
        // the height.
        Quest("30_EnterTheHall", "Four beds",
            Gather("Pick four blue mushrooms on the way back along the ridge.", 4,
                from cap in ((float X, float Z, float Side)[])[(-86, 145, 1), (-76, 141, -1), (-66, 140, 1), (-55, 144, -1), (-45, 146, 1), (-35, 142, -1)]
                select Pickups.BlueMushroom("BlueMushroom", Roads.OverTheHeights.Near(Rimewold.At(cap.X, cap.Z)).Moved(1.9f * cap.Side, 0).OnGround())),
            Talk(
                Jory.Says("That's better. I can feel both ears."),
                Ysolde.Says("Left at the court, and up. There's a tent on the way. Sleep first, and see to your sword."),
                Jory.Says("It seems rude. Sleeping, where he can hear.", Sad)),
            Reach("Frisel's door stands open, at the top of the pass. Go in.", Inside),
            TheBeds(),
            Reach("Something is scratched into the stone at the far end of the hall. Go and read it.", BeforeTheTally),
            TheTally(),
            Pay(gold: 260, experience: 150), ReadyForABoss);
    }

    /// <summary>The camera drifts past a bed.</summary>
    static Direction[] Past(Mark bed, float side) =>
    [
        Film(from: bed[4 * side, 5.5f, 14], to: bed[0, 0.4f, 0]),
        Film(from: bed[-side, 4.6f, 12.5f], to: bed[0, 0.6f, 0], seconds: 7),
    ];

    Cutscene TheBeds()
    {
        Mark hall = Lair.Middle;
        var stop = Lair.Middle.Moved(0, -14);
        // The walks end at 5.4 and 5.7 and the camera move at 5.8, so both have arrived before
        // they grieve at 6. Each bed is filmed together with the line about it, so a line that
        // moves must take its With along.
        return Scene("30_Beds",
            (0, Call(events.FriselChangeGateForcer)),
            (0, Jory.Stands(stop.Moved(0.7f, -6.5f))),
            (0, Ysolde.Stands(stop.Moved(-0.8f, -7.2f))),
            (0, Jory.Walks(stop.Moved(0.7f, 0), seconds: 5.4f, "Pla_walk")),
            (0, Ysolde.Walks(stop.Moved(-0.8f, -0.4f), seconds: 5.7f, "Ysolde_Walk")),
            (0, Film(from: hall[0, 1.3f, -25], to: hall[0, 2.4f, 0])),
            (0.6f, Film(from: hall[0, 4, -23], to: hall[0, 0, 0], seconds: 5.2f)),
            (6, Jory.Does(Gestures.Grieve.Name)),
            (6, Ysolde.Does(Gestures.Grieve.Name)),
            (6.2f, Talk(
                Ysolde.Says("Firs. Five whole trees, and a pillow.").With(Past(FirBed, side: 1)),
                Jory.Says("That one's snow. He's made somebody to hold.", Sad).With(Past(SnowBed, side: -1)),
                Ysolde.Says("Stone. It broke.").With(Past(StoneBed, side: 1)),
                Jory.Says("The hunters' tents. He saw people sleep in them, and he thought it was the tents.", Sad).With(Past(TentBed, side: -1)),
                Ysolde.Says("They're beds, Jory. They're all beds.", Sad).With(CloseUp(Ysolde, side: -20)))
                .Then(Ysolde.Rests())));
    }

    Cutscene TheTally()
    {
        // What happens from Frisel's entry on is timed from these two. Comes falls just behind the
        // Talk at 5, and Lies is 11.5. He walks from 5.1 to 9.1, curls up at 9.4 and lands with a
        // thud at 11.5. The four Treads, at 5.5, 6.45, 7.4 and 8.35, fit inside the walk and must
        // be moved if its length changes.
        const float Comes = 5.1f, Lies = Comes + 6.4f;
        Mark here = BeforeTheTally, hall = Lair.Middle;
        // The with expression makes an altered copy, so FriselBeast.Fighter keeps its own Sleeps
        // for other users.
        var frisel = Extra(FriselBeast.Fighter with { Sleeps = FriselMoves.LiesAwake }, "Frisel comes home", Giants.Manner.Rest, height: 3);
        return Scene("30_Tally",
            (0, Call(() => events.LastBattle.SetActive(false))),
            (0, Jory.Stands(BeforeTheTally.Moved(0.8f, 0))),
            (0, Ysolde.Stands(BeforeTheTally.Moved(-0.8f, 0.3f))),
            (0, Jory.Does(Gestures.LookUp.Name)),
            (0, Ysolde.Does(Gestures.LookUp.Name)),
            (0, Film(from: here[-1, 4.6f, 1.5f], to: here[-1, 4.6f, 7])),
            (0.5f, Film(from: here[1.4f, 1.2f, -6], to: here[0, 2.3f, 7], seconds: 4.5f)),
            (5, Talk(
                Jory.Says("One for every night. How many?"),
                Ysolde.Says("Eighty. Then he ran out of stone.", Sad))),
            // Behind them somebody comes home, and lies down.
            (Comes, frisel.Stands(Lair.Middle.Moved(0, -15))),
            (Comes, frisel.Walks(Lair.Middle.Turned(180), seconds: 4)),
            (Comes, Film(from: here[0, 1.5f, 3.4f], to: here[0, 1.7f, -10])),
            (Comes + 0.4f, Tread), (Comes + 1.35f, Tread), (Comes + 2.3f, Tread), (Comes + 3.25f, Tread),
            (Comes + 1.2f, Jory.Does(Gestures.Grieve.Name)), (Comes + 1.2f, Jory.Faces(hall)),
            (Comes + 1.5f, Ysolde.Does(Gestures.Grieve.Name)), (Comes + 1.5f, Ysolde.Faces(hall)),
            (Lies - 2.1f, frisel.Does(FriselMoves.CurlsUp.Name)),
            (Lies - 2, Film(from: here[0, 2.1f, 1.8f], to: here[0, 1, -10], seconds: 2)),
            (Lies, Sound(BeastBlows.Landing.Name, 0.6f)),
            (Lies, Shake(CameraManager.ShakeTypes.MoreDown, 0.12f, seconds: 0.3f, fade: 0.25f)),
            (Lies + 0.7f, frisel.Does(FriselMoves.LiesAwake.Name)),
            (Lies + 0.7f, Film(from: hall[2.6f, 1.2f, -5.2f], to: hall[-0.7f, 0, 6])),
            (Lies + 0.8f, Sound(BeastCries.Breathing.Name)),
            (Lies + 2.4f, Talk(
                Jory.Says("He's lying quite still, so it will come. I don't want to hit him.", Sad),
                Ysolde.Says("He won't let anybody near that ring while he can stand. So he has to be too tired to stand.").With(CloseUp(Ysolde)),
                Jory.Says("Then I'll do it properly.").With(CloseUp(Jory, side: -20, away: 1.9f)))
                .Then(Ysolde.Rests(), frisel.Vanishes(), Call(() => events.LastBattle.SetActive(true)))));
    }

    /// <summary>A step of his, from the other end of the hall.</summary>
    static Direction Tread => Sound(BeastBlows.Landing.Name, 0.25f);
}
