using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>Frisel falls over the two in the storm and leaves with Jory's satchel. They follow his footprints down the trail.</summary>
/// <param name="footprints">Nobody sees them before he has made them.</param>
public sealed partial class TheTrail(SpecificEvents events, SceneObject footprints) : Chapter
{
    static Spot Bend => SnowTrail.Bend;

    protected override void Write()
    {
        var footprints = Quest("00_FollowFriselFootprints", "Big feet",
            Reach("Follow Frisel's footprints down the trail.", Bend, within: 6),
            Talk(
                Ysolde.Says("Forty-four paces, and you limped on twenty-two of them.").With(Call(events.YsoldeSayHello)),
                Jory.Says("It's nothing. It only hurts where he landed.", Sad),
                Ysolde.Says("Arctic herb. Pink flower, tastes of boot. Pick three.")),
            Earns(SurviveFrisel_ID));
        During(footprints, Storm());

        var herbs = Quest("01_GatherArcticHerbs", "Something for the bruises",
            Gather("Pick three arctic herbs beside the trail.", 3,
                from spot in (Spot[])[Bend.Moved(-2.4f, 6), Bend.Moved(7, 3), Bend.Moved(10.5f, 6.5f), Bend.Moved(4, 10)]
                select Pickups.ArcticHerb("ArcticHerb", spot.OnGround())),
            Talk(
                Jory.Says("It does taste of boot. I feel much better.", Happy),
                Ysolde.Says("Good. The prints go under the arch, and then they stop.", Worried),
                Jory.Says("He can fly?", Worried),
                Ysolde.Says("Rabbits. They're sitting in them. Shoo.")),
            Pay(gold: 30, experience: 10));
        // It only hurts where Frisel landed, which was on all of him.
        Until(herbs, new SceneObject("His bruises") { new SoreLeg() });
        During(herbs, Pickups.ArcticHerb(UICollectablesTutorial.Herb, Bend.Moved(1.1f, 0.4f).OnGround()),
            // He stands in it during the talk. Who leaves then walks into it when he comes back.
            Passing("Lesson among the herbs", Bend.Moved(3, 4), within: 12, Call(events.ShowCollectablesTutorial)));

        Quest("02_ClearTheFootprints", "Lodgers",
            Do("Beyond the arch, rabbits sit in the footprints. Scare two of them off.", 2, GenericTaskTypes.ScareRabbit,
                from spot in (Spot[])[Warren.Moved(-1, -6), Warren.Moved(1.5f, -1), Warren.Moved(-2, 4), Warren.Moved(1, 6.4f)]
                select Critters.Rabbit(spot.OnGround())),
            Talk(
                Jory.Says("There. Nobody minds a bit of shooing.", Happy),
                Ysolde.Says("The wolf minds. That was his supper. Sixteen paces, in the meadow.", Worried)),
            Beat("A hungry wolf was waiting for those rabbits. Drive him from the meadow.",
                HungryWolf.Duel.Roaming("meadow", SnowTrail.Meadow, easy)),
            Talk(
                Jory.Says("Shield, step, swing. It's only a kind of slip knot. Did I do it properly?", VeryHappy),
                Ysolde.Says("You have all your fingers. I counted."),
                Ysolde.Says("There's a tower down the trail. A hundred and twenty paces. Towers have roofs.", Happy)),
            Pay(gold: 40, experience: 15));
    }

    /// <summary>Where the trail passes the meadow.</summary>
    static Spot Warren => Roads.Trail.Near(SnowTrail.Meadow.Middle.Moved(-2, -16));
}
