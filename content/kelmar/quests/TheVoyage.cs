/*
 * Sends the player to sea in a single quest that ends with a lost battle. Coming near the boat
 * plays AllAboard, the farewell in which the rope is tied; stepping into the volume at the gunwale
 * plays TheySailOut, which teleports to the fight shortly before its end. The quest itself waits
 * for the message KelmarBattle2Lost and then puts the boat and the volume away. Both scenes share
 * the rope in the field line, and both switch the beacon off while they play and on again at the
 * end.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Content.Kelmar;

/// <summary>They sail out, and lose. It is a good boat, but not that good.</summary>
public sealed class TheVoyage(SeaProps props) : Chapter
{
    /// <summary>One more step, and he is on board.</summary>
    static Spot Gunwale => Slip.Moved(-2.4f, -3.4f, 60);

    /// <summary>
    /// The scenes reach the battle through this object: AllAboard uses it to place Jory,
    /// TheySailOut to teleport.
    /// </summary>
    readonly KelmarSpecificEvents events = props.Events;
    /// <summary>From "Round me" on, until there is another on board.</summary>
    readonly SceneObject line = Lifeline.OnLand();

    protected override void Write()
    {
        // Building this also builds TheySailOut, so props.BoatMended is read at this point. The
        // volume starts inactive and reaches 1.9 around the gunwale. Its beacon is a child, which
        // ShowTheBeacon looks up by the name "Beacon"; if that finds nothing, nothing happens.
        var depart = new SceneObject("ReachDepartToKelmar2", Gunwale.OnGround(), layer: Layers.Volumes, active: false)
        {
            new SphereCollider { Radius = 1.9f, IsTrigger = true }, QuestMarks.Beacon(),
            new CutsceneTrigger { CutsceneToPlay = TheySailOut() },
        };
        Always(props.Things.ReachDepartToKelmar2 = depart);

        // The fight tells when it is over: nobody wins it.
        var voyage = Quest("20_TakeTheBoatToSeaFixed", "Half a chance",
            WaitFor("Everything is on board but you. Go to the slip, and sail out to Kelmar.", "KelmarBattle2Lost"),
            At(Gunwale),
            Earns(SurviveKelmar2_ID),
            WhenDone(Hide(props.BoatMended), Hide(depart)));
        voyage.Owner.Add(new HackKelmar());
        // Comes up within 5 of the boat, and the quest does not wait for it: WaitFor listens for
        // the end of the battle alone.
        During(voyage, Passing("20_AllAboard", BeforeTheBoat, within: 5, AllAboard()));
        // The same two things that WhenDone hides, for a game resumed later. Whatever is added to
        // one list belongs in the other.
        Restore(voyage, Hide(props.BoatMended), Hide(depart));
    }

    /// <summary>
    /// Follows the rope through its stages: loose runs from Ysolde to the ground until Jory's last
    /// line, which hides it and shows line, the one between the two. TheySailOut hides line in turn
    /// and strings another on board.
    /// </summary>
    Cutscene AllAboard()
    {
        // The point called both is halfway between the two as they stand for the knot: Jory at
        // (0.8, 0.3) and Ysolde at (1.7, 0.7) give (1.25, 0.5). Move either and it has to be
        // worked out again, or the last shot is off centre.
        Mark boat = Slip, both = BeforeTheBoat.Moved(1.25f, 0.5f, 68);
        // Ysolde is looked up when the rope asks for her, not while the scene is being built, and
        // the answer is null when there is no world or no Ysolde in it.
        var loose = Lifeline.Loose(static () => WorldGame.IfAny?.YsoldeNPC?.Owner, BeforeTheBoat.Moved(2.3f, 0.1f));
        // Off from the start, so that no finished rope is seen before the knot is tied.
        line.SetActive(false);
        Always(line, loose);
        // The tying lasts from 0.8 to 1.9, with the pluck of the rope at 1.4 in between. The
        // beacon has to come back in the last step, since the player still needs it to find the
        // way on board.
        return Scene("20_Farewell",
            (0, Call(events.PutJoryInFrontOfBoatForKelmarBattle)),
            // They are not out there yet.
            (0, Call(() => props.Things.SeaBattle?.SetActive(false))),
            (0, ShowTheBeacon(false)),
            (0, Jory.Stands(BeforeTheBoat)),
            (0, Ysolde.Stands(BeforeTheBoat.Moved(1.7f, 0.7f, 245))),
            (0, JoryPutsUpHisArms),
            (0, Hide(line)),
            (0, Show(loose)),
            (0, Tobric.Stands(NearTheBoat.Moved(-0.6f, -0.4f, 250))),
            (0, Film(from: boat[-7.4f, 2, -7], to: boat[0, 1.4f, -2])),
            (0.6f, Talk(
                Tobric.Says("Wind's fair, tide's out, and she only leaks where she's wet.", Happy).With(CloseUp(Tobric, side: 20)),
                Ysolde.Says("I tied a line round my waist. Is it right?", Worried).With(CloseUp(Ysolde, side: 20)),
                Jory.Says("That's a granny knot! Here.", Worried).With(Jory.Faces(Ysolde), TwoShot(Jory, Ysolde)))),
            (0.7f, Jory.Stands(BeforeTheBoat.Moved(0.8f, 0.3f, 68))),
            (0.7f, TwoShot(Jory, Ysolde)),
            (0.8f, Jory.Does(Crafts.Ties.State)),
            (1.4f, Sound(ThingSounds.Pluck.Name, 0.6f)),
            (1.9f, Jory.Rests()),
            (2, Talk(
                Jory.Says("That's a bowline. A bowline never slips.", Happy),
                Ysolde.Says("And the other end?"),
                Jory.Says("Round me. Then nobody can get lost.", Happy).With(Hide(loose), Show(line), Film(from: both[3.3f, 1.3f, 0], to: both[0, 0.85f, 0])))
                .Then(ShowTheBeacon(true), Jory.Stands(BeforeTheBoat))));
    }

    /// <summary>A fair wind, and a good boat. It has ten seconds left.</summary>
    Cutscene TheySailOut()
    {
        // The cuts: Half ends the view from astern, Ahead the view from abeam, End the whole
        // scene. The crossing takes 12 seconds, so at 10.4 the boat is still under way and is not
        // seen to stop.
        const float Half = 3.4f, Ahead = 7, End = 10.4f;
        // Doubles for the boat, placed relative to it, with Jory towards the bow. The actors Jory,
        // Ysolde and Tobric are parked on land meanwhile. They are kept in variables because the
        // rope between them needs both.
        SceneObject her = Content.Ysolde.Create("Ysolde on board", new(0.8f, 0.2f, -0.6f), 20, "Ysolde_Idle"), him = Content.Jory.AtPeace("Jory on board", new(0, 0.2f, 2.5f), 0, "Pla_idle_cutscene");
        var sail = new Crossing("Half a Chance", Slip, metres: 74, seconds: 12, high: Slip.OnGround(0.5f).Y,
            new("Boat") { new ModelView(Hulls.TobricsPlanks) }, new("Sail") { new ModelView(Hulls.SailSet) },
            Content.Tobric.Create(new(0.1f, 0.2f, -3), 0, "Tobric at the helm"), her, him, Lifeline.Between(() => her, () => him));
        Always(sail.Vessel);
        // The fourth number in sail[...] is a time, so a shot can aim at where the boat will be.
        // Films come in pairs: one cuts, the next glides. From Half to Ahead the camera keeps
        // abreast of the boat for 3.6 seconds, evenly, because of Lerp. Then it waits 27 in front:
        // at the average of 74 / 12, about 6.2 a second, the boat covers some 21 of that by End.
        // The teleport comes 0.6 before the boat is hidden.
        return Scene("20_SetSail",
            (0, Hide(props.BoatMended)),
            (0, Hide(line)),
            (0, ShowTheBeacon(false)),
            (0, Show(sail.Vessel)),
            // Those who act stand behind the camera.
            (0, Jory.Stands(Slip.Moved(12, -12))),
            (0, Ysolde.Stands(Slip.Moved(13, -12))),
            (0, Tobric.Stands(Slip.Moved(14, -12))),
            (0, Film(from: sail[-6.4f, 2.6f, -7, 0], to: sail[0, 1.5f, 1, 0])),
            (0, Film(from: sail[-5.4f, 2.4f, -6, 0], to: sail[0, 1.4f, 1, Half - 0.6f], seconds: Half)),
            (0.3f, Sound(ThingSounds.Wood.Name)),
            (1.6f, Sound("water_hit1", 0.6f)),
            (Half, Film(from: sail[5.2f, 1.9f, 3.6f, Half], to: sail[0, 1.5f, 0.4f, Half])),
            (Half, Film(from: sail[5.2f, 1.9f, 3.6f, Ahead], to: sail[0, 1.5f, 0.4f, Ahead], seconds: Ahead - Half, CameraManager.EasingTypes.Lerp)),
            (Ahead, Film(from: sail[-3.2f, 0.9f, 27, Ahead], to: sail[0, 1.9f, 0, Ahead + 1])),
            (Ahead, Film(from: sail[-3.2f, 1.3f, 27, Ahead], to: sail[0, 1.9f, 0, End], seconds: End - Ahead)),
            (8.4f, Sound("water_hit2", 0.5f)),
            (End - 0.6f, Call(events.TeleportToKelmarBattle2)),
            (End, Hide(sail.Vessel)),
            (End, ShowTheBeacon(true)));
    }

    // It would stay behind on the beach.
    Direction ShowTheBeacon(bool isThere) => Call(() => props.Things.ReachDepartToKelmar2?.Child("Beacon")?.SetActive(isThere));
}
