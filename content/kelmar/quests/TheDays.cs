using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content.Kelmar;

/// <summary>The days after the story. Each brings a great beast, a smaller nuisance, and a chore.</summary>
/// <param name="bed">Where Kelmar sleeps when he is not up.</param>
public sealed class TheDays(SeaProps props, SceneObject bed) : Chapter
{
    const int GreatBeasts = 1, Nuisances = 2, Chores = 3;

    protected override void Write()
    {
        var boat = TheCalm.OutToTheWhirl();
        var kelmar = Daily(GreatBeasts, "Daily_Kelmar", "Kelmar has dreamt badly",
            Beat("He is up again, and goes round and round. Reefgrin's boat knows the way.", KelmarBeast.Again(OpenSea.Whirl)),
            Via(boat),
            Pay(gold: 300, experience: 150),
            WhenDone(Call(static () => Teleporter.Instance?.Teleport("TP_BaseCamp", 0.5f, 0.6f, 1))));
        Unless(kelmar, bed);
        During(kelmar, boat);
        Daily(GreatBeasts, "Daily_Reefgrin", "The captain wants his boat back",
            Beat("Reefgrin has found out whose slip it lies on. He is in his skull, being angry at a map.", Reefgrin.Again.Daily("daily reefgrin", SkullCave.Lair)),
            Pay(gold: 300, experience: 150));
        Daily(GreatBeasts, "Daily_TitanCrab", "A new hat",
            Beat("The Titan Crab has found himself another boat. Somebody was still in it.", TitanCrab.Again.Daily("daily titan", CrabFlats.Reef)),
            Pay(gold: 300, experience: 150));

        Daily(Nuisances, "Daily_FishPirate", "Knocking again",
            Beat("A fish in boots is knocking on Tobric's boat. He says he has the wrong house.", FishPirate.Again.Daily("daily pirate", BaseCamp.Beach)),
            Pay(gold: 200, experience: 100));
        Daily(Nuisances, "Daily_Corsair", "The toll has gone up",
            Beat("The toll on the palm coast is now everything, and a hat.", Corsair.Again.Daily("daily corsair", PalmCoast.Toll)),
            Pay(gold: 200, experience: 100));
        Daily(Nuisances, "Daily_Islander", "No vacancies",
            Beat("The corsair on Quillop island has put up a sign. Nobody can read it.", Corsair.Again.Daily("daily islander", QuillopIsland.Meadow)),
            Via(props.FerryToTheIsland),
            Pay(gold: 200, experience: 100),
            // The other tasks of the day are not on the island.
            WhenDone(Call(props.Events.ActivateQuillop_Beach), Call(static () => Teleporter.Instance?.Teleport("TP_QuillopBeach", 0.5f, 0.6f, 1))));

        Daily(Chores, "Daily_Crabs", "They smelled the stew",
            Do("Crabs sit around Tobric's pot and wait. Scare five.", 5, GenericTaskTypes.ScareCrabs,
                from i in Enumerable.Range(0, 8) select Critters.Crab(BaseCamp.Beach.Middle.Around(45 * i, 4 + i % 2 * 4).OnGround())),
            Pay(gold: 100, experience: 50));
        Daily(Chores, "Daily_Fish", "A story with a fish in it",
            Catch("Tobric has run out of stories. Catch three fish, and he'll have one.", 3),
            At(BaseCamp.Jetty, PalmCoast.Jetty),
            Pay(gold: 100, experience: 50));
        Daily(Chores, "Daily_Shells", "Is anybody in?",
            Do("Shells lie along the palm coast with their mouths shut. Ask five of them.", 5, GenericTaskTypes.OpenShell,
                from i in Enumerable.Range(0, 8) select Openers.Shell($"DailyShell{i}", Shallows.At(30 + i * 10, 67 + i % 2 * 4).OnGround())),
            Pay(gold: 100, experience: 50));
    }
}
