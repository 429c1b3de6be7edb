/*
 * Writes the tasks of the day, made by Feat, Nuisance and Chore, and then the lines that Tobric,
 * Orvin and Ysolde have for some of them. A task joins something to do with the places or fights
 * it goes with, and often a closing talk. Write keeps the quests that somebody remarks on in
 * variables and hands them to TheyComeHome, which therefore comes last. The bed and the angler are
 * made elsewhere; here they are only tied to quests.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;
using static Wyrmbinder.QuestStep;

namespace Content.Kelmar;

/// <summary>The days after the story.</summary>
/// <param name="bed">Where Kelmar sleeps when he is not up.</param>
/// <param name="angler">Tobric, who has nothing left to do but fish.</param>
public sealed class TheDays(SeaProps props, SceneObject bed, SceneObject angler) : Chapter
{
    protected override void Write()
    {
        // One boat serves twice: as the way to the fight, and as a thing that is there during the
        // quest.
        var boat = TheCalm.OutToTheWhirl();
        // When he is beaten the player is sent from the open sea back to the base camp. Without a
        // Teleporter the call does nothing.
        var kelmar = Feat("Daily_Kelmar", "Kelmar has dreamt badly",
            Beat("He is up again, and goes round and round. Reefgrin's boat knows the way.", KelmarBeast.Again(OpenSea.Whirl)),
            Via(boat),
            WhenDone(Call(static () => Teleporter.IfAny?.Teleport("TP_BaseCamp", 0.5f, 0.6f, 1))));
        // The reverse of During: the bed is away while this quest is on, so that he isn't lying in
        // it and circling the whirl at once.
        Unless(kelmar, bed);
        During(kelmar, boat);
        Feat("Daily_Reefgrin", "The captain wants his boat back",
            Beat("Reefgrin has found out whose slip it lies on. He is in his skull, being angry at a map.", Reefgrin.Again.Daily("daily reefgrin", SkullCave.Lair)),
            Talk(Jory.Says("I said we'd bring it back. He asked when.", Worried)));
        Feat("Daily_TitanCrab", "A new hat",
            Beat("The Titan Crab has found himself another boat. Somebody was still in it.", TitanCrab.Again.Daily("daily titan", CrabFlats.Reef)),
            Talk(Ysolde.Says("Whoever was in it says thank you. He's still under the table.")));
        // One battle without an evade is enough. The step brings a pirate of its own, and Against
        // adds another fight by name, a plain string that has to match the name that fight goes
        // by.
        Feat("Daily_Sideways", "Sideways",
            Do("Crabs step aside. You don't, not once. Beat those on the flats, or the pirate at the totem.", 1, GenericTaskTypes.NoEvadesBattle,
                PirateDuels.Kicker.Roaming("daily totem", PiratesTotem.Ring, SpawnDifficulty.nightmare)),
            Against("high tide"),
            Pay(gold: 300),
            Talk(Jory.Says("Forwards, every time. It feels rude.", Worried)));
        // None of the day's other tasks counts these: it goes by the kind.
        Feat("Daily_SkullGuard", "Nobody gets out",
            Beat("A corsair and his friend guard the skull again. This time they let nobody out. Nobody is in.", CorsairDuels.SkullGuard.Roaming("daily guard", SkullCave.Forecourt, SpawnDifficulty.hell)),
            Talk(Ysolde.Says("Nobody got out. They did well.")));
        Feat("Daily_LostProperty", "Finders keepers",
            Beat("Two pirates keep a lost property office in the stranded cove. All of it is yours.", FishPirate.WithAFriend.Roaming("daily strand", StrandedCove.Strand, SpawnDifficulty.hell)),
            Talk(Jory.Says("My left sock! I'd given it up.", VeryHappy)));
        // Built like Daily_Sideways, in the same ring and with the same extra fight, but it counts
        // battles without the shield. Its pirate has a name of his own, which keeps the two apart.
        Feat("Daily_Rudder", "Half a rudder",
            Do("Tobric steers with your shield today. Beat the crabs on the flats, or the pirate at the totem, without it.", 1,
                GenericTaskTypes.NoShieldBattle, PirateDuels.Fencer.Roaming("daily fencer", PiratesTotem.Ring, SpawnDifficulty.nightmare)),
            Against("high tide"),
            Pay(gold: 300),
            Talk(Ysolde.Says("He has steered into the jetty. Your shield is fine.")));

        Nuisance("Daily_FishPirate", "Knocking again",
            Beat("A fish in boots has been knocking on Tobric's boat. He says he had the wrong house.", FishPirate.Again.Daily("daily pirate", BaseCamp.Beach)),
            Talk(Ysolde.Says("He did have the wrong house. His is under water.")));
        Nuisance("Daily_Corsair", "The toll has gone up",
            Beat("The toll on the palm coast is now everything, and a hat.", Corsair.Again.Daily("daily corsair", PalmCoast.Toll)),
            Talk(Jory.Says("I offered him a hat. He cried a bit.", Sad)));
        // The ferry is the way there and the teleport ends the trip. ActivateQuillop_Beach is
        // listed before the jump to TP_QuillopBeach, so that the beach is called up before anybody
        // lands on it.
        Nuisance("Daily_Islander", "No vacancies",
            Beat("The corsair on Quillop island has put up a sign. Nobody can read it.", Corsair.Again.Daily("daily islander", QuillopIsland.Meadow)),
            Via(props.FerryToTheIsland),
            // The other tasks of the day are not on the island.
            WhenDone(Call(props.Events.ActivateQuillop_Beach), Call(static () => Teleporter.IfAny?.Teleport("TP_QuillopBeach", 0.5f, 0.6f, 1))),
            Talk(Ysolde.Says("I've read his sign. It says he's back in five minutes.")));
        // No enemy is made for this step. The blows to catch have to come from the fights named in
        // Against.
        Nuisance("Daily_Applause", "Applause",
            Do("The crabs on the flats clap whenever they see you. Catch three blows with your shield, and bow.", 3, GenericTaskTypes.Blocks),
            Against("high tide", "next shift", "late guest"),
            Talk(Ysolde.Says("Three bows. That's enough for crabs.", Happy)));
        // The 2 counts the runs of blows. That a run takes six is said only in the text: this call
        // passes no such number, so a new text doesn't change what ComboMin asks for.
        Nuisance("Daily_Shanty", "All together now",
            Do("A line of a shanty has six beats. Land six blows in one go, and sing it twice.", 2, GenericTaskTypes.ComboMin),
            Against("next shift", "late guest", "high tide"),
            Talk(Ysolde.Says("Six beats, twice. You were flat in the second.")));

        var crabs = Chore("Daily_Crabs", "They smelled the stew",
            Do("Crabs sit around Tobric's pot and wait. Scare five.", 5, GenericTaskTypes.ScareCrabs, Eight(Critters.Crab, BaseCamp.Fire)),
            Talk(Jory.Says("They've left a spoon.", Worried)));
        var fish = Chore("Daily_Fish", "A story with a fish in it",
            Catch("Tobric has run out of stories. Catch three fish, and he'll have one.", 3),
            At(BaseCamp.Jetty, PalmCoast.Jetty),
            Talk(Jory.Says("The third one was this long!", VeryHappy), Ysolde.Says("You sound like Tobric.")));
        // Eight shells for a task that needs five. They run from 33 to 103 in tens, and i % 2 *
        // 2.5 shifts every other one: shell 0 lies at 33, 69 and shell 1 at 43, 71.5. The index
        // goes into the name as well, so that no two shells share one.
        Chore("Daily_Shells", "Not a word",
            Do("Shells lie along the palm coast with their mouths shut. Ask five of them.", 5, GenericTaskTypes.OpenShell,
                from i in Enumerable.Range(0, 8) select Openers.Shell($"DailyShell{i}", Shallows.At(33 + i * 10, 69 + i % 2 * 2.5f).OnGround())),
            Talk(Jory.Says("They all said the same. Click.")));
        // The first argument of Edge runs from -105 to 105 in steps of 30, which spreads the eight
        // buds evenly along one stretch of the shore. Three are to spare.
        Chore("Daily_Flowers", "They have followed you",
            Do("Buds from the island have turned up around Tobric's pond, and sulk. Open five.", 5, GenericTaskTypes.OpenFlowers,
                from i in Enumerable.Range(0, 8) select Openers.Flower($"DailyFlower{i}", BaseCamp.PondShore.Edge(-105 + 30 * i, 3.5f).OnGround())),
            Talk(Ysolde.Says("Five are open. The others want an apology.")));
        // Eight is given a maker and not finished things: it hands over a spot, and the lambda
        // puts coins on it. The jars below are set out in the same way.
        Chore("Daily_Treasure", "The X has washed off",
            Do("Pirates have buried their change on the wreck beach, and can't find it. Find gold in the sand, ten times.", 10, GenericTaskTypes.GoldByTappingEnv,
                Eight(static at => Pickups.Coins("Coins", at), Shallows.At(-152, 56), near: 3)),
            Talk(Ysolde.Says("Ten. I'd have drawn the X in ink.")));
        Chore("Daily_Pickles", "Pickled boots",
            Do("The pirates are putting up boots for the winter, on the palm coast. Break five jars before they are done.", 5, GenericTaskTypes.BrokeJar,
                Eight(static at => Jars.Clay("Jar", at), PalmCoast.Landing.Middle, near: 2)),
            Talk(Jory.Says("The left ones are sweeter.", Worried)));
        // A single gift completes it. The quest is kept because Orvin has a line about his chest.
        var chest = Chore("Daily_OrvinsChest", "It has feet",
            Do("Orvin's chest has come nearer in the night. Put some gold in, so it stays where it is.", 1, GenericTaskTypes.OrvinChest),
            At(BaseCamp.WizardsChest),
            Pay(gold: 200),
            Talk(Jory.Says("It purred.", Worried)));

        // The lines hang on the quest objects, so the tasks have to be made first. The first
        // argument is a quest of the story, found by its id, and gives each speaker something to
        // say that needs no daily task.
        TheyComeHome(Story["31_KillKelmar"], kelmar, crabs, fish, chest);
    }

    /// <summary>
    /// All five parameters have the same type, so swapping two of them still compiles and ties the
    /// lines to the wrong deeds.
    /// </summary>
    void TheyComeHome(Quest end, Quest kelmar, Quest crabs, Quest fish, Quest chest)
    {
        // Each entry pairs a quest with the line that belongs to it. Tobric's are tied to the
        // angler, the figure passed in, and not to the Tobric who speaks them.
        Answer(angler,
        [
            (end, Tobric.Says("I had one on the line this morning. We talked it over. He left.")),
            (kelmar, Tobric.Says("Sleeps like a baby cod. I knew one once. Loud.", Happy)),
            (crabs, Tobric.Says("The crabs have gone? Pity. One of them could listen.", Sad)),
            (fish, Tobric.Says("Three? I'll tell it as five. It needs the room.", VeryHappy)),
        ]);
        // Content.Orvin is the class, spelled out because plain Orvin means the speaker in the
        // lines below.
        AtHome(Content.Orvin.AtHome(BaseCamp.Wizard),
        [
            (end, Orvin.Says("Behold, the sea! I put it... no. That one was here before.", Happy)),
            (kelmar, Orvin.Says("Asleep? Splendid! I was about to go in myself. Up to the knee.", Happy)),
            (chest, Orvin.Says("You've fed my chest? Then it will want to come home with you.", Worried)),
        ]);
        // Ysolde answers as herself, with no separate figure as the other two have.
        Answer(Ysolde,
        [
            (end, Ysolde.Says("No wind, no pirates, one jetty. I could get used to it. Until four.")),
            (kelmar, Ysolde.Says("Eleven rounds, then he lay down. I counted.", Happy)),
        ]);
    }
}
