using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Content.Kelmar;

/// <summary>They sail out, and lose. It is a good boat, but not that good.</summary>
public sealed class TheVoyage(SeaProps props) : Chapter
{
    /// <summary>One more step, and he is on board.</summary>
    static Spot Gunwale => Slip.Moved(-2.4f, -3.4f, 60);

    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        var depart = new SceneObject("ReachDepartToKelmar2", Gunwale.OnGround(), layer: Layers.Volumes, active: false)
        {
            new SphereCollider { Radius = 1.9f, IsTrigger = true }, QuestMarks.Beacon(),
            new ReachTrigger { OnReach = { { props.Script, nameof(events.TeleportToKelmarBattle2) } } },
        };
        Always(props.Things.ReachDepartToKelmar2 = depart);

        // The fight tells when it is over: nobody wins it.
        var voyage = Quest("20_TakeTheBoatToSeaFixed", "Half a chance",
            WaitFor("Everything is on board but you. Go to the slip, and sail out to Kelmar.", "KelmarBattle2Lost"),
            At(Gunwale),
            Pay(gold: 150, experience: 120), Earns(SurviveKelmar2_ID),
            WhenDone(Hide(props.BoatMended), Hide(depart)));
        voyage.Owner.Add(new HackKelmar());
        During(voyage, Passing("20_AllAboard", BeforeTheBoat, within: 5, AllAboard()));
        Restore(voyage, Hide(props.BoatMended), Hide(depart));
    }

    Cutscene AllAboard()
    {
        Mark boat = Slip;
        return Scene("20_Farewell",
            (0, Call(events.PutJoryInFrontOfBoatForKelmarBattle)),
            (0, Jory.Stands(BeforeTheBoat)),
            (0, Ysolde.Stands(BeforeTheBoat.Moved(1.7f, 0.7f, 245))),
            (0, Tobric.Stands(NearTheBoat.Moved(-0.6f, -0.4f, 250))),
            (0, Film(from: boat[-7.4f, 2, -7], to: boat[0, 1.4f, -2])),
            (0.6f, Talk(
                Tobric.Says("Wind's fair, tide's out, and she only leaks where she's wet.", Happy).With(CloseUp(Tobric, side: 20)),
                Ysolde.Says("I tied a line round my waist. Is it right?", Worried).With(CloseUp(Ysolde, side: 20)),
                Jory.Says("That's a granny knot! Here. That's a bowline. A bowline never slips.", VeryHappy).With(Jory.Faces(Ysolde), CloseUp(Jory, side: 20)),
                Ysolde.Says("And the other end?").With(TwoShot(Jory, Ysolde)),
                Jory.Says("Round me. Then nobody can get lost.", Happy))
                .Then(Jory.Stands(BeforeTheBoat))));
    }
}
