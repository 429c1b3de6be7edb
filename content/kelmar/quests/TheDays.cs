using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;
using static Wyrmbinder.QuestStep;

namespace Content.Kelmar;

/// <summary>The days after the story.</summary>
/// <param name="bed">Where Kelmar sleeps when he is not up.</param>
public sealed class TheDays(SeaProps props, SceneObject bed) : Chapter
{
    protected override void Write()
    {
        var boat = TheCalm.OutToTheWhirl();
        var kelmar = Feat("Daily_Kelmar", "Kelmar has dreamt badly",
            Beat("He is up again, and goes round and round. Reefgrin's boat knows the way.", KelmarBeast.Again(OpenSea.Whirl)),
            Via(boat),
            WhenDone(Call(static () => Teleporter.Instance?.Teleport("TP_BaseCamp", 0.5f, 0.6f, 1))));
        Unless(kelmar, bed);
        During(kelmar, boat);
        Feat("Daily_Reefgrin", "The captain wants his boat back",
            Beat("Reefgrin has found out whose slip it lies on. He is in his skull, being angry at a map.", Reefgrin.Again.Daily("daily reefgrin", SkullCave.Lair)));
        Feat("Daily_TitanCrab", "A new hat",
            Beat("The Titan Crab has found himself another boat. Somebody was still in it.", TitanCrab.Again.Daily("daily titan", CrabFlats.Reef)));
        Feat("Daily_Sideways", "Sideways",
            Do("Crabs step aside. You don't, not once. Beat those on the flats, or the pirate at the totem.", 1, GenericTaskTypes.NoEvadesBattle,
                PirateDuels.Kicker.Roaming("daily totem", PiratesTotem.Ring, SpawnDifficulty.nightmare)),
            Against("high tide"),
            Pay(gold: 200, experience: 100));

        Nuisance("Daily_FishPirate", "Knocking again",
            Beat("A fish in boots is knocking on Tobric's boat. He says he has the wrong house.", FishPirate.Again.Daily("daily pirate", BaseCamp.Beach)));
        Nuisance("Daily_Corsair", "The toll has gone up",
            Beat("The toll on the palm coast is now everything, and a hat.", Corsair.Again.Daily("daily corsair", PalmCoast.Toll)));
        Nuisance("Daily_Islander", "No vacancies",
            Beat("The corsair on Quillop island has put up a sign. Nobody can read it.", Corsair.Again.Daily("daily islander", QuillopIsland.Meadow)),
            Via(props.FerryToTheIsland),
            // The other tasks of the day are not on the island.
            WhenDone(Call(props.Events.ActivateQuillop_Beach), Call(static () => Teleporter.Instance?.Teleport("TP_QuillopBeach", 0.5f, 0.6f, 1))));
        Nuisance("Daily_Applause", "Applause",
            Do("The crabs on the flats clap whenever they see you. Catch three blows with your shield, and bow.", 3, GenericTaskTypes.Blocks),
            Against("high tide", "next shift", "late guest"));
        Nuisance("Daily_Shanty", "All together now",
            Do("A line of a shanty has six beats. Land six blows in one go, and sing it twice.", 2, GenericTaskTypes.ComboMin),
            Against("next shift", "late guest", "high tide"));

        Chore("Daily_Crabs", "They smelled the stew",
            Do("Crabs sit around Tobric's pot and wait. Scare five.", 5, GenericTaskTypes.ScareCrabs, Eight(Critters.Crab, BaseCamp.Beach.Middle)));
        Chore("Daily_Fish", "A story with a fish in it",
            Catch("Tobric has run out of stories. Catch three fish, and he'll have one.", 3),
            At(BaseCamp.Jetty, PalmCoast.Jetty));
        Chore("Daily_Shells", "Not a word",
            Do("Shells lie along the palm coast with their mouths shut. Ask five of them.", 5, GenericTaskTypes.OpenShell,
                from i in Enumerable.Range(0, 8) select Openers.Shell($"DailyShell{i}", Shallows.At(30 + i * 10, 67 + i % 2 * 4).OnGround())));
        Chore("Daily_Flowers", "They have followed you",
            Do("Buds from the island have turned up around Tobric's pond, and sulk. Open five.", 5, GenericTaskTypes.OpenFlowers,
                from i in Enumerable.Range(0, 8) select Openers.Flower($"DailyFlower{i}", BaseCamp.PondShore.Edge(-105 + 30 * i, 3.5f).OnGround())));
        Chore("Daily_Treasure", "The X has washed off",
            Do("Pirates have buried their change on the wreck beach, and can't find it. Find gold in the sand, ten times.", 10, GenericTaskTypes.GoldByTappingEnv,
                Eight(static at => Pickups.Coins("Coins", at), Shallows.At(-152, 56), near: 3)));
        Chore("Daily_Pickles", "Pickled boots",
            Do("The pirates are putting up boots for the winter, on the palm coast. Break five jars before they are done.", 5, GenericTaskTypes.BrokeJar,
                Eight(static at => Jars.Clay("Jar", at), PalmCoast.Landing.Middle, near: 2)));
        Chore("Daily_OrvinsChest", "It has feet",
            Do("Orvin's chest has come nearer in the night. Put some gold in, so it stays where it is.", 1, GenericTaskTypes.OrvinChest),
            At(BaseCamp.WizardsChest),
            Pay(gold: 150, experience: 50));
    }
}
